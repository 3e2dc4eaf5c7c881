import type * as Phone from './watchConnection';

export const watchConnection: typeof Phone.watchConnection = (tell) => {
  const tellNow = () => tell(navigator.onLine);
  tellNow();
  window.addEventListener('online', tellNow);
  window.addEventListener('offline', tellNow);
  return () => {
    window.removeEventListener('online', tellNow);
    window.removeEventListener('offline', tellNow);
  };
};
