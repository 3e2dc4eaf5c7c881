import type * as Phone from './restartApp';

export const restartApp: typeof Phone.restartApp = async () => window.location.reload();
