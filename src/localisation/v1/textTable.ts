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
  algemene,
  components,
  customer,
  disruptionCategories,
  domain,
  duration,
  errors,
  generic,
  hoe,
  linePublicTransport,
  locationTypes,
  mobilityAid,
  navigator,
  onboarding,
  privacy,
  screens,
  transportModes,
  transportModesPlural,
  widgets,
};

/** The texts as they stood in the CMS at this moment; the app asks it for later changes. */
const lastUpdate = 1685009564348;

export const translations = {
  lastUpdate,
  translations: { en: textsIn('en', sections), nl: textsIn('nl', sections) },
};
