import type * as Phone from './permission';

/** A browser shows notifications as banners within the page, which takes no permission. */
export const getNotificationPermission: typeof Phone.getNotificationPermission = async () => 'granted';

export const askNotificationPermission: typeof Phone.askNotificationPermission = getNotificationPermission;
