import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { OfficeContext } from './office';
import { startTestGateway } from './testGateway';

class Guestbook {
  readonly record: { names: string[] };

  constructor({ memory }: OfficeContext) {
    this.record = memory.keep('guestbook', { names: [] });
  }
}

test('what the gateway has answered for is still known after a restart', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'gateway-'));
  const memoryFile = join(folder, 'memory.json');
  const first = await startTestGateway({ memoryFile });
  first.resolve(Guestbook).record.names.push('Noor');
  await fetch(`${first.url}/api/log`);
  await first.close();

  const second = await startTestGateway({ memoryFile });
  expect(second.resolve(Guestbook).record.names).toEqual(['Noor']);
  await second.close();
  rmSync(folder, { recursive: true });
});
