import { Service } from '@/app/registry/Injector';
import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import { removeCachedFiles } from '@/platform/files/removeCachedFiles';
import { onePageAtATime } from '@/platform/open-pages/onePageAtATime';
import { MijnVelunoAPI } from '../client/MijnVelunoAPI';
import { MijnVelunoError } from '../client/MijnVelunoError';
import { invoiceFilePrefix } from '../records/invoice';
import { type MijnVelunoUser, mapUserDTOToDomain } from '../records/user';
import { MijnVelunoStoreWrapper } from './MijnVelunoStoreWrapper';

type ApiCall<Result> = (token: string | undefined) => Promise<Result>;

/** The life of the tokens: got at login, renewed when the back office refuses them, cleared at the end. */
@Service(MijnVelunoAPI, MijnVelunoStoreWrapper)
export class MijnVelunoSession {
  /** A refresh token serves once, so calls that are refused together share one refresh. */
  private refreshing?: Promise<void>;
  /** Tells an answer that comes after its session has ended from those of the present one. */
  private endedSessions = 0;

  constructor(
    private readonly api: MijnVelunoAPI,
    private readonly store: MijnVelunoStoreWrapper,
  ) {}

  isLoggedIn(): boolean {
    return Boolean(this.store.getToken() && this.store.getRefreshToken());
  }

  /** Begins only once the customer is known too, so that no half of a login outlasts the app. */
  async start(email: string, password: string): Promise<MijnVelunoUser> {
    const { AccessToken, RefreshToken, WebViewToken } = await this.api.login(email, password);
    const { Person } = await this.api.getLoginInformation(AccessToken);
    const user = mapUserDTOToDomain(Person);
    this.store.setTokens(AccessToken, RefreshToken, WebViewToken);
    return user;
  }

  /** Leaves nothing of the customer on the device. */
  async end(): Promise<void> {
    this.endedSessions++;
    this.refreshing = undefined;
    this.store.clearTokens();
    this.store.clearUserFirstName();
    this.store.clearTravelCostTopic();
    await Promise.all([this.store.flush(), removeCachedFiles(invoiceFilePrefix)]);
  }

  /** Runs the call with the access token, and once more with a new one when that is refused. */
  async makeApiCall<Result>(call: ApiCall<Result>): Promise<Result> {
    const session = this.endedSessions;
    const token = this.store.getToken();
    try {
      return await this.inSession(call(token));
    } catch (error) {
      if (error !== MijnVelunoError.notAuthorized || session !== this.endedSessions) throw error;
      const isRenewedMeanwhile = token !== this.store.getToken();
      if (!isRenewedMeanwhile) await this.inSession(this.renewTokens());
      return this.inSession(call(this.store.getToken()));
    }
  }

  private renewTokens(): Promise<void> {
    if (this.refreshing) return this.refreshing;
    // While this page waits for its turn, it may take in the newer token of the one before it.
    const refreshToken = this.store.getRefreshToken();
    const refreshing = onePageAtATime('MijnVeluno tokens', () => this.refresh(refreshToken)).finally(() => {
      if (this.refreshing === refreshing) this.refreshing = undefined;
    });
    this.refreshing = refreshing;
    return refreshing;
  }

  /** Only a refusal ends the session: without an answer the customer can try again. */
  private async refresh(refreshToken: string | undefined): Promise<void> {
    const session = this.endedSessions;
    if (await this.isRenewedElsewhere(refreshToken)) return;
    try {
      const { AccessToken, RefreshToken, WebViewToken } = await this.inSession(this.api.refreshToken(refreshToken));
      this.store.setTokens(AccessToken, RefreshToken, WebViewToken);
    } catch (error) {
      const isRefused = error instanceof MijnVelunoError && error !== MijnVelunoError.noAnswer;
      if (!isRefused || session !== this.endedSessions) throw error;
      if (await this.isRenewedElsewhere(refreshToken)) return;
      notifyCrashReporter(new Error(`Unable to refresh MijnVeluno token: ${error.message}`));
      await this.end();
      throw error;
    }
    // Before another page has its turn.
    await this.store.flush();
  }

  /** Whether another page of the app has stored newer tokens, or has logged out. */
  private async isRenewedElsewhere(refreshToken: string | undefined): Promise<boolean> {
    await this.store.catchUp();
    return refreshToken !== this.store.getRefreshToken();
  }

  /** Refuses the answer when the session has ended while it was on its way. */
  private async inSession<Result>(request: Promise<Result>): Promise<Result> {
    const session = this.endedSessions;
    const result = await request;
    if (session !== this.endedSessions) throw MijnVelunoError.notAuthorized;
    return result;
  }
}
