import { configuration } from '@/app/configuration/configuration';
import { JWTGenerator } from '@/app/gateway/JWTGenerator';
import { SharedServiceLogger } from '@/app/log/SharedServiceLogger';
import { toMillis } from '@/app/time/toMillis';
import { configureVelunoSharedServices } from '@/app/travel-information/travelInformationClient';

export function configureTravelInformation(): void {
  configureVelunoSharedServices({
    baseURL: configuration.API_BASE_URL,
    headers: { Authorization: `Bearer ${new JWTGenerator().generate()}` },
    timeoutMillis: toMillis({ seconds: 15 }),
    isSafeParseAsyncDisabled: true,
    logger: SharedServiceLogger,
  });
}
