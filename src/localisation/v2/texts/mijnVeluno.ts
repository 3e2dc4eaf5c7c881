import { t } from '@/localisation/textPair';

export const mijnVeluno = {
  fields: {
    addressDetails: t('addressDetails', 'addressDetails'),
    credentials: t('credentials', 'credentials'),
    personalData: t('personalData', 'personalData'),
    city: {
      title: t('title', 'title'),
    },
    email: {
      checkboxText: t('checkboxText', 'checkboxText'),
      title: t('title', 'title'),
      error: {
        alreadyExists: t('E-mail adres bestaat al', 'Email address already exists'),
        invalid: t('E-mailadres is niet geldig', 'E-mail address is not valid'),
      },
    },
    firstName: {
      title: t('title', 'title'),
    },
    gender: {
      title: t('title', 'title'),
      option: {
        female: t('Vrouw', 'Woman'),
        male: t('Man', 'Man'),
        unknown: t('-', '-'),
      },
    },
    houseNumber: {
      title: t('title', 'title'),
    },
    houseNumberAddition: {
      title: t('title', 'title'),
    },
    iban: {
      title: t('title', 'title'),
    },
    lastName: {
      title: t('title', 'title'),
    },
    mobileNumber: {
      title: t('title', 'title'),
    },
    phoneNumber: {
      title: t('title', 'title'),
    },
    preposition: {
      title: t('title', 'title'),
    },
    street: {
      title: t('title', 'title'),
    },
    zipCode: {
      title: t('title', 'title'),
    },
  },
  login: {
    email: {
      text: t('text', 'text'),
    },
    emailPlaceholder: {
      text: t('text', 'text'),
    },
    forgotPassword: {
      text: t('text', 'text'),
    },
    login: {
      text: t('text', 'text'),
    },
    loginFailedAlert: {
      accountLocked: t('Uw account is tijdelijk geblokkeerd.', 'Your account is temporarily blocked.'),
      defaultMessage: t('Oeps, er ging iets mis. Probeer het opnieuw.', 'Oops, something went wrong. Try again.'),
      firstLogin: t(
        'Log in op de webshop om je nieuwe account te activeren',
        'Log in to the webshop to activate your new account',
      ),
      invalidCredentialsMessage: t(
        'De combinatie van het e-mailadres en het wachtwoord is niet bij ons bekend.',
        'The combination of the e-mail address and the password is not known to us.',
      ),
      noEmailAddressMessage: t('Geen e-mailadres opgegeven', 'No e-mail address given'),
      noPasswordMessage: t('Geen wachtwoord opgegeven', 'No password given'),
      title: t('Inloggen mislukt', 'Login failed'),
      loginAttemptsLeft: {
        part1: t('U heeft nog', 'You still have'),
        part2: t('pogingen over', 'attempts left'),
      },
    },
    new: {
      text: t('text', 'text'),
      entries: {
        0: {
          text: t('text', 'text'),
        },
        1: {
          text: t('text', 'text'),
        },
        2: {
          text: t('text', 'text'),
        },
      },
    },
    password: {
      text: t('text', 'text'),
    },
    passwordPlaceholder: {
      text: t('text', 'text'),
    },
    register: {
      text: t('text', 'text'),
    },
    subTitle: {
      text: t('text', 'text'),
    },
    title: {
      text: t('text', 'text'),
    },
  },
  navigation: {
    invoices: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    orders: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    ovChipCards: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    personalInformation: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    register: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    travelCostNotifications: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    trips: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
  },
  openMijnVelunoPrompt: {
    message: t('message', 'message'),
    title: t('title', 'title'),
  },
  register: {
    registerButtonText: t('registerButtonText', 'registerButtonText'),
    title: t('title', 'title'),
    navbar: {
      title: t('title', 'title'),
    },
    registerCompleteText: {
      part1: t('part1', 'part1'),
      part2: t('part2', 'part2'),
      title: t('title', 'title'),
    },
  },
};
