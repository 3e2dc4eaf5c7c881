import { Logger } from './Logger';

/** The app's one log. Start-up gives it its sinks. */
export const Log = new Logger();

export function consoleWarn(text: string): void {
  console.warn(text);
}

export function consoleError(text: string): void {
  console.error(text);
}
