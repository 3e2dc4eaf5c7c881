import { t } from '@/localisation/textPair';

export const swipe = {
  addFavorite: t('Favoriet toevoegen', 'Add favorite'),
  demo: {
    info1: t('Sleep gewoon je route', 'Simply swipe your route'),
    info2: t('Probeer het nu zelf', 'Now try yourself'),
    replay: t('Nog een keer', 'Play again'),
  },
  done: t('Klaar', 'Done'),
  edit: t('Wijzig', 'Edit'),
  howItWorks: {
    content: t(
      `## Sleep je route

Zet je vinger op 'Mijn locatie' of 'Anders' en sleep naar je bestemming. Je ziet meteen hoe je er komt.

### Maak hem van jou

Kies zelf je 10 favoriete bestemmingen:

1. Tik op 'Wijzig'.
2. Tik op de tegel die je wilt veranderen.
3. Kies een bestemming uit de lijst, of voeg een eigen locatie toe.
4. Geef je eigen locatie een naam.
5. Voeg een foto toe als je wilt.
6. Tik op 'Klaar'.

**Veel plezier onderweg!**`,
      `## Swipe your route

Put your finger on 'My location' or 'Other' and swipe to your destination. You see at once how to get there.

### Make it yours

Choose your own 10 favorite destinations:

1. Tap 'Edit'.
2. Tap the tile you want to change.
3. Choose a destination from the list, or add a location of your own.
4. Give your own location a name.
5. Add a photo if you like.
6. Tap 'Done'.

**Enjoy your journey!**`,
    ),
    link: t('Hoe werkt het?', 'How does it work?'),
    title: t('De sleepplanner', 'The swipe planner'),
  },
  myLocation: t('Mijn locatie', 'My location'),
  otherLocation: t('Anders', 'Other'),
  picker: {
    categories: {
      busstation: t('Busstations', 'Bus stations'),
      conventioncentre: t('Beurs- en congrescentra', 'Exhibition and convention centers'),
      entertainment: t('Entertainment locatie', 'Entertainment location'),
      hospital: t('Ziekenhuizen', 'Hospitals'),
      mainstation: t('Stations', 'Stations'),
      market: t('Markten', 'Markets'),
      museum: t('Musea', 'Museums'),
      musicvenue: t('Poppodia', 'Music venues'),
      other: t('Overig', 'Other'),
      park: t('Parken', 'Parks'),
      parking: t('P+R locaties', 'P+R locations'),
      seaAirport: t('Zee- en luchthavens', 'Sea- and Airports'),
      sport: t('Sportlocaties', 'Sports venues '),
      theatre: t('Theaters', 'Theatres'),
      venue: t('Evenementen locatie', 'Venue'),
    },
    ownTile: {
      header: t('Persoonlijke locaties', 'Personal locations'),
      name: {
        placeholder: t('Geef de locatie een naam', 'Give your location a name'),
        title: t('Naam van de locatie', 'Name of location'),
      },
      photo: {
        camera: t('Camera', 'Camera'),
        error: {
          cameraunavailable: t('Geen camera gevonden', 'Camera not found'),
          noPicture: t(
            'Dit bestand is geen foto. Kies een ander bestand.',
            'This file is not a photo. Choose another file.',
          ),
          other: t('Er is een onbekende fout opgetreden.', 'An unknown error has occurred.'),
          permission: t('Geen permissie', 'No permission'),
          title: t('Fout bij toevoegen foto', 'Error adding photo'),
        },
        openPhotosButton: t('Kies een foto', 'Choose a photo'),
        photoGallery: t('Fotogalerij', 'Photo gallery'),
        title: t('Foto', 'Image'),
        titleOptional: t('Foto (optioneel)', 'Image (optional)'),
      },
      remove: t('Wil je deze tegel verwijderen?', 'Do you want to remove this tile?'),
      title: {
        add: t('Eigen locatie toevoegen', 'Add own location'),
        change: t('Eigen locatie wijzigen', 'Edit own location'),
      },
    },
    title: t('Kies een locatie', 'Pick a location'),
  },
  title: t('Sleepplanner', 'Swipe planner'),
};
