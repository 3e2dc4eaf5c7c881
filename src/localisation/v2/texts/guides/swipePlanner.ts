import { t } from '@/localisation/textPair';

export const swipePlannerGuide = t(
  `### Plan je reis met één veeg
Leg je vinger op 'Mijn locatie', sleep naar de plek waar je heen wilt en laat los. Je ziet meteen hoe je er komt. Vertrek je ergens anders? Begin dan bij 'Anders' en zoek je vertrekpunt. Je kunt ook van de ene naar de andere bestemming slepen. Met de donkere tegels plan je een reis naar je eigen favorieten. Is zo'n tegel nog leeg? Druk erop om een favoriet toe te voegen.

#### Kies je eigen bestemmingen
1. Druk op 'Bewerk'. Om elke tegel verschijnt een rand.
2. Druk op de tegel die je wilt veranderen.
3. Kies een plek uit de lijst, zoals een station, een museum of een ziekenhuis.
4. Staat jouw plek er niet bij? Druk dan op 'Eigen locatie toevoegen' en zoek het adres.
5. Geef de plek een naam en voeg een foto toe als je wilt. Druk daarna op 'Toevoegen'.
6. Druk op 'Gereed' als je klaar bent.

Je kunt zoveel eigen locaties maken als je wilt. Een eigen locatie verwijder je weer door hem in de lijst lang ingedrukt te houden.

**Zo staan de plekken waar jij vaak komt altijd klaar!**`,
  `### Plan your journey in one swipe
Put your finger on 'My location', drag it to where you want to go and let go. You will see right away how to get there. Leaving from somewhere else? Then start at 'Other' and find your departure point. You can also drag from one destination to another. The dark tiles plan a journey to your own favorites. Is one of them still empty? Press it to add a favorite.

#### Choose your own destinations
1. Press 'Edit'. Each tile gets a border.
2. Press the tile that you want to change.
3. Choose a place from the list, such as a station, a museum or a hospital.
4. Is your place not there? Press 'Add own location' and find the address.
5. Give the place a name, and add a photo if you like. Then press 'Add'.
6. Press 'Done' when you are ready.

You can add as many places of your own as you like. To remove one, press and hold it in the list.

**That way, the places you often go to are always at hand!**`,
);
