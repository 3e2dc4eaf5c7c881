import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

const { reseller } = outside;

export const resellerConditions = t(
  `**De tickets voor musea en attracties bieden we aan samen met ${reseller.name}.**

# ${reseller.name}
Je koopt je ticket in deze app, maar ${reseller.name} verkoopt het en levert het. Heb je een vraag over je ticket, dan helpen zij je het snelst. Lees meer op [hun website](${reseller.website}).

## Bellen
[${reseller.phone}](${reseller.phoneLink}), op werkdagen van 9.00 tot 17.00 uur. Je betaalt je gebruikelijke belkosten.

## Berichten en e-mail
Stuur een bericht via [WhatsApp](${reseller.chat}) of mail naar [${reseller.email}](mailto:${reseller.email}). Vermeld altijd je reserveringsnummer. Dat vind je bij 'Mijn tickets', in de details van je ticket.

## Je ticket gebruiken
Je ticket is geldig op de dag en het tijdstip die je hebt gekozen. Laat bij de ingang de barcode in de app scannen: printen hoeft niet. Elke bezoeker heeft een eigen barcode. Reizen met de tram, bus of metro zit niet bij de prijs in.

## Annuleren en wijzigen
Een ticket met een datum of tijdstip kun je na het betalen niet meer annuleren of omruilen. Gaat je bezoek niet door omdat de locatie gesloten is, dan krijg je je geld terug. Alles staat in de [verkoopvoorwaarden](${reseller.terms}).

## Bedrijfsgegevens
${reseller.address}
${reseller.registration}`,
  `**We offer the tickets for museums and attractions together with ${reseller.name}.**

# ${reseller.name}
You buy your ticket in this app, but ${reseller.name} sells and delivers it. If you have a question about your ticket, they can help you fastest. Read more on [their website](${reseller.website}).

## Phone
[${reseller.phone}](${reseller.phoneLink}), on working days from 9:00 to 17:00. You pay your usual call charges.

## Messages and e-mail
Send a message through [WhatsApp](${reseller.chat}), or write to [${reseller.email}](mailto:${reseller.email}). Always mention your reservation number. You find it under 'My tickets', in the details of your ticket.

## Using your ticket
Your ticket is valid on the day and at the time you chose. Have the barcode in the app scanned at the entrance: there is no need to print it. Each visitor has a barcode of their own. Travel by tram, bus or metro is not included.

## Cancelling and changing
Once paid, a ticket with a date or time cannot be canceled or exchanged. If your visit cannot go ahead because the venue is closed, you get your money back. You can find everything in the [conditions of sale](${reseller.terms}).

## Company details
${reseller.address}
${reseller.registration}`,
);
