export function isNumber(value: unknown): value is number {
  return typeof value === 'number' && !Number.isNaN(value);
}

/** Rounds an exact half away from zero. */
export function round(value: number, decimals = 0): number {
  return Number(value.toFixed(decimals));
}

/** Whether the numbers agree up to so many decimals; what comes after those is cut off, not rounded. */
export function floatEquals(a: number, b: number, decimals: number): boolean {
  const factor = 10 ** decimals;
  return Math.trunc(a * factor) === Math.trunc(b * factor);
}

export function metersToRoundedCm(meters: number, decimals = 1): number {
  return round(meters * 100, decimals);
}

export function parseFloatIfString(value: unknown): number | undefined {
  return typeof value === 'string' ? Number.parseFloat(value) : undefined;
}

export function degToRad(degrees: number): number {
  return (degrees * Math.PI) / 180;
}
