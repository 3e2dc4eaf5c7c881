import { Log } from '@/app/log/Log';
import { type DownloadedFile, type DownloadSettings, download } from '@/platform/files/download';
import { buildQueryString, type Query } from './buildQueryString';
import type { TokenGenerator } from './JWTGenerator';
import { RequestError } from './RequestError';

export type Headers = Record<string, string>;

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

  async get(path: string, query?: Query, headers?: Headers): Promise<Response> {
    const url = this.urlOf(path, query);
    const response = await fetch(url, {
      headers: { 'Content-Type': 'application/json', ...this.authorization(), ...headers },
    });
    Log.debug(`GET [${url}] - ${response.status}`);
    return response;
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

  async getJson<T>(path: string, query?: Query, headers?: Headers): Promise<T> {
    return ApiGateway.getResponseJsonOrThrow<T>(await this.get(path, query, headers));
  }

  postJson<T>(path: string, query: Query | undefined, body?: unknown, headers?: Headers): Promise<T> {
    return this.requestJson<T>(path, query, body, headers, 'POST');
  }

  putJson<T>(path: string, query: Query | undefined, body?: unknown, headers?: Headers): Promise<T> {
    return this.requestJson<T>(path, query, body, headers, 'PUT');
  }

  delete<T>(path: string, query?: Query, headers?: Headers): Promise<T> {
    return this.requestJson<T>(path, query, null, headers, 'DELETE');
  }

  async requestJson<T>(path: string, query?: Query, body?: unknown, headers?: Headers, method = 'GET'): Promise<T> {
    const url = this.urlOf(path, query);
    const response = await fetch(url, {
      method,
      headers: { 'Content-Type': 'text/plain', Accept: 'application/json', ...this.authorization(), ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    Log.debug(`${method} [${url}] ${response.status}`);
    return ApiGateway.getResponseJsonOrThrow<T>(response);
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
