/** Bounds that are given the wrong way round are swapped. */
export function clamp(value: number, low = 0, high = 1): number {
  return Math.max(Math.min(low, high), Math.min(Math.max(low, high), value));
}

/** Goes the shorter way round a circle; the result may lie outside 0 … modulus. */
export function interpolateWithModulo(a: number, b: number, modulus: number, t: number): number {
  const [from, to] = [wrap(a, modulus), wrap(b, modulus)];
  if (from === to) return from;
  const half = modulus / 2;
  const aroundZero = (value: number) => (value > half ? value - modulus : value);
  const start = aroundZero(from);
  const difference = aroundZero(to) - start;
  const shortest = Math.abs(difference) < half ? difference : difference - Math.sign(difference) * modulus;
  return start + clamp(t) * shortest;
}

function wrap(value: number, modulus: number): number {
  return ((value % modulus) + modulus) % modulus;
}
