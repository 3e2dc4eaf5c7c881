import { reloadAppAsync } from 'expo';

/** Starts the app anew, as from its icon. What isn't in storage by now is lost. */
export async function restartApp(): Promise<void> {
  await reloadAppAsync();
}
