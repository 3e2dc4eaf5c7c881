import { keptId } from '../device/keptId.web';
import { serverOrigin } from '../server-origin/serverOrigin';
import type * as Phone from './getPushMessaging';
import type { PushMessage, PushMessaging } from './PushMessaging';

/** For a browser the development gateway is the push server. */
export const getPushMessaging: typeof Phone.getPushMessaging = () => gatewayMessaging;

const gatewayMessaging: PushMessaging = {
  getToken: async () => token(),
  subscribeToTopic: (topic) => changeSubscription('subscribe', topic),
  unsubscribeFromTopic: (topic) => changeSubscription('unsubscribe', topic),
  onMessage: listenWhileVisible,
  // A browser shows no message by itself: each one comes through `onMessage`.
  async onMessagePress() {},
};

function token(): string {
  return keptId('pushToken');
}

async function changeSubscription(change: 'subscribe' | 'unsubscribe', topic: string): Promise<void> {
  const body = JSON.stringify({ token: token(), topic });
  const response = await fetch(`${serverOrigin()}/web/push/${change}`, { method: 'POST', body });
  if (!response.ok) throw new Error(`The push server answered ${response.status}`);
}

/** All tabs share a few connections to one server. The gateway keeps a message until a page listens again. */
function listenWhileVisible(listener: (message: PushMessage) => void): void {
  let messages: EventSource | undefined;

  function followVisibility() {
    messages?.close();
    if (document.visibilityState === 'hidden') return;
    messages = new EventSource(`${serverOrigin()}/web/push/messages?token=${token()}`);
    messages.onmessage = ({ data }) => listener(JSON.parse(data));
  }

  document.addEventListener('visibilitychange', followVisibility);
  followVisibility();
}
