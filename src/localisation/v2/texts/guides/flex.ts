import { t } from '@/localisation/textPair';

export const flexGuide = t(
  `## Reizen met je betaalpas
Met OVpay reis je zonder ticket en zonder saldo. Houd bij het in- en uitchecken je betaalpas, creditcard of telefoon voor de kaartlezer. Je bank schrijft de kosten van je reizen achteraf af.

### Wat krijg je met Veluno Flex?
Veluno Flex is een maandabonnement. Je betaalt elke maand een vast bedrag en krijgt daarvoor korting op je reizen met de trams, bussen en metro's van Veluno. Welk abonnement het voordeligst is, hangt af van hoe vaak en wanneer je reist. Twijfel je? Druk dan op 'Help mij kiezen'.
- Je krijgt de korting vanzelf bij elke rit, je hoeft er niets voor te doen
- Je reist met je betaalpas, je telefoon of je OV-chipkaart
- Je kunt elke maand stoppen of een ander abonnement kiezen
- Je ziet al je reizen en facturen terug in MijnVeluno

### Hoe bestel je het?
Kies een abonnement in de lijst en daarna hoe je wilt reizen: met OVpay of met je OV-chipkaart. We openen dan de webshop die daarbij hoort. Daar log je in, kies je de pas waarmee je reist en rond je de bestelling af. Heb je nog geen account? Dan maak je er meteen een aan. Meestal kun je dezelfde dag nog met korting reizen.

### Waar moet je op letten?
Check altijd in en uit met de pas waarop je abonnement staat. Je telefoon en je betaalpas tellen als twee verschillende passen, ook als ze bij dezelfde bankrekening horen. Reis je met een andere pas, dan betaal je het volle tarief. Je korting geldt alleen bij Veluno: bij andere vervoerders betaal je wat je gewend bent. Krijg je een nieuwe betaalpas? Zet je abonnement dan eerst over op die pas, anders reis je zonder korting.

**Vergeten uit te checken? Dan zie je dat in de app en vraag je daar makkelijk je geld terug.**`,
  `## Travelling with your payment card
With OVpay you travel without a ticket and without a balance. Hold your debit card, credit card or phone against the card reader when you check in and out. Your bank charges the cost of your journeys afterwards.

### What does Veluno Flex give you?
Veluno Flex is a monthly subscription. You pay a fixed amount each month, and in return you get a discount on your journeys on Veluno trams, buses and metros. Which subscription is best for you depends on how often and when you travel. Not sure? Then press 'Help me choose'.
- You get the discount on every trip, without doing anything for it
- You travel with your payment card, your phone or your OV-chipkaart
- You can stop or choose another subscription every month
- You find all your journeys and invoices in MyVeluno

### How do you order it?
Choose a subscription from the list, and then how you want to travel: with OVpay or with your OV-chipkaart. We will open the webshop that goes with it. There you log in, choose the card you travel with and complete your order. No account yet? You can create one on the spot. Most of the time you can travel at a discount the same day.

### What should you keep in mind?
Always check in and out with the card that holds your subscription. Your phone and your payment card count as two different cards, even if they belong to the same bank account. If you travel with another card, you pay the full price. Your discount is only valid with Veluno: with other operators you pay what you are used to. Getting a new payment card? Move your subscription to that card first, or you will travel without your discount.

**Forgot to check out? The app will show you, and there you can easily ask for your money back.**`,
);
