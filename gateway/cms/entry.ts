import type { Language } from '../../src/localisation/textPair';

export type Locale = Language | '*';

/** A field's value in each language that it has one in. */
export type LocalisedValue = Partial<Record<Language, unknown>>;

export interface Entry {
  /** The content type, ".", and the name under which the entry stands in its file. */
  id: string;
  contentType: string;
  updatedAt: string;
  fields: Record<string, LocalisedValue>;
}

/** What a content file writes as `{ entry: contact.chat }` or `{ picture: tram.svg }`. */
export interface Link {
  sys: { type: 'Link'; linkType: 'Entry' | 'Asset'; id: string };
}

export function isLink(value: unknown): value is Link {
  return (value as Link | null)?.sys?.type === 'Link';
}

/** What has no translation yet shows in Dutch. */
export function valueIn(locale: Locale, value: LocalisedValue | undefined): unknown {
  return locale === '*' ? value : (value?.[locale] ?? value?.nl);
}
