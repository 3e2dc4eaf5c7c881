import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const tickets = {
  activate: t('Activeren', 'Activate'),
  activatedOn: t('Geactiveerd op', 'Activated on'),
  activatedTicket: {
    barcode: t('Barcode', 'Barcode'),
    intro: t('Check met deze barcode in en uit bij Veluno.', 'Check in and out with this barcode at Veluno.'),
    introPerProduct: {
      2000: t(
        'Reis 1 uur met Veluno. Check in en uit met je barcode.',
        'Travel with Veluno for 1 hour. Check in and out with your barcode.',
      ),
      2001: t(
        'Reis 24 uur met Veluno. Check in en uit met je barcode.',
        'Travel with Veluno for 24 hours. Check in and out with your barcode.',
      ),
      2002: t(
        'Reis 48 uur met Veluno. Check in en uit met je barcode.',
        'Travel with Veluno for 48 hours. Check in and out with your barcode.',
      ),
      2003: t(
        'Reis 72 uur met Veluno. Check in en uit met je barcode.',
        'Travel with Veluno for 72 hours. Check in and out with your barcode.',
      ),
      2004: t(
        'Reis 96 uur met Veluno. Check in en uit met je barcode.',
        'Travel with Veluno for 96 hours. Check in and out with your barcode.',
      ),
      2005: t(
        'Reis 120 uur met Veluno. Check in en uit met je barcode.',
        'Travel with Veluno for 120 hours. Check in and out with your barcode.',
      ),
      GT2001: t(
        'Reis 24 uur met je groep met Veluno. Iedereen heeft een eigen barcode.',
        'Travel with Veluno as a group for 24 hours. Everyone has their own barcode.',
      ),
    },
    show: t('Toon ticket', 'Show ticket'),
  },
  activateOn: t('Activeer op', 'Activate on'),
  activateTicket: {
    activateTicketBtn: t('Activeer ticket', 'Activate ticket'),
    intro: t(
      'Activeer je ticket vlak voordat je met Veluno gaat reizen.',
      'Activate your ticket just before you travel with Veluno.',
    ),
    introPerProduct: {
      2000: t(
        'Na het activeren reis je 1 uur onbeperkt met bus, tram en metro van Veluno.',
        'Once activated, you can use all Veluno buses, trams and metros for 1 hour.',
      ),
      2001: t(
        'Na het activeren reis je 24 uur onbeperkt met bus, tram en metro van Veluno.',
        'Once activated, you can use all Veluno buses, trams and metros for 24 hours.',
      ),
      2002: t(
        'Na het activeren reis je 48 uur onbeperkt met bus, tram en metro van Veluno.',
        'Once activated, you can use all Veluno buses, trams and metros for 48 hours.',
      ),
      2003: t(
        'Na het activeren reis je 72 uur onbeperkt met bus, tram en metro van Veluno.',
        'Once activated, you can use all Veluno buses, trams and metros for 72 hours.',
      ),
      2004: t(
        'Na het activeren reis je 96 uur onbeperkt met bus, tram en metro van Veluno.',
        'Once activated, you can use all Veluno buses, trams and metros for 96 hours.',
      ),
      2005: t(
        'Na het activeren reis je 120 uur onbeperkt met bus, tram en metro van Veluno.',
        'Once activated, you can use all Veluno buses, trams and metros for 120 hours.',
      ),
      GT2001: t(
        'Na het activeren reist je hele groep 24 uur onbeperkt met bus, tram en metro van Veluno.',
        'Once activated, your whole group can use all Veluno buses, trams and metros for 24 hours.',
      ),
      missingProduct: t(
        'Er is een fout opgetreden, we weten helaas niet hoe lang dit ticket geldig is. Neem eventueel contact op met de klantenservice.',
        'An error has occurred, unfortunately we do not know how long this ticket is valid. Contact customer service for more information.',
      ),
    },
  },
  alert: {
    activateTicket: {
      button: t('Activeer ticket', 'Activate ticket'),
      title: t('Weet je zeker dat je dit ticket wilt activeren?', 'Are you sure you want to activate this ticket?'),
    },
  },
  algemeneVoorwaarden: {
    multiTickets: t('Algemene voorwaarden', 'Terms and conditions'),
  },
  allTickets: {
    copied: {
      emptyFieldWarning: t(
        'Vertel ons ook wat er misging, dan kunnen we je beter helpen.',
        'Please tell us what went wrong too, so we can help you better.',
      ),
      message: t(
        'De ticket-info staat op je klembord. Er staan ticketnummers en tijden in, dus plak de info alleen op een plek die je vertrouwt.',
        'The ticket info is on your clipboard. It holds ticket ids and times, so only paste it somewhere you trust.',
      ),
      title: t('Ticket-info gekopiëerd', 'Ticket info copied'),
    },
    copy: t('Kopiëer', 'Copy'),
    header: t('Alle tickets (debug info)', 'All tickets (debug info)'),
    mailAlert: {
      cancel: t('Terug', 'Go back'),
      continue: t('Ga verder', 'Continue'),
      message: t(
        'Je hebt niet ingevuld wat er misging. Zonder uitleg kunnen we je minder goed helpen.',
        'You have not told us what went wrong. It is harder for us to help without a description.',
      ),
      title: t('Ticket-info mailen', 'E-mail ticket info'),
    },
    userTextPlaceholder: t(
      'Wat ging er mis bij het kopen of gebruiken van je Veluno-tickets, en wanneer?',
      'What went wrong when you bought or used your Veluno tickets, and when?',
    ),
    userTextTitle: t('Wat ging er mis?', 'What went wrong?'),
  },
  allTicketsFeedback: {
    mail: {
      body: t(
        `We hebben de gegevens hieronder nodig om te zien wat er met je tickets misging. Je kunt je bericht boven de streep typen.

---`,
        `We need the data below to find out what went wrong with your tickets. You can type your message above the line.

---`,
      ),
      button: t('Email', 'Email'),
      subject: t('Tickets debug informatie', 'Tickets debug information'),
    },
  },
  buyTickets: {
    howItWorks: t('Hoe werkt het?', 'How does it work?'),
    infoText: t(
      'Koop je ticket in de app en reis meteen met Veluno.',
      'Buy your ticket in the app and travel with Veluno right away.',
    ),
    subheader: {
      grouptickets: t('Samen reizen', 'Travel together'),
    },
    title: t('Tickets kopen', 'Buy tickets'),
    travel: t('reizen', 'travel'),
  },
  buyTicketsBtn: t('Tickets kopen', 'Buy tickets'),
  buyTicketsBtnTerms: t('Verder naar betalen', 'Continue to payment'),
  combiTickets: {
    flowerPark: {
      description: t(
        'Dagticket van Veluno, snelbus en toegang tot het park',
        'Veluno day ticket, express bus and park entrance',
      ),
    },
    infoModal: {
      content: t(
        `### Wat zit erin?

- Een **dagticket** voor bus, tram en metro van Veluno
- Een retour met de **snelbus** naar het bloemenpark
- Een **toegangsticket** voor het park

### Wanneer kun je erheen?

Het park is open van **half maart tot half mei**, elke dag van 8:00 tot 19:30. Kijk voor de laatste informatie op de [site van het park](${outside.flowerPark}).

### Zo gebruik je de barcode

- Check met de barcode in en uit in bus, tram en metro.
- Laat dezelfde barcode zien in de snelbus en bij de ingang van het park.
`,
        `### What is included?

- A **day ticket** for all Veluno buses, trams and metros
- A return trip on the **express bus** to the flower park
- An **entrance ticket** for the park

### When can you go?

The park is open from **mid-March to mid-May**, every day from 8:00 to 19:30. You will find the latest information on the [park's web site](${outside.flowerPark}).

### How to use the barcode

- Check in and out with the barcode on the bus, tram and metro.
- Show the same barcode on the express bus and at the park entrance.
`,
      ),
      title: t('Combiticket bloemenpark', 'Flower park combination ticket'),
    },
    listHeader: t('Combitickets', 'Combination tickets'),
  },
  emptyShoppingCart: t(
    'Je winkelwagen is leeg. Voeg één of meer tickets toe om af te rekenen.',
    'Your shopping cart is empty. Add one or more tickets.',
  ),
  expiredOn: t('Verlopen op', 'Expired on'),
  expiresOn: t('Verloopt op', 'Expires on'),
  groupdaytickets: {
    howItWorks: {
      content: t(
        `### Samen op pad

- Eén ticket voor **maximaal 5 personen**
- **24 uur** onbeperkt reizen met bus, tram en metro van Veluno
- Je krijgt 5 barcodes, die je in één keer activeert

### In- en uitchecken

- Houd je telefoon voor de lezer en check eerst de anderen in.
- Check jezelf als laatste in.
- Uitchecken gaat net zo: eerst de anderen, dan jijzelf.`,
        `### Going out together

- One ticket for **up to 5 people**
- **24 hours** of unlimited travel on Veluno buses, trams and metros
- You get 5 barcodes, which you activate all at once

### Checking in and out

- Hold your phone in front of the reader and check the others in first.
- Check yourself in last.
- Check out in the same way: the others first, then you.
`,
      ),
      title: t('Hoe werkt het groepsdagticket?', 'How does the group day ticket work?'),
    },
    name: t('Groepsdagticket', 'Group day ticket'),
    PandR: {
      description: t('Parkeer op een P+R en reis samen verder', 'Park at a P+R and travel on together'),
    },
    split: {
      line1: t('Reis samen', 'Travel together'),
      line2: t('met maximaal 5 personen', 'with up to 5 people'),
    },
  },
  hideBarcodeLabel: t('Verberg barcode', 'Hide barcode'),
  myTickets: {
    activeReservations: t('Actieve musea/attractie tickets', 'Active venue tickets'),
    activeTickets: t('Actieve tickets', 'Active tickets'),
    historyTickets: t('Geschiedenis', 'History'),
    inactiveTickets: t('Inactieve tickets', 'Inactive tickets'),
    infoText: t(
      'Hier vind je al je tickets. Activeer je ticket vlak voordat je gaat reizen en let op de laatste activeerdatum.',
      'Here you will find all your tickets. Activate your ticket just before you travel, and keep an eye on the last activation date.',
    ),
    orderedTickets: t('Wachten op betaling', 'Awaiting payment'),
    title: t('Mijn tickets', 'My tickets'),
  },
  myTicketsBtn: t('Mijn tickets', 'My tickets'),
  paymentStatus: t('Betalingsstatus', 'Payment status'),
  paymentStatuses: {
    failed: t('Mislukt', 'Failed'),
    pending: t('In afwachting', 'Pending'),
    successful: t('Gelukt', 'Success'),
  },
  purchaseDate: t('Aankoopdatum', 'Purchase date'),
  serviceNumber: t('Servicenummer', 'Service number'),
  showActiveTicket: t('Toon actief ticket', 'Show active ticket'),
  showBarcode: t('Toon barcode', 'Show barcode'),
  showBarcodeAnimation: t('Zo scan je de barcode', 'How to scan your barcode'),
  showBarcodeLabel: t('Toon barcode', 'Show barcode'),
  tapToEnlarge: t('Tik om te vergroten', 'Tap to enlarge'),
  ticketLimitReached: t(
    'Je winkelwagen is vol.\nJe kunt maximaal 20 tickets tegelijk kopen.',
    'Your shopping cart is full.\nYou can buy up to 20 tickets at a time.',
  ),
  validityLabels: {
    day: t('dag', 'day'),
    days: t('dagen', 'days'),
    hour: t('uur', 'hour'),
    hours: t('uur', 'hours'),
    month: t('maand', 'month'),
    months: t('maanden', 'months'),
    unknown: t('onbekend', 'unknown'),
    week: t('week', 'week'),
    weeks: t('weken', 'weeks'),
  },
  validUntil: t('Geldig tot', 'Valid until'),
  velunoFlex: {
    errorMessage: t(
      'Veluno Flex kan nu niet worden geladen. Probeer het later opnieuw.',
      'Veluno Flex could not be loaded. Please try again later.',
    ),
    helpMeChooseButtonText: t('Help mij kiezen', 'Help me choose'),
    helpMeChooseTargetUrl: t(outside.subscriptionAdvice.nl, outside.subscriptionAdvice.en),
    monthlyDescription: t('per maand', 'per month'),
    usp1: t('Reis met korting bij Veluno', 'Travel with Veluno at a discount'),
    usp2: t('Betaal je Veluno-reizen achteraf', 'Pay for your Veluno trips afterwards'),
    usp3: t('Elke maand opzegbaar', 'Cancel any month'),
    webviewError: {
      message: t(
        'Dit kun je alleen rechtstreeks via de website doen.',
        'You can only do this directly via the website.',
      ),
      title: t('Niet toegestaan', 'Not allowed'),
    },
  },
  velunoFlexBtn: t('Bekijk Veluno Flex', 'See Veluno Flex'),
};
