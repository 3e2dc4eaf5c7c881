/*
 * Guards against dead links: it gathers the web addresses from the app's outside values and asks a
 * test gateway for the path of each, leaving out host and query.
 */
import { outside } from '@/localisation/outsideValues';
import { startTestGateway } from '../testGateway';

test('every web address in the texts leads to a page or a document of the gateway', async () => {
  const addresses = JSON.stringify(outside).match(/https?:[^"]+/g)!;
  // Without this, a pattern that finds nothing would pass.
  expect(addresses.length).toBeGreaterThan(30);

  const gateway = await startTestGateway();
  try {
    for (const address of addresses) {
      const { pathname } = new URL(address);
      const response = await fetch(`${gateway.url}${pathname}`);
      expect([address, response.status, response.headers.get('content-type')]).toEqual([
        address,
        200,
        expect.stringContaining(pathname.endsWith('.pdf') ? 'pdf' : 'html'),
      ]);
    }
  } finally {
    await gateway.close();
  }
});
