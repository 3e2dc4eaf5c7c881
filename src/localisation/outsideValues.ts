import { configuration, usesDevelopmentGateway } from '@/app/configuration/configuration';
import { serverOrigin } from '@/platform/server-origin/serverOrigin';
import { barcodeReaderPicture } from './barcodeReaderPicture';

const site = configuration.VELUNO_WEB_SITE_URL;

/** The address of another firm's page. The development gateway has a stand-in for each. */
function elsewhere(address: string): string {
  return usesDevelopmentGateway ? `${serverOrigin()}/web/elsewhere/${address}` : `https://${address}`;
}

/**
 * What texts say about the world outside the app: settings of the operator's deployment.
 * These belong to nobody: the domains and the phone numbers are reserved for examples.
 */
export const outside = {
  website: { nl: `${site}/nl`, en: `${site}/en` },
  faq: { nl: `${site}/nl/veelgestelde-vragen`, en: `${site}/en/frequently-asked-questions` },
  timetable: { nl: `${site}/nl/dienstregeling`, en: `${site}/en/timetable` },
  bankCardTravel: { nl: `${site}/nl/reizen-met-bankpas`, en: `${site}/en/travel-with-bank-card` },
  bankCardNews: `${site}/nl/nieuwsbrief/bankpas`,
  accessibleTravel: { nl: `${site}/nl/toegankelijk-reizen`, en: `${site}/en/accessible-travel` },
  subscriptionAdvice: { nl: `${site}/nl/abonnement-kiezen`, en: `${site}/en/choose-a-subscription` },
  addBalance: { nl: `${site}/nl/webshop/saldo`, en: `${site}/en/webshop/balance` },
  productTerms: { nl: `${site}/documenten/productvoorwaarden.pdf`, en: `${site}/documents/product-terms.pdf` },
  transportTerms: { nl: `${site}/documenten/vervoervoorwaarden.pdf`, en: `${site}/documents/transport-terms.pdf` },
  privacyStatement: `${site}/documenten/privacyverklaring.pdf`,
  privacyPage: { nl: `${site}/nl/privacy`, en: `${site}/en/privacy` },
  customerServicePhone: '+44-20-7946-0200',
  customerServicePhoneLink: 'tel:+442079460200',
  customerServiceChat: `${site}/whatsapp`,
  customerServiceHours: {
    nl: 'maandag tot en met vrijdag van 8.00 tot 20.00 uur, zaterdag en zondag van 9.00 tot 18.00 uur',
    en: 'Monday to Friday from 8:00 to 20:00, Saturday and Sunday from 9:00 to 18:00',
  },
  feedbackEmail: 'app@veluno.example',
  forgottenCheckOut: { name: 'ritherstel.example', url: elsewhere('www.ritherstel.example') },
  bankCardDebt: {
    nl: elsewhere('www.ovpay.example/nl/betaling-mislukt'),
    en: elsewhere('www.ovpay.example/en/payment-failed'),
  },
  missedCheckOutRefund: {
    nl: elsewhere('www.ovpay.example/nl/geld-terug'),
    en: elsewhere('www.ovpay.example/en/refund'),
  },
  reseller: {
    name: 'Dagjestad',
    phone: '+44 20 7946 0210',
    phoneLink: 'tel:+442079460210',
    whatsApp: '+44 20 7946 0211',
    email: 'help@dagjestad.example',
    chat: elsewhere('www.dagjestad.example/whatsapp'),
    website: elsewhere('www.dagjestad.example'),
    terms: elsewhere('www.dagjestad.example/voorwaarden.pdf'),
    address: 'Dagjestad B.V., Voorbeeldkade 1, 0000 AA Lindervoort',
    registration: 'KvK 00000000, btw NL000000000B00',
  },
  cityMuseumPrivacy: elsewhere('www.stadsmuseum.example/privacy'),
  flowerPark: elsewhere('www.bloemenpark.example'),
  makers: {
    ostra: { domain: 'ostra.example', url: elsewhere('www.ostra.example') },
    varendal: { domain: 'varendal.example', url: elsewhere('www.varendal.example') },
  },
  barcodeReaderPicture,
  eventGroundsPicture: '//images.veluno.example/drukte-evenemententerrein.png',
} as const;
