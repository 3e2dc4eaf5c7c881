import type * as Phone from './permission';

/** Some browsers permit the position for this visit only and go on calling the permission undecided. */
let answerOfThisVisit: Phone.PermissionAnswer | undefined;

/** A browser asks when a page first wants the position. */
export const askLocationPermission: typeof Phone.askLocationPermission = async () => {
  const answer = await new Promise<Phone.PermissionAnswer>((resolve) => {
    if (!navigator.geolocation) return resolve('denied');
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? 'denied' : 'granted'),
      // The time runs from the answer on: only that is wanted, and a position may take long indoors.
      { maximumAge: Number.POSITIVE_INFINITY, timeout: 500 },
    );
  });
  answerOfThisVisit = answer;
  return answer;
};

export const isLocationPermitted: typeof Phone.isLocationPermitted = async () => {
  const permission = await navigator.permissions?.query({ name: 'geolocation' });
  if (permission && permission.state !== 'prompt') return permission.state === 'granted';
  return answerOfThisVisit === 'granted';
};
