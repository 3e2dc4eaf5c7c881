/*
 * Tests how the search hook deals with failing stops, against a test gateway shared by the cases.
 * It covers an error without lines, an empty outcome, and an error that matching lines make up
 * for.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { surroundingsOf } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../gateway/testGateway';
import { useTransportTypesWithLinesAndStopsByQueryQuery } from './searchQuery';

let gateway: TestGateway;
beforeAll(async () => {
  gateway = await startTestGateway();
});
afterAll(() => gateway.close());

test.each([
  ['Zoutwaag', 'Unknown', { isError: true }],
  ['Zoutwaag', 'NoStopsFound', { data: { transportTypesWithLines: {}, stops: [] } }],
  ['tram 5', 'Unknown', { data: { transportTypesWithLines: { Tram: [{ linePublicName: '5' }] }, stops: [] } }],
])('a search for "%s" whose stops fail as %s', async (text, errorType, expected) => {
  // Only the stops are made to fail; the lines come from the gateway's usual answer.
  gateway.order('/travel-information/getStopsByQuery', { status: 400, body: { errorType } });
  const app = await startTestApp({ gateway });
  const { result } = renderHook(() => useTransportTypesWithLinesAndStopsByQueryQuery(text), {
    wrapper: surroundingsOf(app),
  });
  await waitFor(() => expect(result.current).toMatchObject(expected));
  // Empties the cache, where the lines would otherwise stay for hours.
  app.queryClient.clear();
});
