/** The path in the browser's address bar; phones have none. */
export function pagePath(): string | undefined {
  return undefined;
}
