export function delay(millis: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, millis));
}

/** Fails after the given time: race it against work that may be slow. */
export function timeout(millis: number, error = new Error('timeout')): Promise<never> {
  return new Promise((_, reject) => setTimeout(() => reject(error), millis));
}

/** The work's own outcome, or a failure when that takes too long. The work isn't stopped. */
export function withTimeout<Result>(work: Promise<Result>, millis: number, message = 'timeout'): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(message)), millis);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** Acts once the frame that is being drawn is out. Returns a function that cancels it. */
export function afterFrame(act: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(act);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
