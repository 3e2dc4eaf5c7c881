/** Colours come as names, as one number with the alpha first, and as a drawing's brush. */
export function colour(value: unknown): string | undefined {
  if (value === undefined || value === null) return undefined;
  if (typeof value === 'number') {
    const [alpha, red, green, blue] = [24, 16, 8, 0].map((shift) => (value >>> shift) & 255);
    return `rgba(${red},${green},${blue},${alpha! / 255})`;
  }
  if (typeof value !== 'object') return String(value);
  const { brushRef, payload } = value as { brushRef?: string; payload?: unknown };
  if (brushRef) return `url(#${brushRef})`;
  return payload === undefined ? 'currentColor' : colour(payload);
}

export function escapeHtml(text: unknown): string {
  return String(text).replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;');
}
