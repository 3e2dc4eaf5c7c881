import { textsIn } from '@/localisation/textPair';
import { components } from './texts/components';
import { errors } from './texts/errors';
import { duration, generic, navigator } from './texts/generic';
import { onboarding } from './texts/onboarding';
import { screens } from './texts/screens';
import { algemene, customer, hoe, privacy } from './texts/terms';
import {
  disruptionCategories,
  domain,
  linePublicTransport,
  locationTypes,
  mobilityAid,
  transportModes,
  transportModesPlural,
} from './texts/travel';
import { widgets } from './texts/widgets';

const sections = {
  algemene: () => algemene,
  components: () => components,
  customer: () => customer,
  disruptionCategories: () => disruptionCategories,
  domain: () => domain,
  duration: () => duration,
  errors: () => errors,
  generic: () => generic,
  hoe: () => hoe,
  linePublicTransport: () => linePublicTransport,
  locationTypes: () => locationTypes,
  mobilityAid: () => mobilityAid,
  navigator: () => navigator,
  onboarding: () => onboarding,
  privacy: () => privacy,
  screens: () => screens,
  transportModes: () => transportModes,
  transportModesPlural: () => transportModesPlural,
  widgets: () => widgets,
};

/** The texts as they stood in the CMS at this moment; the app asks it for later changes. */
const lastUpdate = 1685009564348;

export const translations = {
  lastUpdate,
  translations: { en: textsIn('en', sections), nl: textsIn('nl', sections) },
};
