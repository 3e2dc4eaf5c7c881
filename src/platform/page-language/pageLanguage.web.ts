import type * as Phone from './pageLanguage';

export const setPageLanguage: typeof Phone.setPageLanguage = (language) => {
  document.documentElement.lang = language;
};

/** The page itself names it. */
export const spokenLanguage: typeof Phone.spokenLanguage = () => ({});
