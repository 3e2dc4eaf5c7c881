import { replaceJson } from './replaceJson';
import { mask, maskTicketId, secretName, textRules, ticketIdName, ticketMembers } from './secretRules';
import { isError } from './toError';

/**
 * The value with everything masked that a log or a crash report may not show; the value itself where there is nothing
 * to mask. `name` is what the value goes by. The result can always be written as JSON.
 */
export function maskSecrets(text: string): string;
export function maskSecrets(value: unknown, name?: string): unknown;
export function maskSecrets(value: unknown, name = ''): unknown {
  return maskWithin(value, name, []);
}

function maskWithin(value: unknown, name: string, parents: object[]): unknown {
  if (value === null || value === undefined || typeof value === 'boolean') return value;
  if (secretName.test(name)) return mask;
  if (typeof value !== 'object') {
    const masked = ticketIdName.test(name) ? maskTicketId(String(value)) : maskText(String(value));
    return typeof value === 'number' && masked === String(value) ? value : masked;
  }
  if (parents.includes(value)) return '[circular]';

  const within = [...parents, value];
  if (isError(value)) return maskError(value, within);
  if (Array.isArray(value)) {
    const masked = value.map((item) => maskWithin(item, name, within));
    return keepUnlessChanged(value, masked);
  }
  if (Object.getPrototypeOf(value) !== Object.prototype) return maskInstance(value, name, within);
  return keepUnlessChanged(value, maskMembers(value, name, within));
}

function maskText(text: string): string {
  const withoutMembers = replaceJson(text, (value) => maskSecrets(value));
  return textRules.reduce((masked, [, pattern, replace]) => masked.replace(pattern, replace), withoutMembers);
}

function maskMembers(record: object, name: string, parents: object[]): Record<string, unknown> {
  const isTicket = /(ticket|purchase)s?$/i.test(name) || ticketMembers.some((member) => member in record);
  const nameOf = (key: string) => (isTicket && key === 'id' ? 'ticketId' : key);
  return Object.fromEntries(Object.entries(record).map(([key, item]) => [key, maskWithin(item, nameOf(key), parents)]));
}

/** An instance of a class is written as JSON, so that is what has to be harmless. */
function maskInstance(value: object, name: string, parents: object[]): unknown {
  let written: unknown;
  try {
    written = JSON.parse(JSON.stringify(value));
  } catch {
    return '[not writable]';
  }
  const isRecord = typeof written === 'object' && written !== null && !Array.isArray(written);
  const masked = isRecord
    ? keepUnlessChanged(written as object, maskMembers(written as object, name, parents))
    : maskWithin(written, name, parents);
  return masked === written ? value : masked;
}

/** A plain `Error` of the same name: a copy of a `DOMException` would throw when it is read. */
function maskError(error: Error, parents: object[]): Error {
  const masked = Object.assign(new Error(), maskMembers(error, '', parents));
  for (const key of ['name', 'message', 'stack', 'cause'] as const) {
    if (key === 'cause' && !(key in error)) continue;
    const value = maskWithin(error[key], key, parents);
    Object.defineProperty(masked, key, { value, configurable: true, writable: true });
  }
  return masked;
}

function keepUnlessChanged(original: object, masked: object): object {
  const unchanged = Object.entries(masked).every(
    ([key, value]) => value === (original as Record<string, unknown>)[key],
  );
  return unchanged ? original : masked;
}
