import { act, cleanup, screen, waitFor } from '@testing-library/react-native';
import { settingsStore } from '@/app/settings/settingsStore';
import { drawView } from '@/testing/drawView';
import { startTestApp, type TestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../gateway/testGateway';
import { DashboardNotification } from './DashboardNotification';
import { ServiceNotificationsService } from './ServiceNotificationsService';

jest.mock('@/platform/device/device', () => ({
  ...jest.requireActual('@/platform/device/device'),
  appVersion: () => '4.9.3',
}));

let gateway: TestGateway;
let app: TestApp;

beforeAll(async () => {
  gateway = await startTestGateway();
});
afterEach(() => {
  gateway.mend();
  cleanup();
  app.queryClient.clear();
});
afterAll(() => gateway.close());

function publish(contentType: string, entries: object[]) {
  const items = entries.map((fields, id) => ({ sys: { id }, fields }));
  gateway.order(`/cms/${contentType}`, { status: 200, body: { items, total: items.length } });
}

test.each([
  [['4.2.0', 'latest', undefined, '4.10.0', '4.10.0'], 'entry 3'],
  [['4.9.3', '4.2.0'], undefined],
  [['5.0.0-rc.1'], undefined],
  [[], undefined],
])('of update notices for %j, version 4.9.3 gets %s', async (versions, title) => {
  publish(
    'system-update-notification',
    versions.map((maximumVersionNumber, index) => ({ title: `entry ${index}`, maximumVersionNumber })),
  );
  app = await startTestApp({ gateway });
  expect((await app.injector.resolve(ServiceNotificationsService).getSystemUpdateNotification())?.title).toBe(title);
});

test.each([
  [false, 'neither', 'service'],
  [false, 'service', 'update'],
  [false, 'update', 'service'],
  [true, 'update', 'update'],
  [true, 'service', 'service'],
])(
  'with developer mode %s and the %s notice for developers, the bar is the %s one',
  async (isDeveloper, hidden, shown) => {
    const notice = (title: string) => ({ title, content: 'Text', developerModeOnly: title === hidden || undefined });
    publish('notification', [notice('service')]);
    publish('system-update-notification', [{ ...notice('update'), maximumVersionNumber: '5.0.0' }]);
    app = await startTestApp({ gateway });
    if (isDeveloper) app.store.dispatch(app.injector.resolve(settingsStore).actions.toggleDeveloperMode());

    await app.persistor.flush('settings');
    await drawView(<DashboardNotification isTouched />, app);
    await waitFor(() =>
      expect(
        app.queryClient.getQueryCache().findAll({ predicate: ({ state }) => state.status === 'success' }),
      ).toHaveLength(2),
    );
    await act(async () => {});
    expect(screen.queryByRole('button')).toBeNull();

    screen.rerender(<DashboardNotification isTouched={false} />);
    await screen.findByTestId(`notification-${shown}`);
  },
);

test('a notice stays when it cannot be read again', async () => {
  publish('notification', [{ title: 'storm', content: 'Text' }]);
  app = await startTestApp({ gateway });
  await drawView(<DashboardNotification isTouched={false} />, app);
  await screen.findByTestId('notification-storm');

  gateway.order('/cms/notification', { status: 400 });
  await act(() => app.queryClient.refetchQueries());
  screen.unmount();
  await drawView(<DashboardNotification isTouched={false} />, app);
  expect(screen.getByTestId('notification-storm')).toBeVisible();
});
