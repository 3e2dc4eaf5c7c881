import { textsIn } from '@/localisation/textPair';
import { components } from './texts/components';
import { departures } from './texts/departures';
import { emv } from './texts/emv';
import { branding, errorMessage, general, generalButton, wait } from './texts/general';
import { map, swipePlanner } from './texts/map';
import { menu } from './texts/menu';
import { mijnVeluno } from './texts/mijnVeluno';
import { modal } from './texts/modal';
import { navigation } from './texts/navigation';
import { notifications } from './texts/notifications';
import { onboarding } from './texts/onboarding';
import { planner } from './texts/planner';
import { shop } from './texts/shop';
import { stopwise } from './texts/stopwise';
import { distance, time } from './texts/time';
import { lineTransportType, productFormula, transportType } from './texts/transport';
import { voveVuda } from './texts/voveVuda';

const sections = {
  branding: () => branding,
  components: () => components,
  departures: () => departures,
  distance: () => distance,
  emv: () => emv,
  errorMessage: () => errorMessage,
  general: () => general,
  generalButton: () => generalButton,
  lineTransportType: () => lineTransportType,
  map: () => map,
  menu: () => menu,
  mijnVeluno: () => mijnVeluno,
  modal: () => modal,
  navigation: () => navigation,
  notifications: () => notifications,
  onboarding: () => onboarding,
  planner: () => planner,
  productFormula: () => productFormula,
  shop: () => shop,
  stopwise: () => stopwise,
  swipePlanner: () => swipePlanner,
  time: () => time,
  transportType: () => transportType,
  voveVuda: () => voveVuda,
  wait: () => wait,
};

/** The texts as they stood in the CMS at this moment; the app asks it for later changes. */
const lastUpdate = 1712740779383;

export const nl = { lastUpdate, translations: textsIn('nl', sections) };
export const en = { lastUpdate, translations: textsIn('en', sections) };
