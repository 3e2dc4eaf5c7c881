/*
 * Holds the texts that lead a traveller through linking a payment card: asking whether and when
 * they travelled, finding the payment in the banking app, entering its code and amount, confirming
 * the trips, and naming and colouring the card. Short labels sit in `button` and `header`, while
 * the longer explanations are Markdown documents under `markdown`. Several keys, such as
 * `findCode`, `findPayment` and `traveledToday`, recur across these groups, which ties a heading
 * to its body text. Web addresses come from `outside` and are fixed at load time; `{tripsCount}`
 * and `{bearerType}` are left for the displaying code to fill.
 */
import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

/**
 * The code format is spelled out in several texts that must change together: the `code`
 * placeholder, `markdown.findCode` and `markdown.traveledPreviously`. The example
 * NLOV12AB34CD56EF78 fits the rule they give, 4 letters NLOV plus 14 characters, 18 in total. The
 * waiting time is repeated too: `notTraveled`, `traveled`, `traveledToday` and the reminder texts
 * assume linking works from the day after the trip. `{bearerType}` lands inside sentences:
 * "betaalpas" gives "Deze betaalpas is al gekoppeld", and "Deze" only suits Dutch nouns that take
 * "de". Readers look up `unkown` and `lumora` by exactly these spellings; `lumora` is a failure
 * message although it sits under `success`.
 */
export const emvOnboarding = {
  button: {
    comeBackLater: t('Ik kom later terug', 'I’ll come back later'),
    enterCode: t('Naar code invullen', 'Enter code'),
    findJourney: t('Vind mijn reis', 'Find my journey'),
    findPayment: t('Ik kan mijn betaling niet vinden', 'I can’t find my payment'),
    helpMe: t('Help mij', 'Help me'),
    notTraveled: t('Ik heb nog niet gereisd', 'I haven’t travelled yet'),
    remindMe: t('Help me herinneren', 'Remind me'),
    saveCard: t('Betaalpas opslaan', 'Save card'),
    traveled: t('Ja, ik heb al gereisd', 'Yes, I have already travelled'),
    traveledPreviously: t('Ik heb gisteren of eerder gereisd', 'I have travelled yesterday or earlier'),
    traveledToday: t('Ik heb vandaag gereisd', 'I have travelled today'),
    understood: t('Ik begrijp het', 'I understand'),
  },
  confirmTransaction: {
    infixOn: t('van', 'on'),
    mostRecentTrip: t('Jouw meest recente reis', 'Your most recent trip'),
    recentTrips: t('Jouw laatste {tripsCount} reizen', 'Your {tripsCount} latest trips'),
    title: t('Jouw reizen', 'Your trips'),
  },
  enterCodeScreen: {
    emvUpdates: {
      link: t(
        `[Meld je aan](${outside.bankCardNews} "Aanmelden voor nieuws over reizen met je betaalpas")`,
        `[Sign up](${outside.bankCardNews} "Sign up for news about travelling with your payment card")`,
      ),
      text: t(
        'Veluno mailt je als er iets nieuws is over reizen met je betaalpas.',
        'Veluno e-mails you whenever there is news about travelling with your payment card.',
      ),
      title: t('Blijf op de hoogte', 'Stay informed'),
    },
    explanation: t(
      'Je vindt de code bij de betaling van je reis in je bankapp.',
      'You will find the code with the payment for your trip in your banking app. ',
    ),
    findCode: t('Waar vind ik mijn referentiecode?', 'Where can I find my reference code?'),
    termsAndConditions: {
      content: t(
        `Als je op 'Vind mijn reis' drukt, ga je akkoord met onze [privacyverklaring](${outside.privacyStatement}) en met de voorwaarden voor reizen met je betaalpas.`,
        `By pressing 'Find my journey' you agree to our [privacy statement](${outside.privacyStatement}) and to the conditions for travelling with your payment card.`,
      ),
      link: t('Privacyverklaring', 'Privacy statement'),
      text: t('Ik ga akkoord met de voorwaarden.', 'I agree to the conditions.'),
    },
    textfield: {
      amount: {
        title: t('Betaald bedrag', 'Payment amount'),
      },
      code: {
        placeholder: t('Bijv. NLOV12AB34CD56EF78', 'E.g. NLOV12AB34CD56EF78'),
        title: t('Referentiecode', 'Reference code'),
        tooltip: t(
          'Tip: kopieer de code uit je bankapp en plak hem hier.',
          'Tip: copy the code from your banking app and paste it here.',
        ),
      },
      currency: {
        placeholder: t('520', '520'),
      },
      warning: t('Controleer de code en het bedrag.', 'Please check the code and the amount.'),
    },
    title: t('Vul je referentiecode in', 'Enter your reference code'),
  },
  header: {
    confirmTransaction: t('Jouw reis', 'Your trip'),
    enterCode: t('Code invullen', 'Enter code'),
    findCode: t('Waar vind ik mijn code?', 'Where do I find my code?'),
    findPayment: t('Betaling vinden', 'Find payment'),
    gettingStarted: t('Aan de slag', 'Getting started'),
    notTraveled: t('Nog niet gereisd', 'Not yet traveled'),
    saveBearer: t('Betaalpas opslaan', 'Save card'),
    success: t('Opgeslagen', 'Saved'),
    traveledToday: t('Vandaag gereisd', 'Traveled today'),
  },
  markdown: {
    findCode: t(
      `## Zo vind je de code

### 1. Open je bankapp

Zoek de betaling van je reis en open de details.

### 2. Kopieer de code

De code begint met **NLOV** en heeft **18 tekens**, bijvoorbeeld NLOV12AB34CD56EF78.

Lukt kopiëren niet? Typ de code dan over. Je mag ook kleine letters gebruiken.`,
      `## How to find the code

### 1. Open your banking app

Look for the payment for your trip and open its details.

### 2. Copy the code

The code starts with **NLOV** and has **18 characters**, for example NLOV12AB34CD56EF78.

Can't copy it? Just type it in. Lower case letters are fine too.`,
    ),
    findPayment: t(
      `## Geen betaling gevonden?

**Heb je al met Veluno gereisd?**

Pas na je eerste reis met je betaalpas staat er een betaling in je bankapp.

**Heb je met dezelfde pas in- en uitgecheckt?**

Je telefoon of smartwatch telt als een andere pas, ook als hij bij dezelfde rekening hoort.

**Heb je vandaag of gisteren gereisd?**

Je bank heeft een dag nodig om de betaling te verwerken. Kijk morgen nog een keer.`,
      `## Can't find a payment?

**Have you traveled with Veluno before?**

A payment only shows up in your banking app after your first trip with your payment card.

**Did you check in and out with the same card?**

Your phone or smartwatch counts as a different card, even if it belongs to the same account.

**Did you travel today or yesterday?**

Your bank needs a day to process the payment. Have another look tomorrow.`,
    ),
    notTraveled: t(
      `## Maak eerst een reis

Check in en uit met je betaalpas bij Veluno. Vanaf de dag erna kun je hem koppelen.

### Waarom?

We herkennen je betaalpas aan de **betaling van je reis**. Zonder reis is er nog geen betaling.

### Zo voorkomen we misbruik

Alleen jij ziet de betaling in je bankapp. Zo kan niemand anders jouw betaalpas koppelen en je reizen bekijken.`,
      `## Make a trip first

Check in and out with your payment card at Veluno. You can link it from the next day.

### Why?

We recognize your payment card by the **payment for your trip**. Without a trip there is no payment yet.

### How we prevent misuse

Only you can see the payment in your banking app. That way nobody else can link your payment card and look at your trips.`,
    ),
    start: t(
      `## Reis met je betaalpas

Koppel je betaalpas en zie al je reizen in de app.

[Meer informatie](${outside.bankCardTravel.nl})`,
      `## Travel with your payment card

Link your payment card and see all your trips in the app.

[More information](${outside.bankCardTravel.en})`,
    ),
    traveled: t(
      `## Wanneer heb je gereisd?

Was je eerste reis met Veluno vandaag? Dan kun je je betaalpas **vanaf morgen** koppelen.`,
      `## When did you travel?

Was your first trip with Veluno today? Then you can link your payment card **from tomorrow**.`,
    ),
    traveledPreviously: t(
      `## Zoek de betaling van je reis

Open je bankapp en zoek de betaling van je reis. Kopieer de code van **18 tekens** die begint met **NLOV**.`,
      `## Find the payment for your trip

Open your banking app and look for the payment for your trip. Copy the code of **18 characters** that starts with **NLOV**.`,
    ),
    traveledToday: t(
      `## Nog even geduld

Vanaf morgen kun je je betaalpas koppelen.

### Waarom?

Veluno telt je reizen **vannacht** bij elkaar op. Daarna staat de betaling met de code in je bankapp.`,
      `## Almost there

You can link your payment card from tomorrow.

### Why?

Veluno adds up your trips **overnight**. After that, you will find the payment with the code in your banking app.`,
    ),
  },
  reminderAlertBody: t(
    'Je krijgt morgenochtend een herinnering dat je verder kunt met het koppelen van je betaalpas in de Veluno-app.',
    'You will be reminded tomorrow morning that you can continue connecting your payment card in the Veluno app.\n',
  ),
  reminderAlertTitle: t('Notificatie toegevoegd', 'Notification scheduled'),
  reminderNotificationBody: t(
    'Als je gisteren hebt gereisd met je bankpas, kan je nu je bankpas koppelen in de Veluno app.',
    'If you traveled with your payment card yesterday, you can now connect your card in the Veluno app.',
  ),
  reminderNotificationTitle: t('Koppelen betaalpas in Veluno app', 'Connecting your payment card in the Veluno app'),
  saveBearer: {
    dropdown: {
      type: {
        placeholder: t('Wat voor betaalpas is dit?', 'What kind of card is this?'),
        title: t('Type betaalpas', 'Type of card'),
      },
    },
    explanation: t(
      'Geef je betaalpas een naam en een kleur, dan herken je hem meteen.',
      'Give your card a name and a color, so you recognize it at once.',
    ),
    form: {
      customisation: {
        info: t(
          'De kleur zie je alleen in de app. Zo houd je je passen makkelijk uit elkaar.',
          'You only see the color in the app. It helps you tell your cards apart.',
        ),
        title: t('Kies een kleur voor je betaalpas', 'Choose a color for your card'),
      },
      warning: {
        empty: t('Vul alle velden in', 'Please fill out all fields'),
        save: {
          unkown: t('Fout bij opslaan', 'Error while saving'),
        },
      },
    },
    textfield: {
      name: {
        placeholder: t('{bearerType} van Teun', "Teun's {bearerType}"),
        title: t('Naam', 'Name'),
      },
    },
    title: t('Personaliseer je betaalpas', 'Customise your card'),
  },
  success: {
    cardManagement: {
      header: t('Passen beheren', 'Manage cards'),
      inAppLocation: t('Reizen met OVpay', 'Travel with OVpay'),
      text: t('Pas de naam of kleur aan of verwijder je betaalpas.', 'Change the name or color, or remove your card.'),
    },
    inAppLocation: t('Meer > ', 'More > '),
    lumora: t(
      'Er ging iets mis tijdens het opslaan van je betaalpas. Probeer het later opnieuw, of neem contact op met de klantenservice.',
      'Something went wrong while saving your payment card. Please try again later, or contact customer support.',
    ),
    title: {
      existing: t('Deze {bearerType} is al gekoppeld.', 'This {bearerType} has already been saved.'),
      new: t('Gelukt, je {bearerType} is opgeslagen!', 'Your {bearerType} has been saved!'),
    },
    travelHistory: {
      header: t('Reishistorie bekijken', 'View travel history'),
      inAppLocation: t('Reizen met OVpay', 'Travel with OVpay'),
      text: t(
        'Zie waar je in- en uitcheckte en wat je betaalde.',
        'See where you checked in and out and what you paid.',
      ),
    },
  },
};
