/** Markup that is safe to put into a page. */
export class Html {
  constructor(readonly text: string) {}
}

type Part = Html | string | number | false | undefined | readonly Part[];

/** Markup in which every value is escaped, unless it is markup itself. False and absent values are left out. */
export function html(markup: TemplateStringsArray, ...values: Part[]): Html {
  return new Html(markup.reduce((text, next, position) => text + write(values[position - 1]) + next));
}

function write(value: Part): string {
  if (value instanceof Html) return value.text;
  if (Array.isArray(value)) return value.map(write).join('');
  if (value === false || value === undefined) return '';
  return String(value).replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}
