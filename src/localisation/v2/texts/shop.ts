/*
 * Builds the Dutch and English wording for the ticket shop: choosing tickets, reserving
 * attractions, paying, and showing and activating what was bought. Texts are written as pairs,
 * Dutch first and English second, and gathered in one nested object whose path of keys is how a
 * screen finds its wording. Three longer texts are made before that object, two of them because
 * several keys share them. Four guides come in ready made and are hung in the tree as they are,
 * without being paired here. Phone number, opening hours, links and the reseller's name come from
 * the outside values, which are read once, while this module loads.
 */
import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';
import { flexGuide } from './guides/flex';
import { groupDayTicketGuide } from './guides/groupDayTicket';
import { resellerConditions } from './guides/resellerConditions';
import { travelTicketsGuide } from './guides/travelTickets';

/**
 * Shared by eight places under ticketCarousel.activatedTicket: the general intro and the
 * introPerProduct entries 2000 to 2005 and GT2001. A change here therefore reaches all of them at
 * once. Product 2016 has its own wording, because its ticket is used on the night bus and the
 * metro gate and tram steps would mislead there; a change to how the QR circle works has to be
 * made in that entry too. If one product needs different instructions, replace its entry in
 * introPerProduct and leave this text alone.
 */
const scanBarcode = t(
  'Check in én uit met je barcode. Metro: houd hem voor de lezer van het poortje. Tram en bus: houd de achterkant van je telefoon op de QR-cirkel onder de kaartlezer, barcode naar boven.',
  'Check in and out with your barcode. Metro: hold it in front of the reader at the gate. Tram and bus: hold the back of your phone on the QR circle below the card reader, barcode up.',
);

/**
 * Used for both globalReseller errors, running out of retries and an unknown error, so the
 * traveller reads the same advice whichever occurred. The links are in Markdown form, and a plain
 * text field would show the brackets and addresses as they stand. The phone number appears twice
 * on purpose: customerServicePhone is what the reader sees, customerServicePhoneLink is what a tap
 * opens. Opening hours are worded per language, hence .nl in the first text and .en in the second,
 * while number and chat link are the same for both. The backticks are needed, since quotes would
 * print the ${...} parts literally.
 */
const ticketNotRetrieved = t(
  `Door een onbekende fout konden we je ticket niet ophalen. Neem contact op met onze klantenservice: bel [${outside.customerServicePhone}](${outside.customerServicePhoneLink}) of stuur een bericht via [WhatsApp](${outside.customerServiceChat}). We zijn er ${outside.customerServiceHours.nl}. Sorry voor het ongemak!`,
  `An unknown error keeps us from retrieving your ticket. Please contact our customer service: call [${outside.customerServicePhone}](${outside.customerServicePhoneLink}) or send a message through [WhatsApp](${outside.customerServiceChat}). We are available ${outside.customerServiceHours.en}. Sorry for the inconvenience!`,
);

/**
 * Shown through multiTicketing.modal.step3.privacyStatement, under the key CityMuseum, beside the
 * form that asks for a name and e-mail address. It makes concrete promises: what the details are
 * used for, that they are kept until a year after the visit, and that they are shared with nobody
 * else. Both languages must keep promising the same, so change them together. The link to the
 * museum's statement is a single address used in both texts, not one per language, and it is
 * Markdown like the link in the error text above.
 */
const cityMuseumPrivacy = t(
  `Het Stadsmuseum vraagt om je naam en e-mailadres, omdat elk ticket op naam staat. Het museum gebruikt je gegevens alleen om je reservering te verwerken, je ticket te sturen en je te laten weten als er iets verandert aan je bezoek. Het bewaart ze tot een jaar na je bezoek en deelt ze met niemand anders. Je kunt het museum altijd vragen welke gegevens het van je heeft, en ze laten verbeteren of wissen. Meer weten? Lees de [privacyverklaring van het Stadsmuseum](${outside.cityMuseumPrivacy}).`,
  `The City Museum asks for your name and e-mail address because each ticket is issued to a person. The museum only uses your details to handle your reservation, to send your ticket and to let you know if anything about your visit changes. It keeps them until a year after your visit and shares them with nobody else. You can always ask the museum which details it holds, and have them corrected or deleted. Want to know more? Read the [City Museum's privacy statement](${outside.cityMuseumPrivacy}).`,
);

/**
 * Keys are the contract with the screens, so renaming one breaks its lookup, while wording can
 * change freely. Placeholders must survive in both languages exactly as spelled: {{ticket}},
 * {{venue}}, {{productName}}, {{stepNumber}}, {0} and the bare word VALUE. Unlike ${...}, they are
 * still plain text once this object is built. In introPerProduct, keys are product codes: 2001 is
 * the 24-hour ticket, 2003 the 72-hour one, and GT2001 a separate group ticket. A new code needs
 * an entry under both activatedTicket and notActivatedTicket; only the latter has a missingProduct
 * text. The spaces around ticketCarousel.of separate it from its neighbours.
 */
export const shop = {
  attractionTickets: t('Attractietickets', 'Attraction tickets'),
  headerTitle: t('Tickets', 'Tickets'),
  myTicketsTitle: t('Mijn tickets', 'My tickets'),
  parkAndRideTicket: t('P+R-ticket', 'P+R ticket'),
  subscriptionTickets: t('Abonnementen', 'Season tickets'),
  withVeluno: t('Met VELUNO vervoer', 'With VELUNO transport'),
  actionCode: {
    button: t('Ik heb een actiecode', 'I have an action code'),
    buttonConfirm: t('Bevestigen', 'Confirm'),
    buttonMore: t('Ik heb nog een actiecode', 'I have another action code'),
    header: t('Ik heb een actiecode', 'I have an action code'),
  },
  carouselReservationTicket: {
    ticketType: t('Ticket type', 'Ticket type'),
    validTill: {
      date: t('Geldig voor', 'Valid for'),
      period: t('Geldig tot en met', 'Valid till'),
      timeslots: t('Geldig op', 'Valid for'),
    },
  },
  errors: {
    activationFailed: t('Activeren mislukt', 'Activation failed'),
    paymentPageNotOpened: {
      title: t('Je bestelling staat klaar', 'Your order is ready'),
      message: t(
        'De betaalpagina is nog niet geopend. Ga erheen om je tickets te betalen.',
        'The payment page has not opened yet. Go there to pay for your tickets.',
      ),
    },
    orderIsFree: t('Je vindt je tickets bij Mijn tickets.', 'You will find your tickets in My tickets.'),
    reservationNotRemoved: t('De reservering is niet verwijderd', 'The reservation has not been removed'),
    ticketsCannotBeKept: t(
      'Je tickets kunnen nu niet op dit toestel worden bewaard. Er is niets betaald. Maak opslagruimte vrij en probeer het opnieuw.',
      'Your tickets cannot be saved on this device right now. Nothing has been paid. Free up some storage and try again.',
    ),
    orderUnanswered: {
      title: t('Je bestelling is nog niet beantwoord', 'Your order has not been answered yet'),
      message: t(
        'Er is niets betaald, en je tickets staan nog in je winkelwagen. Probeer het nog eens: je bestelt niets dubbel.',
        'Nothing has been paid, and your tickets are still in your shopping cart. Try again: nothing is ordered twice.',
      ),
    },
    lineRefused: {
      title: t('{{ticket}} kan niet worden besteld', '{{ticket}} cannot be ordered'),
      visitNotHeld: t('Je plaatsen worden niet meer voor je vastgehouden.', 'Your places are no longer held for you.'),
      takeOut: t('Haal uit winkelwagen', 'Take out of cart'),
    },
    globalReseller: {
      globalResellerMaxRetries: ticketNotRetrieved,
      globalResellerUnknownError: ticketNotRetrieved,
    },
  },
  flex: {
    chooseShop: t(
      'Je staat op het punt {{productName}} te bestellen. Kies hieronder de wijze waarop jij met VELUNO wilt gaan reizen.',
      'Choose the way in which you want to travel with VELUNO {{productName}} below',
    ),
    failedToLoad: t(
      'Het ophalen van de VELUNO Flexproducten is niet gelukt. Probeer het later opnieuw.',
      'Retrieving the VELUNO Flex Products was not successful. Try again later.',
    ),
    perMonth: t('per maand', 'per month'),
    shopCardTitle: t('Webshop', 'Webshop'),
    title: t('VELUNO Flex', 'VELUNO Flex'),
    usp1: t('Reis met je betaalpas, telefoon of OV-chipkaart', 'Travel with your payment card, phone or OV-chipkaart'),
    usp2: t('Korting op al je reizen met Veluno', 'A discount on all your journeys with Veluno'),
    usp3: t('Elke maand opzegbaar', 'Cancel any month'),
    helpMeChoose: {
      text: t('Help mij kiezen', 'Help me choose'),
      url: t(outside.subscriptionAdvice.nl, outside.subscriptionAdvice.en),
    },
    howItWorks: {
      content: flexGuide,
      title: t('Hoe werkt het?', 'How does it work?'),
    },
    shops: {
      ovchipcard: {
        button: t('Naar de OV-chipkaart webshop', 'To the OV-chipkaart webshop'),
        description: t('Voor als je reist met je OV-chipkaart', 'For when you travel with your OV-chipkaart'),
        name: t('OV-Chipkaart', 'OV-chipkaart'),
      },
      ovpay: {
        button: t('Naar de OVpay webshop', 'To the OVpay webshop'),
        description: t(
          'Voor als je reist met je betaalpas of telefoon',
          'For when you travel with your debit card or mobile',
        ),
        name: t('OVpay', 'OVpay'),
      },
    },
    webviewError: {
      message: t(
        'Dit kun je alleen rechtstreeks via de website doen.',
        'You can only do this directly via the website.',
      ),
      title: t('Niet toegestaan', 'Not allowed'),
    },
  },
  groupDayTicket: {
    howItWorks: {
      content: groupDayTicketGuide,
      title: t('Hoe werkt het?', 'How does it work?'),
    },
  },
  groupTickets: {
    description: t(
      'Samen op pad? Met één groepsdagticket reist de hele groep een dag lang met Veluno.',
      'Going out together? One group day ticket lets the whole group travel with Veluno for a day.',
    ),
    title: t('Groepstickets', 'Group tickets'),
  },
  nothingOnSale: {
    message: t('Er zijn nu geen tickets te koop.', 'No tickets are on sale right now.'),
  },
  hourDayTickets: {
    description: t(
      "Onbeperkt reizen met de trams, bussen en metro's van Veluno, van een uur tot meerdere dagen.",
      'Unlimited travel on Veluno trams, buses and metros, for an hour up to several days.',
    ),
    title: t('Uur- en dagtickets', 'Hour and day tickets'),
    howItWorks: {
      content: travelTicketsGuide,
      title: t('Hoe werkt het?', 'How does it work?'),
    },
  },
  invoiceDetails: {
    city: t('Plaats', 'City'),
    country: t('Land', 'Country'),
    email: t('E-mail voor factuur*', 'E-mail for invoice*'),
    firstName: t('Voornaam*', 'First name*'),
    houseNumber: t('Huisnummer + toevoeging', 'House number + addition'),
    lastName: t('Achternaam*', 'Last name*'),
    postalCode: t('Postcode', 'Postal code'),
    prefix: t('Tussenvoegsel', 'Prefix'),
    street: t('Straat', 'Street'),
    validationErrorsSummary: t(
      'Controleer a.u.b. de verplichte velden en controleer of het e-mailadres klopt.',
      'Please check if your e-mail address is valid and whether all required fields above are filled.',
    ),
  },
  invoiceRequest: {
    checkboxLabel: {
      text: t('Ik wil graag een factuur van mijn aankoop', "I'd like to receive an invoice for my purchase"),
    },
    onNameLabel: {
      text: t('Zet de factuur op mijn naam', 'I want to put this invoice in my name'),
    },
  },
  journeyMultiTicket: {
    disclaimerCMLinkText: t(outside.reseller.name, outside.reseller.name),
    disclaimerCMPrompt: t('Dit product wordt aangeboden door:', 'This product is offered by:'),
    hasActiveTicketsButton: t('Bekijk tickets', 'View tickets'),
    hasActiveTicketsText: t('Je hebt hier al tickets voor gekocht.', 'You have already bought tickets for this.'),
    hasShoppingCartTicketsButton: t('Winkelwagen', 'Shopping cart'),
    hasShoppingCartTicketsText: t(
      'Je hebt hier al tickets voor gereserveerd. Ga naar je winkelwagen om af te rekenen.',
      'You have already reserved tickets for this. Go to your shopping cart to pay.',
    ),
  },
  multiTicketing: {
    description: t(
      'Plan een dagje uit en koop je tickets voor musea en attracties meteen in de app.',
      'Plan a day out and buy your museum and attraction tickets right here in the app.',
    ),
    disclaimerCMLinkText: t(outside.reseller.name, outside.reseller.name),
    disclaimerCMPrompt: t('Het ticketaanbod is tot stand gekomen in samenwerking met', 'This product is offered by:'),
    title: t('Attractietickets', 'Attraction tickets'),
    disclaimer: {
      header: t(outside.reseller.name, outside.reseller.name),
      markdown: resellerConditions,
    },
    modal: {
      createReservationError: {
        description: t('Probeer opnieuw het ticket te reserveren', 'Please try again to reserve this ticket.'),
        title: t('Oeps, er is iets mis gegaan. ', 'Oops, something went wrong.'),
      },
      /** For a traveller who has left meanwhile. */
      reserved: {
        title: t('{{venue}} ligt in je winkelwagen', '{{venue}} is in your shopping cart'),
        message: t('Betaal op tijd, dan blijven je plaatsen van jou.', 'Pay in time to keep your places.'),
      },
      step1: {
        continue: t('Naar tickets', 'To tickets'),
        date: t('Kies je datum', 'Choose your date'),
        header: t('Kies een datum en tijd', 'Choose a date and time'),
        noTicketsAvailable: t('Er zijn geen tickets beschikbaar.', 'There are no tickets available.'),
        questionPrompt: t('Wanneer wil je VALUE bezoeken?', 'When do you want to visit VALUE?'),
        ticketsAvailable: t('Tickets beschikbaar', 'Tickets available'),
        ticketStepDescription: t('Tijdstip', 'Timeslot'),
        timeslot: t('Kies je tijdstip', 'Choose your timeslot'),
        infoText: {
          period: t(
            'Het ticket zal tot en met de gekozen datum geldig zijn.',
            'This ticket will be valid till the end date. ',
          ),
        },
      },
      step2: {
        continue: t('Afrekenen', 'Checkout'),
        continueStep3: t('Je gegevens', 'Your Information'),
        maxTicketsWarning: t(
          'Je hebt het maximale aantal tickets bereikt.',
          'You have reached the maximum number of tickets.',
        ),
        noTicketTypesAvailable: t('Geen tickets beschikbaar.', 'No tickets available.'),
        ticketPrompt: t('Welke tickets wil je?', 'Which tickets would you like?'),
        ticketStepDescription: t('Tickets', 'Tickets'),
        totalPrice: t('Totaalprijs', 'Total price'),
      },
      step3: {
        continue: t('Doorgaan', 'Continue'),
        disclaimer: t(
          'We gebruiken je gegevens alleen om je tickets te reserveren.',
          'We only use your details to reserve your tickets.',
        ),
        ticketStepDescription: t('Je gegevens', 'Your information'),
        extraFields: {
          firstName: t('Voornaam', 'First name'),
          surName: t('Achternaam', 'Surname'),
          email: {
            error: t('E-mailadres is niet geldig', 'Email address is not valid'),
            title: t('E-mailadres', 'Email address'),
          },
        },
        privacyStatement: {
          CityMuseum: cityMuseumPrivacy,
        },
      },
      stepIcon: {
        active: t('Stap {{stepNumber}}, huidige stap', 'Step {{stepNumber}}, current step'),
        complete: t('Stap {{stepNumber}} voltooid', 'Completed step {{stepNumber}}'),
        future: t('Stap {{stepNumber}}', 'Step {{stepNumber}}'),
      },
    },
    searchBar: {
      placeHolder: t('Zoek op attractie', 'Search for attraction'),
    },
  },
  myTickets: {
    activateBefore: t('Activeer uiterlijk', 'Activate before'),
    activeReservations: t('Actieve musea/attractie tickets', 'Active venue tickets'),
    activeTickets: t('Actieve tickets', 'Active tickets'),
    buyAgain: t('Opnieuw kopen', 'Buy again'),
    buyTicket: t('Koop een ticket', 'Buy a ticket'),
    expiredOn: t('Verlopen op', 'Expired on'),
    failedTickets: t('Niet betaald', 'Not paid'),
    historyTickets: t('Geschiedenis', 'History'),
    inactiveTickets: t('Inactieve tickets', 'Inactive tickets'),
    infoText: t(
      'Hier vind je al je tickets. Activeer je ticket als je wilt gaan reizen. Let goed op de datum waarop je het uiterlijk moet activeren.',
      'Here you will find all your tickets. Activate your ticket(s) here if you want to travel. Keep a close eye on the latest date by which you must activate the ticket.',
    ),
    noTickets: t('Je hebt nu geen tickets.', 'You have no tickets right now.'),
    orderedTickets: t('Wachten op betaling', 'Awaiting payment'),
    paymentStatus: t('Betalingsstatus', 'Payment status'),
    purchaseDate: t('Aankoopdatum', 'Purchase date'),
    reservationStatusErrorOverride: t('Mislukt...', 'Failed...'),
    title: t('Mijn tickets', 'My tickets'),
    paymentStatuses: {
      failed: t('Mislukt', 'Failed'),
      pending: t('In afwachting', 'Pending'),
      successful: t('Gelukt', 'Success'),
    },
    reservationStatuses: {
      expired: t('Verlopen', 'Expired'),
      pending: t('In afwachting', 'Pending'),
      reserved: t('Gereserveerd', 'Reserved'),
      success: t('Gelukt', 'Success'),
    },
    reservationSummarizedTicket: {
      barcodeNumbers: t('Barcodenummers', 'Barcode numbers'),
      reservationNumber: t('Reserveringsnummer', 'Reservation number'),
      ticketDetails: t('Ticketdetails', 'Ticket details'),
    },
  },
  nightTickets: {
    title: t('Nachtbusticket', 'Night bus ticket'),
  },
  shoppingCart: {
    buttonCloseLarge: t('Andere tickets toevoegen', 'Add other tickets'),
    buttonContinue: t('Doorgaan', 'Continue'),
    buttonGoToPayment: t('Tickets betalen', 'Pay tickets'),
    buttonPay: t('Betalen', 'Pay'),
    emptyShoppingCart: t(
      'Je winkelwagen is leeg. Voeg één of meer tickets toe om af te rekenen.',
      'Your shopping cart is empty. Add one or more tickets.',
    ),
    free: t('Gratis', 'Free'),
    header: t('Mijn keuze', 'My choice'),
    taken: {
      title: t('Niet meer in je winkelwagen', 'No longer in your shopping cart'),
      tooLate: t('{{ticket}}: de tijd om te betalen is voorbij.', '{{ticket}}: the time to pay has run out.'),
      notOnSale: t(
        'Een ticket dat je had gekozen wordt niet meer verkocht.',
        'A ticket that you had chosen is no longer on sale.',
      ),
    },
    ticketLimitReached: t(
      'Je kan maximaal 20 tickets in je winkelmand hebben.',
      'You can have a maximum of 20 tickets in your shopping cart.',
    ),
    title: t('Winkelwagen', 'Shopping cart'),
    total: t('Totaalprijs', 'Total price'),
    termsAndConditions: {
      acceptButton: t('Akkoord', 'Accept'),
      multiTickets: t(
        'Ik ga akkoord met de verkoopvoorwaarden voor tickets van derden per attractie:',
        'I agree with the sales conditions for third party ticket sales per attraction:',
      ),
      title: t('Voorwaarden', 'Conditions'),
      titleWithInvoice: t('Factuurgegevens en voorwaarden', 'Billing information and terms'),
      velunoTickets: t(
        `Ik ga akkoord met de [productvoorwaarden](${outside.productTerms.nl}) van Veluno en met de [Algemene Voorwaarden Stads- en Streekvervoer](${outside.transportTerms.nl}).`,
        `I agree to Veluno's [product conditions](${outside.productTerms.en}) and to the [General Conditions for Urban and Regional Transport](${outside.transportTerms.en}).`,
      ),
      cancelButton: {
        accessibilityLabel: t('Annuleren', 'Cancel'),
      },
    },
    ticket: {
      attractionTicket: {
        payBefore: t('Betaal vóór', 'Pay before'),
        subTotal: t('Subtotaal', 'Subtotal'),
        untilDate: t('Tot en met', 'Until'),
        removeButton: {
          accessibilityLabel: t('Verwijder uit winkelwagen', 'Remove from shopping cart'),
        },
      },
      groupDayTicket: {
        name: t('Groepsdagticket', 'Group day ticket'),
      },
      travelTicket: {
        addTicketLabel: t('Voeg een ticket toe', 'Add a ticket'),
        numberOfTickets: t('Aantal tickets', 'Number of tickets'),
        removeTicketLabel: t('Verwijder een ticket', 'Remove a ticket'),
      },
    },
  },
  shoppingCartIcon: {
    emptyCartAllyLabel: t('Winkelwagen - Leeg', 'Shopping cart - Empty'),
    filledCartAllyLabel: t('Winkelwagen - {0} artikelen', 'Shopping cart - {0} items'),
    filledCartOneItemAllyLabel: t('Winkelwagen - {0} artikel', 'Shopping cart - {0} item'),
  },
  ticketCarousel: {
    activate: t('Activeren', 'Activate'),
    activated: t('Je ticket is geactiveerd.', 'Your ticket is activated.'),
    activatedOn: t('Geactiveerd op', 'Activated on'),
    activateOn: t('Activeer uiterlijk', 'Activate at the latest'),
    expiresOn: t('Verloopt op', 'Expires on'),
    indexIndicator: t('van de', 'out of'),
    next: t('Volgende', 'Next'),
    of: t(' van ', ' of '),
    previous: t('Vorige', 'Previous'),
    purchaseDate: t('Gekocht op', 'Bought on'),
    activationUnanswered: t(
      'We weten nog niet of je ticket is geactiveerd. Zodra er verbinding is, zie je hier je barcode, of de knop om het opnieuw te proberen.',
      'We do not know yet whether your ticket is activated. As soon as there is a connection, you will see your barcode here, or the button to try again.',
    ),
    barcodeDelayed: t(
      'Je ticket is geactiveerd. De barcode verschijnt zodra er verbinding is.',
      'Your ticket is activated. The barcode will appear as soon as there is a connection.',
    ),
    barcodeToCome: t('Barcode volgt', 'Barcode will follow'),
    showBarcode: t('Toon barcode', 'Show barcode'),
    title: t('Mijn tickets', 'My tickets'),
    totalTickets: t('Totale tickets', 'Total tickets'),
    validFor: t('Geldig voor', 'Valid for'),
    validUntil: t('Geldig tot', 'Valid until'),
    activatedTicket: {
      barcode: t('Barcode', 'Barcode'),
      intro: scanBarcode,
      introPerProduct: {
        2000: scanBarcode,
        2001: scanBarcode,
        2002: scanBarcode,
        2003: scanBarcode,
        2004: scanBarcode,
        2005: scanBarcode,
        2016: t(
          'Check in én uit met je barcode: houd de achterkant van je telefoon op de QR-cirkel onder de kaartlezer in de nachtbus, barcode naar boven.',
          'Check in and out with your barcode: hold the back of your phone on the QR circle below the card reader of the night bus, barcode up.',
        ),
        GT2001: scanBarcode,
      },
    },
    alert: {
      activateTicket: {
        button: t('Activeer ticket', 'Activate ticket'),
        message: t('De tijd gaat nu in en kan niet worden stopgezet.', 'Its time starts now, and cannot be stopped.'),
        title: t('Weet je zeker dat je dit ticket wilt activeren?', 'Are you sure you want to activate this ticket?'),
      },
    },
    algemeneVoorwaarden: {
      multiTickets: t('Algemene voorwaarden', 'Terms and conditions'),
    },
    groupdaytickets: {
      name: t('Groepsdagticket', 'Group day ticket'),
      PandR: {
        description: t('Voor groepen die de auto op een P+R laten staan', 'For groups that leave the car at a P+R'),
      },
    },
    notActivatedTicket: {
      activateTicketBtn: t('Ticket activeren', 'Activate ticket'),
      intro: t(
        "Activeer je ticket pas als je gaat reizen. Vanaf dat moment reis je onbeperkt met de trams, bussen en metro's van Veluno.",
        'Wait to activate your ticket until you set off. From then on you can travel without limit on Veluno trams, buses and metros.',
      ),
      introPerProduct: {
        2000: t(
          "Met dit ticket reis je 1 uur onbeperkt met de trams, bussen en metro's van Veluno.",
          'This ticket gives you 1 hour of unlimited travel on Veluno trams, buses and metros.',
        ),
        2001: t(
          "Met dit ticket reis je 24 uur onbeperkt met de trams, bussen en metro's van Veluno.",
          'This ticket gives you 24 hours of unlimited travel on Veluno trams, buses and metros.',
        ),
        2002: t(
          "Met dit ticket reis je 48 uur onbeperkt met de trams, bussen en metro's van Veluno.",
          'This ticket gives you 48 hours of unlimited travel on Veluno trams, buses and metros.',
        ),
        2003: t(
          "Met dit ticket reis je 72 uur onbeperkt met de trams, bussen en metro's van Veluno.",
          'This ticket gives you 72 hours of unlimited travel on Veluno trams, buses and metros.',
        ),
        2004: t(
          "Met dit ticket reis je 96 uur onbeperkt met de trams, bussen en metro's van Veluno.",
          'This ticket gives you 96 hours of unlimited travel on Veluno trams, buses and metros.',
        ),
        2005: t(
          "Met dit ticket reis je 120 uur onbeperkt met de trams, bussen en metro's van Veluno.",
          'This ticket gives you 120 hours of unlimited travel on Veluno trams, buses and metros.',
        ),
        2016: t(
          'Met dit ticket reis je 1,5 uur onbeperkt met de nachtbussen van Veluno.',
          'This ticket gives you 1.5 hours of unlimited travel on Veluno night buses.',
        ),
        GT2001: t(
          "Met dit ticket reist de hele groep 24 uur onbeperkt met de trams, bussen en metro's van Veluno.",
          'This ticket gives the whole group 24 hours of unlimited travel on Veluno trams, buses and metros.',
        ),
        missingProduct: t(
          'Er is een fout opgetreden, we weten helaas niet hoe lang dit ticket geldig is. Neem eventueel contact op met de klantenservice.',
          'An error has occurred, unfortunately we do not know how long this ticket is valid. Contact customer service for more information.',
        ),
      },
    },
  },
  tickets: {
    travel: t('reizen', 'travel'),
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
  },
};
