import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const travelTicketsGuide = t(
  `### Kiezen en kopen
-	Kies hoelang je wilt reizen: een uur, een dag of meerdere dagen.
-	Iedere reiziger heeft een eigen ticket nodig. Je kunt er 20 tegelijk kopen.
-	Heb je een actiecode? Druk dan op 'Ik heb een actiecode' en vul hem in.
-	Betaal in je winkelwagen. Daarvoor gaat even je browser open.
-	Na het betalen staan je tickets bij 'Mijn tickets'. Ze worden alleen op deze telefoon bewaard: verwijder de app dus niet zolang je nog tickets hebt.

### Activeren en reizen
-	Activeer je ticket pas als je gaat reizen, want vanaf dat moment loopt de tijd. Je hebt er internet voor nodig.
-	Doe dat op tijd: op elk ticket staat op welke dag je het uiterlijk moet activeren. Daarna vervalt het.
-	Na het activeren zie je je barcode, ook als je geen bereik hebt. Daarmee check je bij elke rit in en uit, ook als je overstapt.
-	In de metro houd je de barcode voor de lezer van het poortje.
-	In tram en bus houd je de achterkant van je telefoon, met de barcode naar boven, op de QR-cirkel onder de kaartlezer.
-	Reis je samen? Blader dan door je tickets en laat voor iedereen een eigen barcode scannen.
-	Zorg dat je telefoon genoeg batterij heeft. Bij een controle laat je je barcode zien.

![Houd je barcode voor de lezer van het poortje, of op de QR-cirkel in tram en bus](${outside.barcodeReaderPicture})

### Waar is je ticket geldig?
-	In alle trams, bussen en metro's van Veluno, zo vaak als je wilt.
-	Tot de datum en tijd die op je ticket staan. Check uit voordat die tijd om is.
-	Niet in de nachtbus: daarvoor koop je een nachtbusticket.
-	Niet in treinen en niet bij andere vervoerders.
-	Een geactiveerd ticket kun je niet meer ruilen of terugbrengen.

Alles precies nalezen? Bekijk de [productvoorwaarden](${outside.productTerms.nl}).`,
  `### Choosing and buying
-	Choose how long you want to travel: an hour, a day or several days.
-	Every traveller needs a ticket of their own. You can buy 20 at a time.
-	Do you have an action code? Press 'I have an action code' and enter it.
-	Pay in your shopping cart. Your browser opens for a moment to do so.
-	Once you have paid, your tickets are under 'My tickets'. They are kept on this phone only, so don't remove the app while you still have tickets.

### Activating and travelling
-	Activate your ticket when you set off and not before, because your time starts at that moment. You need an internet connection.
-	Don't leave it too late: each ticket shows the last day on which you can activate it. After that it expires.
-	Once activated, your ticket shows a barcode, also when you have no reception. Use it to check in and out on every trip, also when you transfer.
-	On the metro, hold the barcode in front of the reader at the gate.
-	On trams and buses, hold the back of your phone, barcode up, on the QR circle below the card reader.
-	Travelling together? Swipe through your tickets and scan a separate barcode for each person.
-	Make sure your phone has enough battery. At an inspection you show your barcode.

![Hold your barcode in front of the reader at the gate, or on the QR circle in trams and buses](${outside.barcodeReaderPicture})

### Where is your ticket valid?
-	On all Veluno trams, buses and metros, as often as you like.
-	Until the date and time on your ticket. Check out before that time.
-	Not on the night bus: you need a night bus ticket for that.
-	Not on trains, and not with other operators.
-	Once activated, a ticket cannot be exchanged or returned.

Want to know all the details? Read the [product conditions](${outside.productTerms.en}).`,
);
