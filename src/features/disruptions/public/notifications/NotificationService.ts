import { Log } from '@/app/log/Log';
import { Service } from '@/app/registry/Injector';
import type { AppStore } from '@/app/store/initializeStore';
import { withTimeout } from '@/app/time/waiting';
import { i18n } from '@/localisation/v1/i18n';
import { getPushMessaging } from '@/platform/push/getPushMessaging';
import type { PushMessaging } from '@/platform/push/PushMessaging';
import { NotificationAPI } from './NotificationAPI';
import { getDesiredTopics, isRestored, selectTopicState, type TopicState } from './topics';

/** A request that never ends would hold up every later run. */
const longestWaitMillis = 15_000;

/** Keeps the device's push topics equal to what the route alerts and the account ask for. */
@Service(NotificationAPI, getPushMessaging)
export class NotificationService {
  private state?: TopicState;
  private lastRun: Promise<unknown> = Promise.resolve();
  private waitingRun?: Promise<void>;

  constructor(
    private readonly api: NotificationAPI,
    private readonly messaging: PushMessaging | undefined,
  ) {}

  bindToStore(store: AppStore): void {
    store.onUpdate(selectTopicState, (state) => {
      this.state = state;
      this.synchronizeSubscriptions().catch((error) => Log.debug('Could not synchronize the topics: {Error}', error));
    });
  }

  /** One run at a time, so that a slow one can't undo a later one. All who ask meanwhile share the next. */
  synchronizeSubscriptions(): Promise<void> {
    this.waitingRun ??= this.lastRun.then(() => {
      this.waitingRun = undefined;
      return this.run();
    });
    this.lastRun = this.waitingRun.catch(() => {});
    return this.waitingRun;
  }

  getHydratedState(): TopicState | undefined {
    if (!this.state) Log.verbose('State not set');
    return this.state && isRestored(this.state) ? this.state : undefined;
  }

  async subscriptions(): Promise<string[]> {
    return this.messaging ? this.api.getSubscriptions(await this.messaging.getToken()) : [];
  }

  async subscribeToTopic(topic: string): Promise<void> {
    try {
      await this.messaging?.subscribeToTopic(topic);
    } catch (error) {
      Log.error(error, 'Could not subscribe');
    }
  }

  async unsubscribeFromTopic(topic: string): Promise<void> {
    try {
      await this.messaging?.unsubscribeFromTopic(topic);
    } catch (error) {
      Log.error(error, 'Could not unsubscribe');
    }
  }

  private async run(): Promise<void> {
    const state = this.getHydratedState();
    if (!state || !this.messaging) return;

    const desired = getDesiredTopics(state, i18n.getLanguage());
    const current = await withTimeout(this.subscriptions(), longestWaitMillis);
    Log.verbose('desired subscriptions', desired);
    Log.verbose('current subscriptions', current);

    const subscribeTo = desired.filter((topic) => !current.includes(topic));
    const unsubscribeFrom = current.filter((topic) => !desired.includes(topic));
    Log.verbose('subscribeTo', subscribeTo);
    Log.verbose('unsubscribeFrom', unsubscribeFrom);

    await Promise.all([
      ...subscribeTo.map((topic) => this.subscribeToTopic(topic)),
      ...unsubscribeFrom.map((topic) => this.unsubscribeFromTopic(topic)),
    ]);
  }
}
