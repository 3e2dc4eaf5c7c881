/*
 * Checks that a shared vehicle cannot be chosen without a position, without a connection or with
 * none near, and that the right reason is shown. The cases share one test gateway, while each
 * draws the list in an app of its own.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { defaultLocationLatLong as centre } from '@/app/location/geoLocation';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../gateway/testGateway';
import { TransportSelectionTabContent } from './TransportSelectionTabContent';

let gateway: TestGateway;
const textOf = ({ props }: { props: { children?: unknown } }) => String(props.children);

beforeAll(async () => {
  gateway = await startTestGateway();
});
afterAll(() => gateway.close());

// With none near, the text is expected three times, once for each shared type. The other two cases
// expect one warning for the whole list.
test.each([
  { why: 'no position', coordinate: undefined, isConnected: true, texts: [/location is not known/] },
  { why: 'no connection', coordinate: centre, isConnected: false, texts: [/network error/] },
  {
    why: 'none near',
    coordinate: { latitude: 51, longitude: 4 },
    isConnected: true,
    texts: Array(3).fill(/^No rental locations available$/),
  },
])('no shared vehicle can be chosen with $why, and only that is said', async ({ coordinate, isConnected, texts }) => {
  const onPress = jest.fn();
  // Leaving out the gateway stands for having no connection.
  const { queryClient } = await drawView(
    <TransportSelectionTabContent
      selectedTransportType="Walk"
      showMaasAvailability
      departureCoordinate={coordinate}
      onPress={onPress}
      testID="tab"
    />,
    await startTestApp({ gateway: isConnected ? gateway : undefined }),
  );
  const said = /location is not known|network error|No rental locations available/;
  // The pattern finds all three messages and the lists must be equal, so a second, wrong reason
  // would fail too.
  await waitFor(() => expect(screen.getAllByText(said).map(textOf)).toEqual(texts.map(expect.stringMatching)));
  fireEvent.press(screen.getByTestId('button-PublicMoped'));
  expect(onPress).not.toHaveBeenCalled();
  // Unmounted first, so that no component still watches the queries when their cache is cleared.
  screen.unmount();
  queryClient.clear();
});
