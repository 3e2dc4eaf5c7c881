/*
 * Draws the sheet with the web view inside it against a test account, and checks which token goes
 * along, how the header behaves and when the sheet closes. Events fired on the web view element
 * stand for what the site does. Alerts and the cancel callback are mocks shared by all tests, so
 * their calls are wiped before each one. The account, with its gateway, is started anew every time
 * and closed afterwards.
 */
import 'react-native-gesture-handler/jestSetup';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert/showAlert';
import { drawView } from '@/testing/drawView';
import { startTestAccount, type TestAccount } from '@/testing/startTestAccount';
import type { TokenUsage } from './MijnVelunoWebView';
import { MijnVelunoWebViewModal } from './MijnVelunoWebViewModal';

jest.mock('@/platform/alert/showAlert');
jest.mock('@/platform/crash-reporter/crashReporter');

const cancel = jest.fn();
let account: TestAccount;

beforeEach(async () => {
  jest.clearAllMocks();
  account = await startTestAccount();
});
afterEach(() => account.gateway.close());

/**
 * Without an argument the usage is undefined, so the view falls back on "required".
 */
const open = (tokenUsage?: TokenUsage) =>
  drawView(<MijnVelunoWebViewModal visible velunoUrl="flex" tokenUsage={tokenUsage} cancel={cancel} />, account.app);
const findPage = () => screen.findByTestId('webview');

test.each([
  ['none', true, false],
  ['optional', true, true],
  ['optional', false, false],
  ['required', true, true],
] as const)('with usage "%s" and logged in %s, the current token is sent: %s', async (usage, isLoggedIn, isSent) => {
  // Log out before the view is drawn, because the tokens are verified as soon as it mounts.
  if (!isLoggedIn) await account.service.logout();
  account.moveOn({ hours: 2 });
  await open(usage);

  const { source } = (await findPage()).props;
  // Read only after the page has appeared, so that it is the token in the store after any renewal
  // during verification.
  const Authorization = `bearer ${account.app.store.getState().mijnVeluno.webViewToken}`;
  expect(source).toEqual({
    uri: expect.stringMatching(/mijn-veluno\/flex$/),
    headers: isSent ? { Authorization } : undefined,
  });
});

test('a page that needs the token never opens for who is logged out', async () => {
  await account.service.logout();
  await open();

  // Exactly one call: the failed admission must not close the sheet twice.
  await waitFor(() => expect(cancel).toHaveBeenCalledTimes(1));
  expect(showAlert).toHaveBeenCalledWith('Logged out', expect.any(String));
  // The alert alone isn't enough; the page itself must never have been drawn.
  expect(screen.queryByTestId('webview')).toBeNull();
});

test('the header follows the page, and leads back through the pages before it closes', async () => {
  await open('none');
  const page = await findPage();
  const goBack = () => fireEvent.press(screen.getByTestId('modal-go-back-button'));

  fireEvent(page, 'navigationStateChange', { title: 'Flex', canGoBack: false });
  // The second title is an address, in capitals to show that case doesn't matter. The header keeps
  // "Flex", though canGoBack is taken over from the same event.
  fireEvent(page, 'navigationStateChange', { title: 'HTTPS://veluno.example/next', canGoBack: true });
  expect(screen.getByTestId('modal-title')).toHaveTextContent('Flex');
  goBack();
  expect(cancel).not.toHaveBeenCalled();

  // Reports that the first page is reached again. With canGoBack false, the same button now closes
  // the sheet.
  fireEvent(page, 'navigationStateChange', { title: 'Flex', canGoBack: false });
  goBack();
  expect(cancel).toHaveBeenCalled();
});

test.each([
  [404, 0],
  [500, 1],
])('status %i gives %i alerts and closings', async (statusCode, count) => {
  // With "none" no tokens are verified, so an alert or closing can only come from the status.
  await open('none');
  fireEvent(await findPage(), 'httpError', { nativeEvent: { statusCode } });
  expect([jest.mocked(showAlert).mock.calls.length, cancel.mock.calls.length]).toEqual([count, count]);
});
