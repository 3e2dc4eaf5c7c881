import { readDirectoryAsync } from 'expo-file-system/legacy';
import { DateTime, type DurationLike } from 'luxon';
import { MijnVelunoService } from '@/features/account/public/MijnVelunoService';
import { sampleEmail } from '../../gateway/account/sampleCustomer';
import { startTestGateway } from '../../gateway/testGateway';
import { readGatewaySetting } from '../../scripts/settings';
import { startTestApp } from './startTestApp';

export const sampleLogin = { email: sampleEmail, password: readGatewaySetting('SAMPLE_ACCOUNT_PASSWORD') };

/** An app in which the sample customer is logged in, with a gateway of its own whose clock can be moved on. */
export async function startTestAccount() {
  jest.mocked(readDirectoryAsync).mockResolvedValue([]);
  let now = DateTime.fromISO('2026-03-19T20:15');
  const gateway = await startTestGateway({ clock: { now: () => now } });
  const app = await startTestApp({ gateway });
  const service = app.injector.resolve(MijnVelunoService);
  await service.login(sampleLogin.email, sampleLogin.password);

  function moveOn(duration: DurationLike) {
    now = now.plus(duration);
  }
  return { app, gateway, service, moveOn };
}

export type TestAccount = Awaited<ReturnType<typeof startTestAccount>>;
