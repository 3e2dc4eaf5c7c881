import type * as Phone from './splashScreen';

/** The page itself holds the splash screen, so that it shows before any code has loaded. */
export const hideSplashScreen: typeof Phone.hideSplashScreen = (fadeMillis) => {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.style.transition = `opacity ${fadeMillis}ms`;
  splash.style.opacity = '0';
  setTimeout(() => splash.remove(), fadeMillis);
};
