import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const mijnVeluno = {
  addressDetails: t('Adresgegevens', 'Address Details'),
  credentials: t('Inloggegevens', 'Credentials'),
  deleteAccount: {
    button: t('Account verwijderen', 'Delete account'),
    confirm: t(
      'Weet je zeker dat je je MijnVeluno-account wilt verwijderen? Je kunt dit niet ongedaan maken.',
      "Are you sure you want to delete your MyVeluno account? You can't revert this.",
    ),
    failed: {
      description: t(
        `We konden je account niet automatisch verwijderen. Misschien is er nog een actief product of abonnement aan gekoppeld. Bel de klantenservice van Veluno: ${outside.customerServicePhone}.`,
        `We could not delete your account automatically. There may still be an active product or subscription linked to it. Please call Veluno customer service: ${outside.customerServicePhone}.`,
      ),
      title: t('Account verwijderen mislukt', 'Failed to delete account'),
    },
    successful: {
      description: t('Je MijnVeluno-account is verwijderd.', 'Your MyVeluno account has been deleted successfully.'),
      title: t('Account verwijderd', 'Account deleted'),
    },
    title: t('Account verwijderen', 'Delete account'),
  },
  fields: {
    city: {
      title: t('Woonplaats', 'City'),
    },
    email: {
      checkboxText: t('Stuur mij nieuws en aanbiedingen', 'Send me news and offers'),
      error: {
        alreadyExists: t('E-mail adres bestaat al', 'Email address already exists'),
        invalid: t('E-mailadres is niet geldig', 'E-mail address is not valid'),
      },
      title: t('E-mailadres', 'E-mail address'),
    },
    firstName: {
      title: t('Voornaam', 'First Name'),
    },
    gender: {
      option: {
        female: t('Vrouw', 'Woman'),
        male: t('Man', 'Man'),
        unknown: t('-', '-'),
      },
      title: t('Geslacht', 'Gender'),
    },
    houseNumber: {
      title: t('Huisnummer', 'House number'),
    },
    houseNumberAddition: {
      title: t('Toevoeging huisnummer', 'House number addition'),
    },
    iban: {
      title: t('IBAN', 'IBAN'),
    },
    lastName: {
      title: t('Achternaam', 'Last Name'),
    },
    mobileNumber: {
      title: t('Mobiel nummer', 'Cell number'),
    },
    phoneNumber: {
      title: t('Telefoonnummer', 'Phone number'),
    },
    preposition: {
      title: t('Tussenvoegsel', 'Prefix'),
    },
    street: {
      title: t('Straat', 'Street'),
    },
    zipCode: {
      title: t('Postcode', 'Zip Code'),
    },
  },
  iban: t('Gemachtigde IBAN', 'Authorized IBAN'),
  invoices: {
    download: {
      failed: t(
        'De factuur kon niet worden opgehaald. Probeer het opnieuw.',
        'The invoice could not be fetched. Please try again.',
      ),
      invoice: t('Factuur inzien', 'Show invoice'),
    },
    invoice: t('Factuur', 'Invoice'),
    invoiceAmount: t('Factuurbedrag', 'Invoice amount'),
    invoiced: t('Gefactureerd', 'Invoiced'),
    invoiceDate: t('Factuurdatum', 'Invoice date'),
    navbar: {
      title: t('Mijn facturen', 'My invoices'),
    },
    noInvoices: t('Geen facturen gevonden', 'No invoices found'),
    notInvoiced: t('Niet gefactureerd', 'Not invoiced'),
    OVChipCardNumber: t('OV-chipkaartnummer', 'OV-chipkaart number'),
  },
  menu: {
    logOut: t('Log uit', 'Logout'),
    navbar: {
      title: t('MijnVeluno', 'MyVeluno'),
    },
    options: {
      changePassword: {
        title: t('Wachtwoord wijzigen', 'Change password'),
      },
      myOrders: {
        title: t('Mijn bestellingen', 'My orders'),
      },
      myOVChipCards: {
        title: t('Mijn OV-chipkaarten', 'My OV-chipkaart'),
      },
      myPersonalDetails: {
        title: t('Mijn gegevens', 'My details'),
      },
      myProducts: {
        title: t('Mijn producten', 'My products'),
      },
      myTravelHistory: {
        title: t('Mijn reishistorie (Veluno Flex)', 'My travel history (Veluno Flex)'),
      },
      travelCostNotifications: {
        title: t('Reiskosten notificaties', 'Travel cost notifications'),
      },
    },
  },
  myTravelHistory: {
    chooseCard: t('Kies een OV-chipkaart om je reizen te zien.', 'Choose an OV-chipkaart to see your trips.'),
    dateWarning: t('De tweede datum mag niet voor de eerste liggen', 'The second date has to be after the first date'),
    dateWarningTryAgain: t('Probeer je het opnieuw?', 'Please try again'),
    download: {
      btn: t('Download reishistorie', 'Download travel history'),
    },
    filter: {
      fromDate: t('Datum van', 'Date from'),
      ovChipcard: t('OV-Chipkaart', 'OV-Chipkaart'),
      title: t('Filteren', 'Filter'),
      toDate: t('Datum tot en met', 'Date until'),
    },
    noHistory: t('Geen reishistorie gevonden', 'No travel history found'),
    ovChipcardPlaceholder: t('Selecteer je OV-Chipkaart', 'Select your OV-Chipkaart'),
  },
  optIn: t('Gewenste informatie', 'Desired information'),
  orders: {
    card: {
      title: t('Kaart', 'Card'),
    },
    directDebit: {
      text: t('Maandelijkse incasso', 'Direct debit'),
    },
    flexActive: {
      no: {
        text: t('Nee, flex product is niet actief.', 'No, it is not activated'),
      },
      title: t('Flex product actief?', 'Flex product active?'),
      yes: {
        text: t(
          'Ja, je kunt reizen op rekening in de bus, tram en metro.',
          'Yes, you can travel on account in bus, tram and metro.',
        ),
      },
    },
    IBAN: {
      title: t('IBAN', 'IBAN'),
    },
    ideal: {
      text: t('Betaalwijze iDEAL', 'Payment method iDEAL'),
    },
    manageBtn: t('Beheer', 'Manage'),
    navbar: {
      title: t('Mijn bestellingen', 'My orders'),
    },
    noProductsFound: t('Geen producten gevonden.', 'No products found.'),
    orderReference: {
      text: t('Besteld op', 'Ordered on'),
      title: t('Bestelreferentie', 'Order reference'),
    },
    price: {
      title: t('Prijs', 'Price'),
    },
    pricemonthly: {
      title: t('Prijs per maand', 'Price per month'),
    },
    pricetotal: {
      title: t('Totaalprijs', 'Total price'),
    },
    product: {
      title: t('Product', 'Product'),
    },
    productType: {
      proposition: t('Veluno Flex producten', 'Veluno Flex products'),
      webshop: t('Overige producten', 'Other products'),
      yearSubscribtion: t('Jaarabonnementen', 'Year subscriptions'),
    },
    startDate: {
      title: t('Ingangsdatum', 'Start date'),
    },
    trainActive: {
      no: {
        text: t('Nee, dit is niet geactiveerd.', 'No, this is not activated.'),
      },
      title: t('Trein actief?', 'Train active?'),
      yes: {
        text: t(
          'Ja, je kunt reizen met de trein i.c.m. Veluno Flex.',
          'Yes, you can travel with the train in combination with Veluno Flex.',
        ),
      },
    },
  },
  orderswebview: {
    error: {
      message: t(
        'Er is een onbekende fout opgetreden bij het tonen van de webpagina. Probeer het later opnieuw.',
        'An unknown error occurred when viewing the website. Please try again.',
      ),
      title: t('Er is een fout opgetreden.', 'An unknown error occurred.'),
    },
    loggedout: {
      message: t(
        'Je bent uitgelogd van de webpagina. Open deze opnieuw.',
        'You have been logged out from the website. Please open it anew.',
      ),
      title: t('Uitgelogd', 'Logged out'),
    },
  },
  OV: {
    chipCards: {
      addCard: t('Kaart toevoegen', 'Add card'),
      balance: t('Saldo', 'Balance'),
      cardName: t('Kaartnaam', 'Card name'),
      cardNumber: t('Kaartnummer', 'Card number'),
      error: {
        alreadyEnteredOVChipCard: t('Deze OV-chipkaart is al ingevoerd.', 'This OV-chipkaart is already entered.'),
        invalidOVChipCard: t('De ingevoerde OV-chipkaart is ongeldig', 'The entered OV-chipkaart is invalid'),
        unknown: t('Er is iets verkeerd gegaan. Probeer het opnieuw.', 'Something went wrong. Please try again.'),
      },
      navbar: {
        title: t('Mijn OV-chipkaarten', 'My OV-chipkaart'),
      },
      noOVCardAdded: t('Je hebt nog geen OV-chipkaart toegevoegd', "You haven't added any OV-chipkaart"),
      removeCard: t('Verwijder kaart', 'Remove card'),
      removeOVChipCardText: t(
        'Weet je zeker dat je deze OV-chipkaart wilt verwijderen?',
        'Are you sure you want to remove this OV-chipkaart?',
      ),
    },
  },
  personal: {
    information: {
      done: t('Gereed', 'Done'),
      edit: t('Wijzig', 'Edit'),
      editIban: t('IBAN wijzigen', 'Edit IBAN'),
      error: {
        failedSavingAccount: {
          message: t(
            'één of meerdere velden bevatten tekens die niet opgeslagen kunnen worden',
            'one or more fields contain characters which cannot be saved',
          ),
          title: t('Probeer opnieuw', 'Please try again'),
        },
        unknown: t(
          'Oeps, er ging iets mis tijdens het verwerken van de gegevens',
          'Oops, something went wrong while saving your data',
        ),
      },
      leaving: {
        leave: t('Niet bewaren', 'Discard'),
        message: t('Wat je hebt gewijzigd, is nog niet bewaard.', 'Your changes have not been saved yet.'),
        stay: t('Verder bewerken', 'Keep editing'),
        title: t('Wijzigingen weggooien?', 'Discard your changes?'),
      },
      navbar: {
        title: t('Mijn gegevens', 'My details'),
      },
    },
  },
  personalData: t('Persoonlijke gegevens', 'Personal data'),
  register: {
    navbar: {
      title: t('Account aanmaken', 'Create an account'),
    },
    registerButtonText: t('Account aanmaken', 'Create account'),
    registerCompleteText: {
      part1: t(
        'Je MijnVeluno-account is aangemaakt.\nWe hebben een e-mail gestuurd naar',
        'Your MyVeluno account has been created.\nWe have sent an e-mail to',
      ),
      part2: t(
        'Klik op de link in de e-mail om je account te activeren.',
        'Click the link in the e-mail to activate your account.',
      ),
      title: t('Bijna klaar!', 'Almost done!'),
    },
    title: t('Maak een account aan', 'Create an account'),
  },
  title: t('MijnVeluno', 'MyVeluno'),
  travelCostNotifications: {
    amountPerMonth: t('Bedrag per maand', 'Amount per month'),
    cancelButton: t('Annuleren', 'Cancel'),
    confirmButton: t('Selecteer', 'Confirm'),
    downloadAlert: t(
      'Kon de notificaties niet ophalen, probeer het later opnieuw',
      'Could not download the notifications, please try again later',
    ),
    edit: t('Wijzig', 'Edit'),
    explanation: t(
      'Krijg een notificatie als je reiskosten boven een vast bedrag per maand komen.',
      'Get notified when your travel costs exceed a fixed amount per month.',
    ),
    headline: t('Reiskosten notificaties', 'Travel cost notifications'),
    incorrectAmountWarning: t('Ongeldig bedrag', 'Invalid amount'),
    modalTitle: t('Notificatiebedrag per maand', 'Notification amount per month'),
    navbar: {
      title: t('Mijn reiskosten notificaties', 'My travel cost notifications'),
    },
    noNotifications: t('Geen Veluno Flex notificaties gevonden', 'No Veluno Flex notifications found'),
    notification: t('Notificatie', 'Notification'),
    OV: {
      chipcard: t('OV-chipkaart', 'OV-chipkaart'),
    },
    updateAlert: t(
      'Kon de notificatie niet aanpassen, probeer het later opnieuw',
      'Could not update the notification, please try again later',
    ),
  },
  trips: {
    amountExDiscount: {
      title: t('Prijs na korting', 'Net price'),
    },
    checkin: {
      title: t('Check-in', 'Check in'),
    },
    checkout: {
      title: t('Check-out', 'Check out'),
    },
    discount: {
      title: t('Korting', 'Discount'),
    },
    serviceProvider: {
      title: t('Vervoerder', 'Operator'),
    },
  },
};
