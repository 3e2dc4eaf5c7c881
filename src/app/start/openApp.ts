import { prepareFirstView } from './prepareFirstView';
import { registerApp } from './registerApp';

/** A phone may run the app for a push message alone, so nothing is prepared until it asks for the view. */
export function openApp(): void {
  registerApp(prepareFirstView);
}
