import { t } from '@/localisation/textPair';

export const customerSupport = {
  about: {
    content: t('Content', 'Content'),
    copyright: t('Copyright', 'Copyright'),
    ostra: t('Ostra', 'Ostra'),
    ostraContent: t('Ostra content', 'Ostra content'),
    varendal: t('Varendal', 'Varendal'),
    varendalContent: t('Varendal content', 'Varendal content'),
    version: {
      app: t('App', 'App'),
    },
  },
  feedback: {
    deviceData: t('Device data', 'Device data'),
    mail: {
      body: t('Body', 'Body'),
      errorMessage: t('Error message', 'Error message'),
      menuTitle: t('Menu title', 'Menu title'),
      pleaseMailTo: t('Please mail to', 'Please mail to'),
      subject: t('Subject', 'Subject'),
      to: t('To', 'To'),
    },
    stores: {
      appStore: t('App store', 'App store'),
      playStore: t('Play store', 'Play store'),
    },
    whatsApp: {
      error: t('Error', 'Error'),
      explanationBody: t('Explanation body', 'Explanation body'),
      explanationBodyShort: t('Explanation body short', 'Explanation body short'),
      explanationButton: t('Explanation button', 'Explanation button'),
      explanationTitle: t('Explanation title', 'Explanation title'),
      menuTitle: t('Menu title', 'Menu title'),
      message: t('Message', 'Message'),
    },
  },
  openFAQButton: t('Open f a q button', 'Open f a q button'),
  sections: {
    about: t('About', 'About'),
    contactVeluno: t('Contact veluno', 'Contact veluno'),
    contactVelunoSubtitle: t('Contact veluno subtitle', 'Contact veluno subtitle'),
    faq: t('Faq', 'Faq'),
    feedback: t('Feedback', 'Feedback'),
    legal: t('Legal', 'Legal'),
    selfService: t('Self service', 'Self service'),
  },
  title: t('Title', 'Title'),
  website: {
    VELUNO: t('V e l u n o', 'V e l u n o'),
  },
};
