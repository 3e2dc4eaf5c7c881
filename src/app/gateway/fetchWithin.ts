/**
 * Gives the request up, and its connection with it, unless `read` is done with the answer in time. By themselves
 * Android and browsers wait for ever.
 */
export async function fetchWithin<Result>(
  millis: number,
  url: string,
  request: RequestInit,
  read: (response: Response) => Result | Promise<Result>,
): Promise<Result> {
  const end = new AbortController();
  const timer = setTimeout(() => end.abort(), millis);
  request.signal?.addEventListener('abort', () => end.abort());
  try {
    return await read(await fetch(url, { ...request, signal: end.signal }));
  } catch (error) {
    const isLate = end.signal.aborted && !request.signal?.aborted;
    throw isLate ? new TypeError(`Network request failed: no answer in ${millis} ms`) : error;
  } finally {
    clearTimeout(timer);
  }
}
