import { interfaceLanguage } from '@/platform/interface-language/interfaceLanguage';
import { chooseLanguage, languageOf } from './language';
import type { Language } from './textPair';
import type { TextTree } from './textTree';

export type LanguageTexts<Texts = TextTree> = Readonly<Record<Language, Texts>>;

/** The dotted path of a single text, such as "menu.settings.title". */
type TextPath<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string ? Key : `${Key}.${TextPath<Texts[Key]>}`;
}[keyof Texts & string];

/** Has the texts of the selected language as its own members: `i18n.menu.title`. */
type TextCatalog<Texts> = Texts & {
  setContent(content: LanguageTexts): void;
  setLanguage(language: Language): void;
  getLanguage(): Language;
  getInterfaceLanguage(): string;
  getAvailableLanguages(): Language[];
  getString(path: TextPath<Texts>, language: Language): string;
  /** Puts the values in the places of "{0}", "{1}" and so on. */
  formatString(template: string, ...values: (string | number)[]): string;
};

export function createTextCatalog<Texts extends TextTree>(builtIn: LanguageTexts<Texts>): TextCatalog<Texts> {
  let content: LanguageTexts = builtIn;
  const languages = () => Object.keys(content) as Language[];
  let selected = chooseLanguage(languageOf(interfaceLanguage()), languages());

  const catalog = {
    setContent: (newContent: LanguageTexts) => {
      content = newContent;
    },
    setLanguage: (language: Language) => {
      selected = language;
    },
    getLanguage: () => selected,
    getInterfaceLanguage: interfaceLanguage,
    getAvailableLanguages: languages,
    getString: (path: string, language: Language) => textAt(path, content[language]),
    formatString: (template: string, ...values: (string | number)[]) =>
      template.replace(/\{(\d+)\}/g, (placeholder, position) => String(values[position] ?? placeholder)),
  };
  for (const section of Object.keys(builtIn.nl)) {
    Object.defineProperty(catalog, section, { enumerable: true, get: () => content[selected][section] });
  }
  return catalog as unknown as TextCatalog<Texts>;
}

function textAt(path: string, texts: TextTree): string {
  return path.split('.').reduce<string | TextTree>((tree, key) => (tree as TextTree)[key]!, texts) as string;
}
