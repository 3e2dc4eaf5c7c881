import { t } from '@/localisation/textPair';

export const mijnVeluno = {
  addressDetails: t('Address details', 'Address details'),
  credentials: t('Credentials', 'Credentials'),
  deleteAccount: {
    button: t('Button', 'Button'),
    confirm: t('Confirm', 'Confirm'),
    failed: {
      description: t('Description', 'Description'),
      title: t('Title', 'Title'),
    },
    successful: {
      description: t('Description', 'Description'),
      title: t('Title', 'Title'),
    },
    title: t('Title', 'Title'),
  },
  fields: {
    city: {
      title: t('Title', 'Title'),
    },
    email: {
      checkboxText: t('Checkbox text', 'Checkbox text'),
      error: {
        alreadyExists: t('Already exists', 'Already exists'),
        invalid: t('Invalid', 'Invalid'),
      },
      title: t('Title', 'Title'),
    },
    firstName: {
      title: t('Title', 'Title'),
    },
    gender: {
      option: {
        female: t('Female', 'Female'),
        male: t('Male', 'Male'),
        unknown: t('Unknown', 'Unknown'),
      },
      title: t('Title', 'Title'),
    },
    houseNumber: {
      title: t('Title', 'Title'),
    },
    houseNumberAddition: {
      title: t('Title', 'Title'),
    },
    iban: {
      title: t('Title', 'Title'),
    },
    lastName: {
      title: t('Title', 'Title'),
    },
    mobileNumber: {
      title: t('Title', 'Title'),
    },
    phoneNumber: {
      title: t('Title', 'Title'),
    },
    preposition: {
      title: t('Title', 'Title'),
    },
    street: {
      title: t('Title', 'Title'),
    },
    zipCode: {
      title: t('Title', 'Title'),
    },
  },
  iban: t('Iban', 'Iban'),
  invoices: {
    download: {
      invoice: t('Invoice', 'Invoice'),
    },
    invoiceAmount: t('Invoice amount', 'Invoice amount'),
    invoiced: t('Invoiced', 'Invoiced'),
    invoiceDate: t('Invoice date', 'Invoice date'),
    navbar: {
      title: t('Title', 'Title'),
    },
    noInvoices: t('No invoices', 'No invoices'),
    notInvoiced: t('Not invoiced', 'Not invoiced'),
    OVChipCardNumber: t('O v chip card number', 'O v chip card number'),
  },
  menu: {
    logOut: t('Log out', 'Log out'),
    navbar: {
      title: t('Title', 'Title'),
    },
    options: {
      changePassword: {
        title: t('Title', 'Title'),
      },
      myOrders: {
        title: t('Title', 'Title'),
      },
      myOVChipCards: {
        title: t('Title', 'Title'),
      },
      myPersonalDetails: {
        title: t('Title', 'Title'),
      },
      myProducts: {
        title: t('Title', 'Title'),
      },
      myTravelHistory: {
        title: t('Title', 'Title'),
      },
      travelCostNotifications: {
        title: t('Title', 'Title'),
      },
    },
  },
  myTravelHistory: {
    dateWarning: t('De tweede datum mag niet voor de eerste liggen', 'The second date has to be after the first date'),
    dateWarningTryAgain: t('Date warning try again', 'Date warning try again'),
    download: {
      btn: t('Btn', 'Btn'),
    },
    filter: {
      fromDate: t('From date', 'From date'),
      ovChipcard: t('Ov chipcard', 'Ov chipcard'),
      title: t('Title', 'Title'),
      toDate: t('To date', 'To date'),
    },
    noHistory: t('No history', 'No history'),
    ovChipcardPlaceholder: t('Ov chipcard placeholder', 'Ov chipcard placeholder'),
  },
  optIn: t('Opt in', 'Opt in'),
  orders: {
    card: {
      title: t('Title', 'Title'),
    },
    directDebit: {
      text: t('Text', 'Text'),
    },
    flexActive: {
      no: {
        text: t('Text', 'Text'),
      },
      title: t('Title', 'Title'),
      yes: {
        text: t('Text', 'Text'),
      },
    },
    IBAN: {
      title: t('Title', 'Title'),
    },
    ideal: {
      text: t('Text', 'Text'),
    },
    manageBtn: t('Manage btn', 'Manage btn'),
    navbar: {
      title: t('Title', 'Title'),
    },
    noProductsFound: t('No products found', 'No products found'),
    orderReference: {
      text: t('Text', 'Text'),
      title: t('Title', 'Title'),
    },
    price: {
      title: t('Title', 'Title'),
    },
    pricemonthly: {
      title: t('Title', 'Title'),
    },
    pricetotal: {
      title: t('Title', 'Title'),
    },
    product: {
      title: t('Title', 'Title'),
    },
    productType: {
      proposition: t('Proposition', 'Proposition'),
      webshop: t('Webshop', 'Webshop'),
      yearSubscribtion: t('Year subscribtion', 'Year subscribtion'),
    },
    startDate: {
      title: t('Title', 'Title'),
    },
    trainActive: {
      no: {
        text: t('Text', 'Text'),
      },
      title: t('Title', 'Title'),
      yes: {
        text: t('Text', 'Text'),
      },
    },
  },
  orderswebview: {
    error: {
      message: t(
        'Er is een onbekende fout opgetreden bij het tonen van de webpagina. Probeer het later opnieuw.',
        'An unknown error occured when viewing the website. Please try again.',
      ),
      title: t('Er is een fout opgetreden.', 'An unknown error occured.'),
    },
    loggedout: {
      message: t(
        'U bent uitgelogd van de webpagina. Open deze opnieuw.',
        'You have been logged out from the website. Please open it anew.',
      ),
      title: t('Uitgelogd', 'Logged out'),
    },
  },
  OV: {
    chipCards: {
      addCard: t('Add card', 'Add card'),
      balance: t('Balance', 'Balance'),
      cardName: t('Card name', 'Card name'),
      cardNumber: t('Card number', 'Card number'),
      error: {
        alreadyEnteredOVChipCard: t('Deze OV-chipkaart is al ingevoerd.', 'This OV-chipkaart is already entered.'),
        invalidOVChipCard: t('De ingevoerde OV-chipkaart is ongeldig', 'The entered OV-chipkaart is invalid'),
        unknown: t(
          'Er is iets verkeerd gegaan. Probeer het alstublieft opnieuw.',
          'Something went wrong. Please try again.',
        ),
      },
      navbar: {
        title: t('Title', 'Title'),
      },
      noOVCardAdded: t('No o v card added', 'No o v card added'),
      removeCard: t('Remove card', 'Remove card'),
      removeOVChipCardText: t('Remove o v chip card text', 'Remove o v chip card text'),
    },
  },
  personal: {
    information: {
      done: t('Done', 'Done'),
      edit: t('Edit', 'Edit'),
      editIban: t('Edit iban', 'Edit iban'),
      error: {
        failedSavingAccount: {
          message: t(
            'één of meerdere velden bevat tekens die niet opgeslagen kunnen worden',
            'one or more fields contain characters which cannot be saved',
          ),
          title: t('Probeer opnieuw', 'Please try again'),
        },
        unknown: t(
          'Oeps, er gings iets mis tijdens het verwerken van de gegevens',
          'Oops, something went wrong while saving your data',
        ),
      },
      navbar: {
        title: t('Title', 'Title'),
      },
    },
  },
  personalData: t('Personal data', 'Personal data'),
  register: {
    navbar: {
      title: t('Title', 'Title'),
    },
    registerButtonText: t('Register button text', 'Register button text'),
    registerCompleteText: {
      part1: t('Part1', 'Part1'),
      part2: t('Part2', 'Part2'),
      title: t('Title', 'Title'),
    },
    title: t('Title', 'Title'),
  },
  title: t('Title', 'Title'),
  travelCostNotifications: {
    amountPerMonth: t('Amount per month', 'Amount per month'),
    cancelButton: t('Cancel button', 'Cancel button'),
    confirmButton: t('Confirm button', 'Confirm button'),
    downloadAlert: t(
      'Kon de notificaties niet ophalen, probeer het later opnieuw',
      'Could not download the notifications, please try again later',
    ),
    edit: t('Edit', 'Edit'),
    explanation: t('Explanation', 'Explanation'),
    headline: t('Headline', 'Headline'),
    incorrectAmountWarning: t('Ongeldig bedrag', 'Invalid amount'),
    modalTitle: t('Modal title', 'Modal title'),
    navbar: {
      title: t('Title', 'Title'),
    },
    noNotifications: t('No notifications', 'No notifications'),
    notification: t('Notification', 'Notification'),
    OV: {
      chipcard: t('Chipcard', 'Chipcard'),
    },
    updateAlert: t(
      'Kon de notificatie niet aanpassen, probeer het later opnieuw',
      'Could not update the notification, please try again later',
    ),
  },
  trips: {
    amountExDiscount: {
      title: t('Title', 'Title'),
    },
    checkin: {
      title: t('Title', 'Title'),
    },
    checkout: {
      title: t('Title', 'Title'),
    },
    discount: {
      title: t('Title', 'Title'),
    },
    serviceProvider: {
      title: t('Title', 'Title'),
    },
  },
};
