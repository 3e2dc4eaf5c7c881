import type * as Phone from './interfaceLanguage';

export const interfaceLanguage: typeof Phone.interfaceLanguage = () => navigator.languages[0] ?? navigator.language;
