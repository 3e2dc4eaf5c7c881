import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const groupDayTicketGuide = t(
  `### Samen op pad
-	Met één groepsdagticket reist de hele groep een dag lang, zo vaak als jullie willen.
-	Samen zijn jullie voordeliger uit dan met losse tickets.
-	Eén persoon koopt en bewaart het ticket. De anderen hebben geen app en geen pas nodig.
-	Iedereen in de groep heeft een eigen barcode. Daarmee gaat iedereen zelf door het poortje.

### Kopen, activeren en reizen
-	Kies het groepsdagticket en betaal het in je winkelwagen. Daarvoor gaat even je browser open.
-	Na het betalen staat het ticket bij 'Mijn tickets'. Het wordt alleen op deze telefoon bewaard: verwijder de app dus niet voor jullie uitje.
-	Activeer het ticket pas als iedereen er is, want vanaf dat moment loopt de tijd voor de hele groep. Je hebt er internet voor nodig.
-	Op het ticket staat op welke dag je het uiterlijk moet activeren. Daarna vervalt het.
-	Na het activeren zie je voor iedereen een barcode, ook als je geen bereik hebt. Blader er bij het in- en uitchecken doorheen en laat ze een voor een scannen.
-	In de metro houd je de barcode voor de lezer van het poortje.
-	In tram en bus houd je de achterkant van je telefoon, met de barcode naar boven, op de QR-cirkel onder de kaartlezer.
-	Blijf bij elkaar: bij een controle laat je de barcodes van de hele groep zien.

![Houd elke barcode voor de lezer van het poortje, of op de QR-cirkel in tram en bus](${outside.barcodeReaderPicture})

### Waar is het ticket geldig?
-	In alle trams, bussen en metro's van Veluno.
-	Tot de datum en tijd die op het ticket staan. Check uit voordat die tijd om is.
-	Niet in de nachtbus, niet in treinen en niet bij andere vervoerders.
-	Een geactiveerd ticket kun je niet meer ruilen of terugbrengen.

Alles precies nalezen? Bekijk de [productvoorwaarden](${outside.productTerms.nl}).`,
  `### Out and about together
-	One group day ticket lets the whole group travel for a day, as often as you like.
-	Together you pay less than with separate tickets.
-	One person buys and keeps the ticket. The others need no app and no card.
-	Everyone in the group has a barcode of their own, to go through the gate with.

### Buying, activating and travelling
-	Choose the group day ticket and pay for it in your shopping cart. Your browser opens for a moment to do so.
-	Once you have paid, the ticket is under 'My tickets'. It is kept on this phone only, so don't remove the app before your day out.
-	Wait until everyone is there before you activate the ticket, because time starts at that moment for the whole group. You need an internet connection.
-	The ticket shows the last day on which you can activate it. After that it expires.
-	Once activated, the ticket shows a barcode for each person, also when you have no reception. When you check in and out, swipe through them and scan them one by one.
-	On the metro, hold the barcode in front of the reader at the gate.
-	On trams and buses, hold the back of your phone, barcode up, on the QR circle below the card reader.
-	Stay together: at an inspection you show the barcodes of the whole group.

![Hold each barcode in front of the reader at the gate, or on the QR circle in trams and buses](${outside.barcodeReaderPicture})

### Where is the ticket valid?
-	On all Veluno trams, buses and metros.
-	Until the date and time on the ticket. Check out before that time.
-	Not on the night bus, not on trains, and not with other operators.
-	Once activated, a ticket cannot be exchanged or returned.

Want to know all the details? Read the [product conditions](${outside.productTerms.en}).`,
);
