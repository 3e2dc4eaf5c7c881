export function delay(millis: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, millis));
}

/** Fails after the given time: race it against work that may be slow. */
export function timeout(millis: number, error = new Error('timeout')): Promise<never> {
  return new Promise((_, reject) => setTimeout(() => reject(error), millis));
}
