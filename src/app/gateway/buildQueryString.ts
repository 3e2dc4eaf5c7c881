type QueryValue = string | number | boolean | null | undefined;

export type Query = Record<string, QueryValue | readonly QueryValue[]>;

export function buildQueryString(query: Query = {}): string {
  const written = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== false && !(Array.isArray(value) && value.length === 0))
    .map(([name, value]) => writeParameter(encodeURIComponent(name), value));
  return written.length > 0 ? `?${written.join('&')}` : '';
}

function writeParameter(name: string, value: Query[string]): string {
  if (value === true) return name;
  const values = Array.isArray(value) ? value : [value];
  return values.map((item) => `${name}=${encodeURIComponent(String(item))}`).join('&');
}
