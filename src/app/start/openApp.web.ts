import type * as Phone from './openApp';
import { prepareFirstView } from './prepareFirstView';

/**
 * The views come in files of their own, which the browser reads while this one runs and the state is restored.
 * So nothing that the entry imports may import a view: `npm run bench start` shows what that costs.
 */
export const openApp: typeof Phone.openApp = () => {
  const prepared = prepareFirstView();
  // The page names those files after this one, and has run them all by then.
  document.addEventListener('DOMContentLoaded', async () => {
    const { registerApp } = await import('./registerApp');
    registerApp(() => prepared);
  });
};
