import { Log } from '@/app/log/Log';
import { toError } from '@/app/log/toError';

/** An entry that can't be mapped is logged, and hides only itself. */
export function mapReadable<Dto, Result>(name: string, dtos: readonly Dto[], map: (dto: Dto) => Result): Result[] {
  return dtos.flatMap((dto) => {
    try {
      return [map(dto)];
    } catch (error) {
      Log.error(error, `Could not convert ${name} to domain: {ErrorMessage}`, toError(error).message);
      return [];
    }
  });
}
