import { t } from '@/localisation/textPair';

export const emvOnboarding = {
  button: {
    comeBackLater: t('Ik kom later terug', 'I’ll come back later'),
    enterCode: t('Naar code invullen', 'Enter code'),
    findJourney: t('Vind mijn reis', 'Find my journey'),
    findPayment: t('Ik kan mijn betaling niet vinden', 'I can’t find my payment'),
    helpMe: t('Help me', 'Help me'),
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
      link: t('Link', 'Link'),
      text: t('Text', 'Text'),
      title: t('Title', 'Title'),
    },
    explanation: t('Explanation', 'Explanation'),
    findCode: t('Find code', 'Find code'),
    termsAndConditions: {
      content: t('Content', 'Content'),
      link: t('Link', 'Link'),
      text: t('Text', 'Text'),
    },
    textfield: {
      amount: {
        title: t('Betaald bedrag', 'Payment amount'),
      },
      code: {
        placeholder: t('Placeholder', 'Placeholder'),
        title: t('Referentiecode', 'Reference code'),
        tooltip: t('Tooltip', 'Tooltip'),
      },
      currency: {
        placeholder: t('520', '520'),
      },
      warning: t('Warning', 'Warning'),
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
    findCode: t('Find code', 'Find code'),
    findPayment: t('Find payment', 'Find payment'),
    notTraveled: t('Not traveled', 'Not traveled'),
    start: t('Start', 'Start'),
    traveled: t('Traveled', 'Traveled'),
    traveledPreviously: t('Traveled previously', 'Traveled previously'),
    traveledToday: t('Traveled today', 'Traveled today'),
  },
  reminderAlertBody: t('Reminder alert body', 'Reminder alert body'),
  reminderAlertTitle: t('Notificatie toegevoegd', 'Notification scheduled'),
  reminderNotificationBody: t('Reminder notification body', 'Reminder notification body'),
  reminderNotificationTitle: t('Reminder notification title', 'Reminder notification title'),
  saveBearer: {
    dropdown: {
      type: {
        placeholder: t('Placeholder', 'Placeholder'),
        title: t('Type betaalpas', 'Type of card'),
      },
    },
    explanation: t('Explanation', 'Explanation'),
    form: {
      customisation: {
        info: t('Info', 'Info'),
        title: t('Title', 'Title'),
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
        placeholder: t('Placeholder', 'Placeholder'),
        title: t('Naam', 'Name'),
      },
    },
    title: t('Personaliseer je betaalpas', 'Customise your card'),
  },
  success: {
    cardManagement: {
      header: t('Header', 'Header'),
      inAppLocation: t('In app location', 'In app location'),
      text: t('Text', 'Text'),
    },
    inAppLocation: t('In app location', 'In app location'),
    lumora: t(
      'Er ging iets mis tijdens het opslaan van je betaalpas. Probeer het later opnieuw, of neem contact op met de klantenservice.',
      'Something went wrong while saving your payment card. Please try again later, or contact customer support.',
    ),
    title: {
      existing: t('Deze {bearerType} is al gekoppeld.', 'This {bearerType} has already been saved.'),
      new: t('Gelukt, je {bearerType} is opgeslagen!', 'Your {bearerType} has been saved!'),
    },
    travelHistory: {
      header: t('Header', 'Header'),
      inAppLocation: t('In app location', 'In app location'),
      text: t('Text', 'Text'),
    },
  },
};
