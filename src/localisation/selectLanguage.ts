import { Settings } from 'luxon';
import { setPageLanguage } from '@/platform/page-language/pageLanguage';
import { chooseLanguage, languageOf } from './language';
import { i18n as olderTexts } from './v1/i18n';
import { i18n } from './v2/i18n';

/** Speaks the language that the traveller chose, or else that of the device, in texts and dates alike. */
export function selectLanguage(override: string | undefined): void {
  const language = chooseLanguage(override || getDeviceLanguage(), i18n.getAvailableLanguages());
  olderTexts.setLanguage(language);
  i18n.setLanguage(language);
  Settings.defaultLocale = language;
  setPageLanguage(language);
}

function getDeviceLanguage(): string {
  return languageOf(olderTexts.getInterfaceLanguage());
}
