/*
 * Tests the account service against a gateway that records requests and can be ordered to give
 * certain answers. Each test starts with a fresh test account and closes its gateway afterwards.
 * The outcome is read from the results of calls, from the strings left in the account's state and
 * from a second app started on the same storage. Races are played out in a fixed order by holding
 * an answer back.
 */
import { deleteAsync, readDirectoryAsync } from 'expo-file-system/legacy';
import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import { sampleLogin, startTestAccount, type TestAccount } from '@/testing/startTestAccount';
import { startTestApp } from '@/testing/startTestApp';
import { MijnVelunoAPI } from './client/MijnVelunoAPI';
import { MijnVelunoError } from './client/MijnVelunoError';

jest.mock('@/platform/crash-reporter/crashReporter');

let account: TestAccount;
beforeEach(async () => {
  jest.clearAllMocks();
  account = await startTestAccount();
});
afterEach(() => account.gateway.close());

/**
 * The default is evaluated at each call, so it reads the current test's account. Passing another
 * app reads that one's store instead.
 */
const heldValues = ({ store } = account.app) =>
  Object.values(store.getState().mijnVeluno).filter((value) => typeof value === 'string');

/** Lets the back office answer the next such call, and keeps that answer from the app until it is released. */
function holdAnswer(call: 'getLoginInformation' | 'refreshToken') {
  const api = account.app.injector.resolve(MijnVelunoAPI);
  // Taken before the spy replaces the method, and bound so that it keeps its own object.
  const ask = api[call].bind(api);
  return new Promise<() => void>((handOverRelease) => {
    jest.spyOn(api, call).mockImplementationOnce(async (token) => {
      const answer = ask(token);
      // Waits for the outcome without throwing. A refusal must reach the app only through the
      // return below, after the release.
      await answer.catch(() => {});
      await new Promise<void>((release) => handOverRelease(release));
      return answer as never;
    });
  });
}

test('calls that are refused together share one refresh, also one whose refusal comes late', async () => {
  const { service, gateway, moveOn } = account;
  moveOn({ hours: 1 });
  const held = holdAnswer('getLoginInformation');
  // Goes out with the old token, and its refusal is held back until the other calls have
  // refreshed.
  const late = service.getPersonalInformation();
  const release = await held;

  await Promise.all([service.getOVChipCards(), service.getNotifications(), service.getMyProducts()]);
  release();

  expect(await late).toMatchObject({ firstName: 'Noor' });
  // Four calls were refused, yet there is one refresh: the late one has to go on with the tokens
  // that the others obtained.
  expect(gateway.asked('/mijn-veluno/refreshtoken')).toHaveLength(1);
  expect(heldValues(await startTestApp({ keepsStorage: true }))).toEqual(heldValues());
});

test('a call is repeated once, and a refused refresh ends the session with one report', async () => {
  const { service, gateway, moveOn } = account;
  gateway.order('/mijn-veluno/cards', { status: 403 });
  await expect(service.getOVChipCards()).rejects.toBe(MijnVelunoError.notAuthorized);
  // The call and its single repeat. A refusal that persists fails the call but does not end the
  // session.
  expect(gateway.asked('/mijn-veluno/cards')).toHaveLength(2);
  expect(service.isLoggedIn()).toBe(true);

  // After this long the refresh itself is refused, which does end the session. Both calls fail on
  // it, but the crash reporter hears of it once.
  moveOn({ days: 100 });
  const outcomes = await Promise.allSettled([service.getInvoices(), service.getNotifications()]);
  expect(outcomes).toEqual(Array(2).fill({ status: 'rejected', reason: MijnVelunoError.notAuthorized }));
  expect(heldValues()).toEqual([]);
  expect(jest.mocked(notifyCrashReporter).mock.calls).toEqual([
    [new Error('Unable to refresh MijnVeluno token: notAuthorized')],
  ]);
});

// A lost connection, a server error and a 200 without content are no refusal, so none of them may
// end the session; the call fails with noAnswer instead.
test.each([['broken connection'], [{ status: 503 }], [{ status: 200, body: {} }]] as const)(
  'a refresh that ends in %j leaves the customer logged in',
  async (failure) => {
    const { service, gateway, moveOn } = account;
    moveOn({ hours: 1 });
    gateway.order('/mijn-veluno/refreshtoken', failure);
    await expect(service.getOVChipCards()).rejects.toBe(MijnVelunoError.noAnswer);
    expect(service.isLoggedIn()).toBe(true);

    // The old tokens were kept, so the same session works again without a new login.
    gateway.mend();
    expect(await service.getOVChipCards()).not.toHaveLength(0);
  },
);

test('a logout is in storage when it ends, and takes the invoice files with it', async () => {
  // One invoice and one other document, to show that only the first is deleted.
  jest.mocked(readDirectoryAsync).mockResolvedValueOnce(['invoice_mijnveluno_1.pdf', 'floor-plan.pdf']);
  await account.service.logout();

  expect(heldValues(await startTestApp({ keepsStorage: true }))).toEqual([]);
  expect(jest.mocked(deleteAsync).mock.calls).toEqual([[expect.stringContaining('invoice_'), expect.anything()]]);
});

// The number is the hours that pass before the call. At 0 the token is still accepted and the
// answer with the personal data is held; at 1 it is refused, and the held answer is that of the
// refresh.
test.each([
  ['getLoginInformation', 0],
  ['refreshToken', 1],
] as const)('an answer to %s that comes after the session has ended brings nothing back', async (call, hours) => {
  account.moveOn({ hours });
  const held = holdAnswer(call);
  const late = account.service.getPersonalInformation();
  const release = await held;
  // Falls between the answer and its release, so a good answer arrives for a session that no
  // longer exists.
  await account.service.clearTokens();
  release();

  await expect(late).rejects.toBe(MijnVelunoError.notAuthorized);
  expect(heldValues()).toEqual([]);
});

test('the topic is the same in whatever capitals the address is typed, and half a login leaves nothing', async () => {
  const { app, service, gateway } = account;
  const { travelCostTopic } = app.store.getState().mijnVeluno;
  await service.login(sampleLogin.email.toUpperCase(), sampleLogin.password);
  expect(app.store.getState().mijnVeluno.travelCostTopic).toBe(travelCostTopic);

  // The customer is still logged in when this empty answer comes, so the earlier session's values
  // must be gone as well.
  gateway.order('/mijn-veluno/login', { status: 200, body: {} });
  await expect(service.login(sampleLogin.email, sampleLogin.password)).rejects.toThrow();
  expect(heldValues()).toEqual([]);
});

test('saving keeps a country abroad, and changes the greeting only when it succeeds', async () => {
  const { app, service } = account;
  await service.updatePersonalInformation({ firstName: 'Nora', countryCode: 'BE' });
  const user = await service.getPersonalInformation();
  // Sends the whole loaded record back with one change, which must not reset the country.
  await service.updatePersonalInformation({ ...user, phoneNumber: '1' });
  await expect(service.updatePersonalInformation({ firstName: '<b>' })).rejects.toBe(
    MijnVelunoError.failedSavingAccount,
  );

  expect(app.store.getState().mijnVeluno.userFirstName).toBe('Nora');
  expect(await service.getPersonalInformation()).toMatchObject({ countryCode: 'BE', phoneNumber: '1' });
});

test('opt-ins are those asked for and offered, in the back office’s order', async () => {
  // OPTNONE is not offered and drops out. OPTMAR is asked for first but comes second.
  const { OptIns } = await account.service.getOptIns(['OPTMAR', 'OPTVELUNO', 'OPTNONE']);
  expect(OptIns).toMatchObject([
    { OptInId: 'OPTVELUNO', Selected: true },
    { OptInId: 'OPTMAR', Selected: false },
  ]);
});
