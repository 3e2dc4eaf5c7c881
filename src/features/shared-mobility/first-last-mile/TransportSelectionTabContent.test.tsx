import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { defaultLocationLatLong as centre } from '@/app/location/geoLocation';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../gateway/testGateway';
import { TransportSelectionTabContent } from './TransportSelectionTabContent';

let gateway: TestGateway;

beforeAll(async () => {
  gateway = await startTestGateway();
});
afterAll(() => gateway.close());

test.each([
  { why: 'no position', coordinate: undefined, isConnected: true, warning: /location is not known/ },
  { why: 'no connection', coordinate: centre, isConnected: false, warning: /network error/ },
  { why: 'none near', coordinate: { latitude: 51, longitude: 4 }, isConnected: true, warning: undefined },
])('no shared vehicle can be chosen with $why', async ({ coordinate, isConnected, warning }) => {
  const onPress = jest.fn();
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
  await waitFor(() => expect(screen.getAllByText('No rental locations available')).toHaveLength(3));

  if (warning) expect(screen.getByTestId('warning-card')).toHaveTextContent(warning);
  else expect(screen.queryByTestId('warning-card')).toBeNull();
  fireEvent.press(screen.getByTestId('button-PublicMoped'));
  expect(onPress).not.toHaveBeenCalled();
  screen.unmount();
  queryClient.clear();
});
