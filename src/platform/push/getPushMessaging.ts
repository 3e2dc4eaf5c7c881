import { TurboModuleRegistry } from 'react-native';
import type { PushMessaging } from './PushMessaging';

let pushMessaging: PushMessaging | undefined;

/** Nothing in a build without Firebase's files. */
export function getPushMessaging(): PushMessaging | undefined {
  if (TurboModuleRegistry.get('NativeRNFBTurboApp')) pushMessaging ??= openFirebase();
  return pushMessaging;
}

function openFirebase(): PushMessaging {
  // Loading the library fails where its native side isn't linked.
  const firebase: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  const messaging = firebase.getMessaging();
  firebase.setBackgroundMessageHandler(messaging, async () => console.debug('A push message came in the background'));

  return {
    getToken: () => firebase.getToken(messaging),
    subscribeToTopic: (topic) => firebase.subscribeToTopic(messaging, topic),
    unsubscribeFromTopic: (topic) => firebase.unsubscribeFromTopic(messaging, topic),
    onMessage: (listener) => firebase.onMessage(messaging, listener),
    async onMessagePress(listener) {
      firebase.onNotificationOpenedApp(messaging, listener);
      const initial = await firebase.getInitialNotification(messaging);
      if (initial) listener(initial);
    },
  };
}
