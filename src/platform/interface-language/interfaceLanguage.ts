import { getLocales } from 'expo-localization';

/** The language that the phone or browser speaks, as a tag such as "nl-BE". */
export function interfaceLanguage(): string {
  return getLocales()[0].languageTag;
}
