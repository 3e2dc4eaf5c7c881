/** Replaces each JSON record or list that stands within the text by what `replace` makes of its value. */
export function replaceJson(text: string, replace: (value: unknown) => unknown): string {
  const start = text.search(/\{\s*"|\[\s*["{]/);
  const end = start < 0 ? undefined : endOfJson(text, start);
  if (!end) return text;
  return text.slice(0, start) + replaceOne(text.slice(start, end), replace) + replaceJson(text.slice(end), replace);
}

function endOfJson(text: string, start: number): number | undefined {
  let depth = 0;
  for (const { 0: part, index } of text.slice(start).matchAll(/"[^"\\]*(?:\\.[^"\\]*)*"|[{}[\]]/g)) {
    if (part === '{' || part === '[') depth++;
    if ((part === '}' || part === ']') && --depth === 0) return start + index + 1;
  }
  return undefined;
}

function replaceOne(json: string, replace: (value: unknown) => unknown): string {
  try {
    const value: unknown = JSON.parse(json);
    const replaced = replace(value);
    return replaced === value ? json : JSON.stringify(replaced);
  } catch {
    return json;
  }
}
