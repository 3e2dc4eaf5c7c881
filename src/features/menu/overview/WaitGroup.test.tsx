/*
 * Tests which form of the magazine offer the menu has for each language and answer to the flag:
 * the big offer in Dutch, a plain row in English, and nothing when the flag is off or the request
 * fails.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import type { Failure } from '../../../../gateway/orderedFailures';
import { startTestGateway } from '../../../../gateway/testGateway';
import { WaitGroup } from './WaitGroup';

test.each<['nl' | 'en', Failure | undefined, string[]]>([
  ['nl', undefined, ['big-wait-cta']],
  ['en', undefined, ['menu-button-wait']],
  ['nl', { status: 200, body: { active: false } }, []],
  ['nl', { status: 503 }, []],
])('in %s, with the answer %j for the flag, the menu has %j', async (language, answer, shown) => {
  const gateway = await startTestGateway();
  // Without an order the gateway gives its usual answer, which the first two rows rely on to have
  // the flag on.
  if (answer) gateway.order('/gitlab-api-app', answer);
  const { queryClient } = await drawView(<WaitGroup />, await startTestApp({ gateway, language }));
  // The menu is also empty before the answer arrives, so the rows that expect nothing would pass
  // too early without the check that the query has settled.
  await waitFor(() => {
    expect(queryClient.getQueryState(['GetWaitWebviewToggle'])?.status).toMatch(/success|error/);
    expect(screen.queryAllByTestId(/^(big-wait-cta|menu-button-wait)$/).map(({ props }) => props.testID)).toEqual(
      shown,
    );
  });
  await gateway.close();
});
