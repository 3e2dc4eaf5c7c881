import { Log } from '@/app/log/Log';
import { type DownloadedFile, type DownloadSettings, download } from '@/platform/files/download';
import { buildQueryString, type Query } from './buildQueryString';
import { fetchWithin } from './fetchWithin';
import type { TokenGenerator } from './JWTGenerator';
import { RequestError } from './RequestError';

export type Headers = Record<string, string>;

/** A request that gets lost in a tunnel may not hold up a screen, or the next poll, for good. */
const longestWaitMillis = 15_000;

/** The app's one client for the operator's gateway. */
export class ApiGateway {
  private readonly token: string;

  constructor(
    private readonly baseUrl: string,
    tokenGenerator: TokenGenerator,
  ) {
    this.token = tokenGenerator.generate();
  }

  static buildQueryString = buildQueryString;

  get(path: string, query?: Query, headers?: Headers): Promise<Response> {
    return this.getAndRead(path, query, headers, (response) => response);
  }

  async downloadBlob(
    path: string,
    settings: DownloadSettings,
    headers?: Headers,
    query?: Query,
  ): Promise<DownloadedFile> {
    const url = this.urlOf(path, query);
    const file = await download(url, settings, { ...this.authorization(), ...headers });
    await ApiGateway.assertBlobRequestHasSucceeded(file, url);
    return file;
  }

  getJson<T>(path: string, query?: Query, headers?: Headers): Promise<T> {
    return this.getAndRead(path, query, headers, ApiGateway.getResponseJsonOrThrow<T>);
  }

  /** For what is large and the same for everybody: the HTTP cache keeps it, as long as the gateway says so. */
  getPublicJson<T>(path: string): Promise<T> {
    return this.getAndRead(path, undefined, undefined, ApiGateway.getResponseJsonOrThrow<T>, 'default');
  }

  postJson<T>(
    path: string,
    query: Query | undefined,
    body?: unknown,
    headers?: Headers,
    waitMillis?: number,
  ): Promise<T> {
    return this.requestJson<T>(path, query, body, headers, 'POST', waitMillis);
  }

  putJson<T>(path: string, query: Query | undefined, body?: unknown, headers?: Headers): Promise<T> {
    return this.requestJson<T>(path, query, body, headers, 'PUT');
  }

  delete<T>(path: string, query?: Query, headers?: Headers): Promise<T> {
    return this.requestJson<T>(path, query, null, headers, 'DELETE');
  }

  async requestJson<T>(
    path: string,
    query?: Query,
    body?: unknown,
    headers?: Headers,
    method = 'GET',
    waitMillis = longestWaitMillis,
  ): Promise<T> {
    const url = this.urlOf(path, query);
    const request = {
      method,
      headers: { 'Content-Type': 'text/plain', Accept: 'application/json', ...this.authorization(), ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    };
    return fetchWithin(waitMillis, url, request, (response) => {
      Log.debug(`${method} [${url}] ${response.status}`);
      return ApiGateway.getResponseJsonOrThrow<T>(response);
    });
  }

  /** The gateway explains its refusals in the body, so that is read before the status is looked at. */
  static async getResponseJsonOrThrow<T>(response: Response): Promise<T> {
    const body = JSON.parse(await response.text());
    if (response.status >= 400) {
      throw new RequestError([response.url, response.status, response.statusText].join(' - '), response.status, body);
    }
    return body;
  }

  static async assertBlobRequestHasSucceeded(file: DownloadedFile, url: string): Promise<void> {
    if (file.status < 400) return;
    Log.warn(`Download blob failed: ${url} ${file.status}`);
    const body = await readFailure(file);
    throw new RequestError(`${url} - ${file.status}`, file.status, body);
  }

  private async getAndRead<T>(
    path: string,
    query: Query | undefined,
    headers: Headers | undefined,
    read: (response: Response) => T | Promise<T>,
    cache?: RequestCache,
  ): Promise<T> {
    const url = this.urlOf(path, query);
    const request = { cache, headers: { 'Content-Type': 'application/json', ...this.authorization(), ...headers } };
    return fetchWithin(longestWaitMillis, url, request, (response) => {
      Log.debug(`GET [${url}] - ${response.status}`);
      return read(response);
    });
  }

  private urlOf(path: string, query?: Query): string {
    return `${this.baseUrl}${path}${buildQueryString(query)}`;
  }

  private authorization(): Headers {
    return { Authorization: `Bearer ${this.token}` };
  }
}

async function readFailure(file: DownloadedFile): Promise<unknown> {
  try {
    const body = JSON.parse(await file.text());
    Log.warn('Failed response body: {Body}', body);
    return body;
  } catch (error) {
    Log.error(error, 'Cannot parse blob body to json');
    return undefined;
  }
}
