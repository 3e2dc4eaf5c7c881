import { t } from '@/localisation/textPair';

export const shop = {
  attractionTickets: t('attractionTickets', 'attractionTickets'),
  headerTitle: t('headerTitle', 'headerTitle'),
  myTicketsTitle: t('myTicketsTitle', 'myTicketsTitle'),
  parkAndRideTicket: t('parkAndRideTicket', 'parkAndRideTicket'),
  subscriptionTickets: t('subscriptionTickets', 'subscriptionTickets'),
  withVeluno: t('withVeluno', 'withVeluno'),
  actionCode: {
    button: t('button', 'button'),
    buttonConfirm: t('buttonConfirm', 'buttonConfirm'),
    buttonMore: t('buttonMore', 'buttonMore'),
    header: t('header', 'header'),
  },
  carouselReservationTicket: {
    ticketType: t('ticketType', 'ticketType'),
    validTill: {
      date: t('date', 'date'),
      period: t('period', 'period'),
      timeslots: t('timeslots', 'timeslots'),
    },
  },
  errors: {
    activationFailed: t('Activeren mislukt', 'Activation failed'),
    globalReseller: {
      globalResellerMaxRetries: t('globalResellerMaxRetries', 'globalResellerMaxRetries'),
      globalResellerUnknownError: t('globalResellerUnknownError', 'globalResellerUnknownError'),
    },
  },
  flex: {
    chooseShop: t('chooseShop', 'chooseShop'),
    failedToLoad: t('failedToLoad', 'failedToLoad'),
    perMonth: t('per maand', 'per month'),
    shopCardTitle: t('shopCardTitle', 'shopCardTitle'),
    title: t('title', 'title'),
    usp1: t('usp1', 'usp1'),
    usp2: t('usp2', 'usp2'),
    usp3: t('usp3', 'usp3'),
    helpMeChoose: {
      text: t('text', 'text'),
      url: t('url', 'url'),
    },
    howItWorks: {
      content: t('content', 'content'),
      title: t('title', 'title'),
    },
    shops: {
      ovchipcard: {
        button: t('button', 'button'),
        description: t('description', 'description'),
        name: t('name', 'name'),
      },
      ovpay: {
        button: t('button', 'button'),
        description: t('description', 'description'),
        name: t('name', 'name'),
      },
    },
    webviewError: {
      message: t(
        'Dit kunt u alleen rechtstreeks via de website doen.',
        'You can only do this directly via the website.',
      ),
      title: t('Niet toegestaan', 'Not allowed'),
    },
  },
  groupDayTicket: {
    howItWorks: {
      content: t('content', 'content'),
      title: t('title', 'title'),
    },
  },
  groupTickets: {
    description: t('description', 'description'),
    title: t('title', 'title'),
  },
  hourDayTickets: {
    description: t('description', 'description'),
    title: t('title', 'title'),
    howItWorks: {
      content: t('content', 'content'),
      title: t('title', 'title'),
    },
  },
  invoiceDetails: {
    city: t('city', 'city'),
    country: t('country', 'country'),
    email: t('email', 'email'),
    firstName: t('firstName', 'firstName'),
    houseNumber: t('houseNumber', 'houseNumber'),
    lastName: t('lastName', 'lastName'),
    postalCode: t('postalCode', 'postalCode'),
    prefix: t('prefix', 'prefix'),
    street: t('street', 'street'),
    validationErrorsSummary: t(
      'Controleer a.u.b. de verplichte velden en controleer of het e-mailadres klopt.',
      'Please check if your e-mail address is valid and whether all required fields above are filled.',
    ),
  },
  invoiceRequest: {
    checkboxLabel: {
      text: t('text', 'text'),
    },
    onNameLabel: {
      text: t('text', 'text'),
    },
  },
  journeyMultiTicket: {
    disclaimerCMLinkText: t('disclaimerCMLinkText', 'disclaimerCMLinkText'),
    disclaimerCMPrompt: t('This product is offered by:', 'This product is offered by:'),
    hasActiveTicketsButton: t('View tickets', 'View tickets'),
    hasActiveTicketsText: t('You have already bought tickets for this.', 'You have already bought tickets for this.'),
    hasShoppingCartTicketsButton: t('Shopping Cart', 'Shopping Cart'),
    hasShoppingCartTicketsText: t(
      "You have already reserved tickets for this. Press 'Shopping Cart' to checkout.",
      "You have already reserved tickets for this. Press 'Shopping Cart' to checkout.",
    ),
  },
  multiTicketing: {
    description: t('description', 'description'),
    disclaimerCMLinkText: t('disclaimerCMLinkText', 'disclaimerCMLinkText'),
    disclaimerCMPrompt: t('Het ticketaanbod is tot stand gekomen in samenwerking met', 'This product is offered by:'),
    title: t('title', 'title'),
    disclaimer: {
      header: t('header', 'header'),
      markdown: t('markdown', 'markdown'),
    },
    modal: {
      createReservationError: {
        description: t('Probeer opnieuw het ticket te reserveren', 'Please try again to reserve this ticket.'),
        title: t('Oeps, er is iets mis gegaan. ', 'Oops, something went wrong.'),
      },
      step1: {
        continue: t('continue', 'continue'),
        date: t('date', 'date'),
        header: t('header', 'header'),
        noTicketsAvailable: t('Er zijn geen tickets beschikbaar.', 'There are no tickets available.'),
        questionPrompt: t('Wanneer wil je VALUE bezoeken?', 'When do you want to visit VALUE?'),
        ticketsAvailable: t('ticketsAvailable', 'ticketsAvailable'),
        ticketStepDescription: t('ticketStepDescription', 'ticketStepDescription'),
        timeslot: t('timeslot', 'timeslot'),
        infoText: {
          period: t('period', 'period'),
        },
      },
      step2: {
        continue: t('continue', 'continue'),
        continueStep3: t('continueStep3', 'continueStep3'),
        maxTicketsWarning: t(
          'Je hebt het maximale aantal tickets bereikt.',
          'You have reached the maximum number of tickets.',
        ),
        noTicketTypesAvailable: t('noTicketTypesAvailable', 'noTicketTypesAvailable'),
        ticketPrompt: t('ticketPrompt', 'ticketPrompt'),
        ticketStepDescription: t('ticketStepDescription', 'ticketStepDescription'),
        totalPrice: t('totalPrice', 'totalPrice'),
      },
      step3: {
        continue: t('continue', 'continue'),
        disclaimer: t('disclaimer', 'disclaimer'),
        ticketStepDescription: t('ticketStepDescription', 'ticketStepDescription'),
        extraFields: {
          firstName: t('firstName', 'firstName'),
          surName: t('surName', 'surName'),
          email: {
            error: t('E-mailadres is niet geldig', 'Email address is not valid'),
            title: t('title', 'title'),
          },
        },
        privacyStatement: {
          CityMuseum: t('CityMuseum', 'CityMuseum'),
        },
      },
      stepIcon: {
        active: t('Stap {{stepNumber}}, huidige stap', 'Step {{stepNumber}}, current step'),
        complete: t('Stap {{stepNumber}} voltooid', 'Completed step {{stepNumber}}'),
        future: t('Stap {{stepNumber}}', 'Step {{stepNumber}}'),
      },
    },
    searchBar: {
      placeHolder: t('placeHolder', 'placeHolder'),
    },
  },
  myTickets: {
    activateBefore: t('activateBefore', 'activateBefore'),
    activeReservations: t('activeReservations', 'activeReservations'),
    activeTickets: t('activeTickets', 'activeTickets'),
    expiredOn: t('expiredOn', 'expiredOn'),
    historyTickets: t('historyTickets', 'historyTickets'),
    inactiveTickets: t('inactiveTickets', 'inactiveTickets'),
    infoText: t('infoText', 'infoText'),
    orderedTickets: t('orderedTickets', 'orderedTickets'),
    paymentStatus: t('paymentStatus', 'paymentStatus'),
    purchaseDate: t('purchaseDate', 'purchaseDate'),
    reservationStatusErrorOverride: t('Mislukt...', 'Failed...'),
    title: t('title', 'title'),
    paymentStatuses: {
      failed: t('failed', 'failed'),
      pending: t('pending', 'pending'),
      successful: t('successful', 'successful'),
    },
    reservationStatuses: {
      expired: t('expired', 'expired'),
      pending: t('pending', 'pending'),
      reserved: t('reserved', 'reserved'),
      success: t('success', 'success'),
    },
    reservationSummarizedTicket: {
      barcodeNumbers: t('barcodeNumbers', 'barcodeNumbers'),
      reservationNumber: t('reservationNumber', 'reservationNumber'),
      ticketDetails: t('ticketDetails', 'ticketDetails'),
    },
  },
  nightTickets: {
    title: t('title', 'title'),
  },
  shoppingCart: {
    buttonCloseLarge: t('buttonCloseLarge', 'buttonCloseLarge'),
    buttonContinue: t('buttonContinue', 'buttonContinue'),
    buttonGoToPayment: t('buttonGoToPayment', 'buttonGoToPayment'),
    buttonPay: t('buttonPay', 'buttonPay'),
    emptyShoppingCart: t(
      'Je winkelwagen is leeg. Voeg één of meer tickets toe om af te rekenen.',
      'Your shopping cart is empty. Add one or more tickets.',
    ),
    free: t('Gratis', 'Free'),
    header: t('header', 'header'),
    ticketLimitReached: t(
      'Je kan maximaal 20 tickets in je winkelmand hebben.',
      'You can have a maximum of 20 tickets in your shopping cart.',
    ),
    title: t('title', 'title'),
    total: t('total', 'total'),
    termsAndConditions: {
      acceptButton: t('acceptButton', 'acceptButton'),
      multiTickets: t('multiTickets', 'multiTickets'),
      title: t('title', 'title'),
      titleWithInvoice: t('titleWithInvoice', 'titleWithInvoice'),
      velunoTickets: t('velunoTickets', 'velunoTickets'),
      cancelButton: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      },
    },
    ticket: {
      attractionTicket: {
        payBefore: t('payBefore', 'payBefore'),
        subTotal: t('subTotal', 'subTotal'),
        untilDate: t('untilDate', 'untilDate'),
        removeButton: {
          accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
        },
      },
      groupDayTicket: {
        name: t('name', 'name'),
      },
      travelTicket: {
        addTicketLabel: t('addTicketLabel', 'addTicketLabel'),
        numberOfTickets: t('numberOfTickets', 'numberOfTickets'),
        removeTicketLabel: t('removeTicketLabel', 'removeTicketLabel'),
      },
    },
  },
  shoppingCartIcon: {
    emptyCartAllyLabel: t('Winkelwagen - Leeg', 'Shopping cart - Empty'),
    filledCartAllyLabel: t('Winkelwagen - {0} artikelen', 'Shopping cart - {0} items'),
    filledCartOneItemAllyLabel: t('Winkelwagen - {0} artikel', 'Shopping cart - {0} item'),
  },
  ticketCarousel: {
    activate: t('activate', 'activate'),
    activatedOn: t('activatedOn', 'activatedOn'),
    activateOn: t('activateOn', 'activateOn'),
    expiresOn: t('expiresOn', 'expiresOn'),
    indexIndicator: t('van de', 'out of'),
    next: t('next', 'next'),
    of: t(' van ', ' of '),
    previous: t('previous', 'previous'),
    purchaseDate: t('purchaseDate', 'purchaseDate'),
    showBarcode: t('showBarcode', 'showBarcode'),
    title: t('title', 'title'),
    totalTickets: t('totalTickets', 'totalTickets'),
    validFor: t('validFor', 'validFor'),
    validUntil: t('validUntil', 'validUntil'),
    activatedTicket: {
      barcode: t('barcode', 'barcode'),
      intro: t('intro', 'intro'),
      introPerProduct: {
        2000: t('2000', '2000'),
        2001: t('2001', '2001'),
        2002: t('2002', '2002'),
        2003: t('2003', '2003'),
        2004: t('2004', '2004'),
        2005: t('2005', '2005'),
        2016: t('2016', '2016'),
        GT2001: t('GT2001', 'GT2001'),
      },
    },
    alert: {
      activateTicket: {
        button: t('Activeer ticket', 'Activate ticket'),
        title: t('Weet u zeker dat u dit ticket wilt activeren?', 'Are you sure you want to activate this ticket?'),
      },
    },
    algemeneVoorwaarden: {
      multiTickets: t('multiTickets', 'multiTickets'),
    },
    groupdaytickets: {
      name: t('name', 'name'),
      PandR: {
        description: t('description', 'description'),
      },
    },
    notActivatedTicket: {
      activateTicketBtn: t('activateTicketBtn', 'activateTicketBtn'),
      intro: t('intro', 'intro'),
      introPerProduct: {
        2000: t('2000', '2000'),
        2001: t('2001', '2001'),
        2002: t('2002', '2002'),
        2003: t('2003', '2003'),
        2004: t('2004', '2004'),
        2005: t('2005', '2005'),
        2016: t('2016', '2016'),
        GT2001: t('GT2001', 'GT2001'),
        missingProduct: t(
          'Er is een fout opgetreden, we weten helaas niet hoe lang dit ticket geldig is. Neem eventueel contact op met de klantenservice.',
          'An error has occured, unfortunately we do not know how long this ticket is valid. Contact customer for more information.',
        ),
      },
    },
  },
  tickets: {
    travel: t('reizen', 'travel'),
    validityLabels: {
      day: t('day', 'day'),
      days: t('days', 'days'),
      hour: t('hour', 'hour'),
      hours: t('hours', 'hours'),
      month: t('month', 'month'),
      months: t('months', 'months'),
      unknown: t('unknown', 'unknown'),
      week: t('week', 'week'),
      weeks: t('weeks', 'weeks'),
    },
  },
};
