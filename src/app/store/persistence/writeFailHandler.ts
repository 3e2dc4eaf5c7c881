import { Log } from '@/app/log/Log';

export function writeFailHandler(error: unknown): void {
  Log.error(error, 'Encountered an error while writing to storage');
}
