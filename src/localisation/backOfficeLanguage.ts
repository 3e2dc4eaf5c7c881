import { i18n } from './v1/i18n';

/** The code of the current language as some back offices want it. */
export function getBackOfficeLanguage(): 'NL' | 'EN' {
  return i18n.getLanguage() === 'en' ? 'EN' : 'NL';
}
