import { AppState } from 'react-native';
import { Log } from '@/app/log/Log';
import { Service } from '@/app/registry/Injector';
import type { AppStore } from '@/app/store/initializeStore';
import { RetryLoop } from '@/app/time/RetryLoop';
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
  private isOutdated = false;
  /** The topics that this run of the app has asked for, as long as they haven't been taken away. */
  private readonly askedFor = new Set<string>();
  /** One run at a time, so that a slow one can't undo a later one. A failed one is tried again by itself. */
  private readonly runs = new RetryLoop({
    isLeft: () => this.isOutdated,
    proceed: () => this.run(),
    onFailure: (error) => Log.debug('Could not synchronize the topics: {Error}', error),
  });

  constructor(
    private readonly api: NotificationAPI,
    private readonly messaging: PushMessaging | undefined,
  ) {}

  bindToStore(store: AppStore): void {
    store.onUpdate(selectTopicState, (state) => {
      this.state = state;
      this.synchronizeSubscriptions().catch(() => {});
    });
    AppState.addEventListener('change', (appState) => {
      if (appState === 'active') this.runs.start();
    });
  }

  /** Resolves once the topics are as they should be, and rejects when an attempt has failed. */
  synchronizeSubscriptions(): Promise<void> {
    this.isOutdated = true;
    return this.runs.finish();
  }

  private async run(): Promise<void> {
    this.isOutdated = false;
    try {
      if (this.messaging && this.state && isRestored(this.state)) {
        await this.adjustTopics(this.messaging, getDesiredTopics(this.state, i18n.getLanguage()));
      }
    } catch (error) {
      this.isOutdated = true;
      throw error;
    }
  }

  private async adjustTopics(messaging: PushMessaging, desired: string[]): Promise<void> {
    const inTime = <Answer>(request: Promise<Answer>) => withTimeout(request, longestWaitMillis);
    const takeAway = async (topic: string) => {
      await inTime(messaging.unsubscribeFromTopic(topic));
      this.askedFor.delete(topic);
    };
    const unwanted = (topics: Iterable<string>) => [...topics].filter((topic) => !desired.includes(topic));

    // First, since the registry may not answer: whoever has logged out must not be written to. What fails is in its list.
    await Promise.allSettled(unwanted(this.askedFor).map(takeAway));
    for (const topic of desired) this.askedFor.add(topic);

    const current = await inTime(messaging.getToken().then((token) => this.api.getSubscriptions(token)));
    const missing = desired.filter((topic) => !current.includes(topic));
    Log.verbose('Topics to subscribe to and to take away', missing, unwanted(current));
    const changes = await Promise.allSettled([
      ...missing.map((topic) => inTime(messaging.subscribeToTopic(topic))),
      ...unwanted(current).map(takeAway),
    ]);
    const failed = changes.find((change) => change.status === 'rejected');
    if (failed) throw failed.reason;
  }
}
