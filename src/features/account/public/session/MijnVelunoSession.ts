import { Service } from '@/app/registry/Injector';
import { toPlainError } from '@/app/store/toPlainError';
import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import { removeCachedFiles } from '@/platform/files/removeCachedFiles';
import { MijnVelunoAPI } from '../client/MijnVelunoAPI';
import { MijnVelunoError } from '../client/MijnVelunoError';
import { invoiceFilePrefix } from '../records/invoice';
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

  async start(email: string, password: string): Promise<void> {
    const { AccessToken, RefreshToken, WebViewToken } = await this.api.login(email, password);
    this.store.setTokens(AccessToken, RefreshToken, WebViewToken);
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
      return isRenewedMeanwhile ? this.inSession(call(this.store.getToken())) : this.refreshTokenAndRetryCall(call);
    }
  }

  private async refreshTokenAndRetryCall<Result>(call: ApiCall<Result>): Promise<Result> {
    this.refreshing ??= this.refreshToken(this.store.getRefreshToken());
    await this.refreshing;
    return this.inSession(call(this.store.getToken()));
  }

  private async refreshToken(refreshToken: string | undefined): Promise<void> {
    const session = this.endedSessions;
    try {
      const { AccessToken, RefreshToken, WebViewToken } = await this.inSession(this.api.refreshToken(refreshToken));
      this.store.setTokens(AccessToken, RefreshToken, WebViewToken);
      this.refreshing = undefined;
    } catch (error) {
      if (session !== this.endedSessions) throw error;
      notifyCrashReporter(new Error(`Unable to refresh MijnVeluno token: ${toPlainError(error).message}`));
      await this.end();
      throw error;
    }
    await this.store.flush();
  }

  /** Refuses the answer when the session has ended while it was on its way. */
  private async inSession<Result>(request: Promise<Result>): Promise<Result> {
    const session = this.endedSessions;
    const result = await request;
    if (session !== this.endedSessions) throw MijnVelunoError.notAuthorized;
    return result;
  }
}
