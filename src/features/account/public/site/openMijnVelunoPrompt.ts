/*
 * Asks the customer for consent and then opens a page of the account site in the browser. The
 * caller names the generation of texts, which decides both the wording and the language of the
 * site's page. No token is sent along.
 */
import { configuration } from '@/app/configuration/configuration';
import { i18n as i18nV1 } from '@/localisation/v1/i18n';
import { i18n as i18nV2 } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { showAlert } from '@/platform/alert/showAlert';
import type { MijnVelunoPage } from './accountSite';

/**
 * Functions, so that texts and language are read when the prompt opens and not when the module
 * loads.
 */
const promptTexts = {
  v1: () => ({
    ...i18nV1.components.openMijnVelunoPrompt,
    cancel: i18nV1.generic.cancelBtn,
    ok: i18nV1.generic.okBtn,
    language: i18nV1.getLanguage(),
  }),
  v2: () => ({
    ...i18nV2.mijnVeluno.openMijnVelunoPrompt,
    cancel: i18nV2.general.cancel,
    ok: i18nV2.general.ok,
    language: i18nV2.getLanguage(),
  }),
};

/** Asks before it opens a page of the account site in the browser, in the text generation of the asking screen. */
export function openMijnVelunoPrompt(page: MijnVelunoPage, generation: keyof typeof promptTexts): void {
  const { title, message, cancel, ok, language } = promptTexts[generation]();
  // Any language but "en" leads to the Dutch pages.
  const address = `${configuration.MIJN_VELUNO_URL}${language === 'en' ? 'en_gb' : 'nl_nl'}${page}`;
  showAlert(title, message, [
    { text: cancel, style: 'cancel' },
    { text: ok, onPress: () => openAddress(address) },
  ]);
}
