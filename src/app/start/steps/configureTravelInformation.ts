import { configuration } from '@/app/configuration/configuration';
import { toMillis } from '@/app/formatting/toMillis';
import { JWTGenerator } from '@/app/gateway/JWTGenerator';
import { SharedServiceLogger } from '@/app/log/SharedServiceLogger';
import { configureVelunoSharedServices } from '@/app/travel-information/sharedServices';

export function configureTravelInformation(): void {
  configureVelunoSharedServices({
    baseURL: configuration.API_BASE_URL,
    headers: { Authorization: `Bearer ${new JWTGenerator().generate()}` },
    timeoutMillis: toMillis({ seconds: 15 }),
    isSafeParseAsyncDisabled: true,
    logger: SharedServiceLogger,
  });
}
