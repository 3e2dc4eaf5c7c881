import { t } from '@/localisation/textPair';

export const mijnVeluno = {
  fields: {
    addressDetails: t('Adresgegevens', 'Address data'),
    credentials: t('Inloggegevens', 'Credentials'),
    personalData: t('Persoonlijke gegevens', 'Personal data'),
    city: {
      title: t('Woonplaats', 'City'),
    },
    email: {
      checkboxText: t('Ja, ik heb mijn e-mailadres gecontroleerd.', 'Yes, I checked my e-mail address.'),
      title: t('E-mailadres', 'E-mail address'),
      error: {
        alreadyExists: t('E-mail adres bestaat al', 'Email address already exists'),
        invalid: t('E-mailadres is niet geldig', 'E-mail address is not valid'),
      },
    },
    firstName: {
      title: t('Voornaam', 'First name'),
    },
    gender: {
      title: t('Geslacht', 'Gender'),
      option: {
        female: t('Vrouw', 'Woman'),
        male: t('Man', 'Man'),
        unknown: t('-', '-'),
      },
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
      title: t('Achternaam', 'Last name'),
    },
    mobileNumber: {
      title: t('Mobiel nummer', 'Mobile number'),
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
      title: t('Postcode', 'Postcode'),
    },
  },
  login: {
    email: {
      text: t('E-mailadres', 'E-mail address'),
    },
    emailPlaceholder: {
      text: t('Vul je e-mailadres in', 'Enter your e-mail'),
    },
    forgotPassword: {
      text: t('Wachtwoord vergeten?', 'Forgot password?'),
    },
    login: {
      text: t('Inloggen', 'Login'),
    },
    loginFailedAlert: {
      accountLocked: t('Je account is tijdelijk geblokkeerd.', 'Your account is temporarily blocked.'),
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
        part1: t('Je hebt nog', 'You still have'),
        part2: t('pogingen over.', 'attempts left.'),
        part2OfOne: t('poging over.', 'attempt left.'),
      },
    },
    new: {
      text: t('Nieuw bij MijnVeluno?', 'New to MyVeluno?'),
      entries: {
        0: {
          text: t('Regel eenvoudig je Veluno Flex', 'Easily manage your Veluno Flex'),
        },
        1: {
          text: t('Stel je persoonlijke voorkeuren in', 'Set personal preferences'),
        },
        2: {
          text: t('Pingel voor je favoriete lijnen', 'Alert for your favorite lines'),
        },
      },
    },
    password: {
      text: t('Wachtwoord', 'Password'),
    },
    passwordPlaceholder: {
      text: t('Vul je wachtwoord in', 'Enter your password'),
    },
    register: {
      text: t('Account aanmaken', 'Create account'),
    },
    subTitle: {
      text: t(
        'Met MijnVeluno regel je alles online, makkelijk en op jouw manier',
        'With MyVeluno your online experience is personalised and easy',
      ),
    },
    title: {
      text: t('Inloggen MijnVeluno', 'Login MyVeluno'),
    },
  },
  navigation: {
    invoices: {
      headerTitle: t('Mijn facturen', 'My invoices'),
    },
    orders: {
      headerTitle: t('Mijn bestellingen', 'My orders'),
    },
    ovChipCards: {
      headerTitle: t('Mijn OV-chipkaarten', 'My OV-chipkaart'),
    },
    personalInformation: {
      headerTitle: t('Mijn gegevens', 'My personal information'),
    },
    register: {
      headerTitle: t('Account aanmaken', 'Create an account'),
    },
    travelCostNotifications: {
      headerTitle: t('Mijn reiskosten notificaties', 'My travel cost notifications'),
    },
    trips: {
      headerTitle: t('Mijn reishistorie (Veluno Flex)', 'My travel history (Veluno Flex)'),
    },
  },
  openMijnVelunoPrompt: {
    message: t(
      'Wil je de pagina van MijnVeluno webshop in je browser openen?',
      'Do you want to open the MyVeluno webshop in your browser?',
    ),
    title: t('Open MijnVeluno webshop', 'Open MyVeluno webshop'),
  },
  register: {
    registerButtonText: t('Registreren', 'Register'),
    title: t('Account aanmaken', 'Create account'),
    navbar: {
      title: t('Account aanmaken', 'Create account'),
    },
    registerCompleteText: {
      part1: t(
        `Nog één stap en je kunt eenvoudig je gegevens regelen, sneller opnieuw tickets kopen in de Veluno-app en je aanmelden voor de nieuwsbrief.

We hebben een e-mail gestuurd naar het adres hieronder. Daarmee activeer je je account.`,
        `You are still 1 step removed from easily managing your data, making repeat purchases in the Veluno app and subscribe to the e-mail newsletter.

An email was sent to the email address below to activate your account.`,
      ),
      part2: t(
        'Volg de stappen in de e-mail om je registratie af te ronden.',
        'Follow the instructions in the mail to complete your registration.',
      ),
      title: t('Bedankt voor je registratie', 'Thank you for registering'),
    },
  },
};
