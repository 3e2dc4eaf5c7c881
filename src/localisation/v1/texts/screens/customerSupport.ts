import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const customerSupport = {
  about: {
    content: t(
      'Deze app is van Veluno.\nOstra bouwde hem, Varendal ontwierp hem.',
      "This is Veluno's app.\nOstra built it, Varendal designed it.",
    ),
    copyright: t('© {year} Veluno', '© {year} Veluno'),
    ostra: t('Ontwikkeld door Ostra', 'Developed by Ostra'),
    ostraContent: t(
      'Ostra bouwt apps voor mensen die onderweg zijn.\nSnel, helder en voor iedereen te gebruiken.',
      'Ostra builds apps for people on the move.\nFast, clear and easy for everyone to use.',
    ),
    varendal: t('Ontworpen door Varendal', 'Designed by Varendal'),
    varendalContent: t(
      'Varendal ontwerpt apps die je meteen begrijpt, ook als je haast hebt.',
      'Varendal designs apps that make sense at once, even when you are in a hurry.',
    ),
    version: {
      app: t('Versie', 'Version'),
    },
  },
  feedback: {
    deviceData: t('Gegevens van je telefoon', 'Information about your phone'),
    mail: {
      body: t(
        `Vertel ons wat je van de app vindt.

Deze gegevens helpen ons om je vraag te beantwoorden:`,
        `Tell us what you think of the app.

This information helps us to answer your question:`,
      ),
      errorMessage: t(
        'Helaas kunnen we je mail-app niet openen.',
        'Unfortunately we are unable to open your email app.',
      ),
      menuTitle: t('Geef ons feedback via e-mail', 'Give us feedback by e-mail'),
      pleaseMailTo: t('Mail naar:', 'Please mail to:'),
      subject: t('Feedback over de Veluno-app', 'Feedback about the Veluno app'),
      to: t(outside.feedbackEmail, outside.feedbackEmail),
    },
    stores: {
      appStore: t('Geef ons feedback in de App Store', 'Give us feedback in the App Store'),
      playStore: t('Geef ons feedback in de Play Store', 'Give us feedback in the Play Store'),
    },
    whatsApp: {
      error: t(
        'Helaas kunnen we WhatsApp niet openen. Neem op een andere manier contact op met de klantenservice om ons je feedback over de app te geven.',
        'Unfortunately we are unable to open your WhatsApp application. Please contact customer support via one of the other channels to send us your feedback regarding the app.',
      ),
      explanationBody: t(
        `Heb je een vraag of feedback over deze app? Stuur ons een berichtje via WhatsApp.

Gaat het over je reis of je tickets? Neem dan contact op met de klantenservice.`,
        `Do you have a question or feedback regarding this app? Please send us a message via WhatsApp.

Is it about your journey or your tickets? Then please contact customer service.`,
      ),
      explanationBodyShort: t(
        'Heb je een vraag of feedback over deze app? Stuur ons een berichtje via WhatsApp.',
        'Do you have a question or feedback regarding this app? Please send us a message via WhatsApp.',
      ),
      explanationButton: t('Open WhatsApp', 'Open WhatsApp'),
      explanationTitle: t('WhatsApp Feedback', 'WhatsApp Feedback'),
      menuTitle: t('Geef ons feedback via WhatsApp', 'Give us feedback via WhatsApp'),
      message: t('Hallo! Ik heb feedback over de app:', 'Hello! I have some feedback about the app:'),
    },
  },
  openFAQButton: t('Meer veelgestelde vragen', 'More frequently asked questions'),
  sections: {
    about: t('Over de app', 'About this app'),
    contactVeluno: t('Contact met Veluno', 'Contact Veluno'),
    contactVelunoSubtitle: t(
      'Hieronder de opties om contact op te nemen met onze Klantenservice. We helpen je graag!',
      'Below are the options for contacting our Customer Service. We are happy to help you!',
    ),
    faq: t('Veelgestelde vragen', 'Frequently asked questions'),
    feedback: t('Feedback app', 'Feedback app'),
    legal: t('Juridisch', 'Legal'),
    selfService: t('Zelf regelen', 'Self-service'),
  },
  title: t('Klantenservice', 'Customer service'),
  website: {
    VELUNO: t(outside.website.nl, outside.website.en),
  },
};
