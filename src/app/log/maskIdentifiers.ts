const mask = '***';

/** Values under these names identify a traveller, a card or a ticket, whatever they look like. */
const secretName = /token|authorization|password|secret|signing.?key|barcode|x_?bots?$|card_?(number|id)$|^pin$/i;

const rules: [pattern: RegExp, replacement: string][] = [
  [/\b(Bearer )[\w.~+/=-]+/gi, `$1${mask}`],
  [/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, mask],
  // The query of an address holds card ids, card numbers and push tokens.
  [/((?:https?:\/\/|\/)[^\s?#"'<>()[\]]*)\?[^\s"'<>()[\]]+/g, `$1?${mask}`],
  [/(\/emv\/(?:debt|travelHistory\/missedCheckInOut)\/)[^\s/?#"'<>()[\]]+/gi, `$1${mask}`],
  [/\b\d{4}([ .-]?)\d{4}\1\d{4}\1\d{4}\b/g, mask],
  // Push tokens and barcode contents: long runs without a blank or a path separator.
  [/[\w+=:-]{64,}/g, mask],
];

export function maskText(text: string): string {
  return rules.reduce((masked, [pattern, replacement]) => masked.replace(pattern, replacement), text);
}

/** The value with everything masked that a log may not show; the value itself where there is nothing to mask. */
export function maskValue(value: unknown, name = ''): unknown {
  return maskWithin(value, name, new Set());
}

function maskWithin(value: unknown, name: string, parents: Set<object>): unknown {
  if (value === null || value === undefined || typeof value === 'boolean') return value;
  if (secretName.test(name)) return mask;
  if (typeof value === 'string') return maskText(value);
  if (typeof value === 'number') return maskText(String(value)) === String(value) ? value : mask;
  if (typeof value !== 'object' || parents.has(value)) return value;

  const within = new Set(parents).add(value);
  if (value instanceof Error) return maskError(value, within);
  if (Array.isArray(value))
    return keepUnlessChanged(
      value,
      value.map((item) => maskWithin(item, name, within)),
    );
  if (Object.getPrototypeOf(value) !== Object.prototype) return maskInstance(value, name, within);
  const masked = Object.fromEntries(Object.entries(value).map(([key, item]) => [key, maskWithin(item, key, within)]));
  return keepUnlessChanged(value, masked);
}

/** An instance of a class is written as JSON, so that is what has to be harmless. */
function maskInstance(value: object, name: string, parents: Set<object>): unknown {
  let written: unknown;
  try {
    written = JSON.parse(JSON.stringify(value));
  } catch {
    return value;
  }
  const masked = maskWithin(written, name, parents);
  return masked === written ? value : masked;
}

function maskError(error: Error, parents: Set<object>): Error {
  const masked = Object.create(Object.getPrototypeOf(error), Object.getOwnPropertyDescriptors(error)) as Error;
  const members = { ...error, message: error.message, stack: error.stack };
  for (const [key, value] of Object.entries(members)) {
    Object.defineProperty(masked, key, { value: maskWithin(value, key, parents), configurable: true, writable: true });
  }
  return masked;
}

function keepUnlessChanged<T extends object>(original: T, masked: T): T {
  const unchanged = Object.entries(masked).every(
    ([key, value]) => value === (original as Record<string, unknown>)[key],
  );
  return unchanged ? original : masked;
}
