import { DateTime } from 'luxon';

const cyan = '\u001b[36m';
const white = '\u001b[37m';
const red = '\u001b[31m';
const green = '\u001b[32m';

interface AnsweredRequest {
  status: number;
  config: { url?: string };
}

interface FailedRequest {
  config?: { url?: string };
  response?: { status?: number };
}

/** What the travel-information client tells the developer's console about its requests. */
export const SharedServiceLogger = {
  enabled: true,
  requests: { enabled: true, queryParameters: false },
  responses: { enabled: true },

  onConfigure(baseUrl: string): void {
    if (this.enabled) write(`${cyan} Shared service configured with baseURL: ${white}${baseUrl}`);
  },

  onParseError(error: unknown): void {
    if (this.enabled) write(` ${red}Response does not match its expected shape ${white}=> ${error}`);
  },

  onRequestFulfilled(request: { url?: string }): void {
    if (this.enabled && this.requests.enabled) write(` ${cyan}${this.shown(request.url)}`);
  },

  onRequestRejected(error: { message?: string }): void {
    if (this.enabled) write(` ${red}Request rejected ${white}=> ${error.message}`);
  },

  onResponseFulfilled(response: AnsweredRequest): void {
    if (this.enabled && this.responses.enabled) this.writeResponse(response.config.url, green, response.status);
  },

  onResponseRejected(error: FailedRequest): void {
    if (this.enabled && this.responses.enabled) this.writeResponse(error.config?.url, red, error.response?.status);
  },

  writeResponse(url: string | undefined, colour: string, status: number | undefined): void {
    write(` ${cyan}${this.shown(url)} ${white}=> Response status ${colour}${status ?? ''}`);
  },

  shown(url = ''): string {
    return this.requests.queryParameters ? url : url.split('?')[0]!;
  },
};

function write(line: string): void {
  // Formats of the language would have to be loaded, which the first view doesn't wait for.
  const now = DateTime.now().toJSDate();
  const time = now.toTimeString().slice(0, 'HH:mm:ss'.length);
  console.log(`[${time}.${String(now.getMilliseconds()).padStart(3, '0')}]${line}`);
}
