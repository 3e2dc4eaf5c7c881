import { createTextCatalog } from '@/localisation/textCatalog';
import { translations } from './textTable';

export const i18n = createTextCatalog(translations.translations);
