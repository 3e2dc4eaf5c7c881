import { createTextCatalog } from '@/localisation/textCatalog';
import { en, nl } from './textTable';

export const i18n = createTextCatalog({ nl: nl.translations, en: en.translations });
