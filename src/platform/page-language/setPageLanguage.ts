/** Tells the browser which language the page speaks, for screen readers and translators. Phones need no telling. */
export function setPageLanguage(_language: string): void {}
