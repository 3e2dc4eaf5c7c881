import type * as Phone from './position';

export const getCurrentPosition: typeof Phone.getCurrentPosition = (listener, options) => {
  if (!navigator.geolocation) return listener.onError(noFacility);
  navigator.geolocation.getCurrentPosition(...toBrowserListener(listener), toBrowserOptions(options));
};

export const watchPosition: typeof Phone.watchPosition = (listener, options) => {
  // The first position comes from the single request, which also tells that there is no facility.
  if (!navigator.geolocation) return 0;
  return navigator.geolocation.watchPosition(...toBrowserListener(listener), toBrowserOptions(options));
};

export const clearWatch: typeof Phone.clearWatch = (id) => navigator.geolocation?.clearWatch(id);

const noFacility: Phone.PositionError = {
  kind: 'unavailable',
  code: 'POSITION_UNAVAILABLE',
  message: 'This browser has no geolocation',
};

const errors: Record<number, Pick<Phone.PositionError, 'kind' | 'code'>> = {
  1: { kind: 'denied', code: 'PERMISSION_DENIED' },
  2: { kind: 'unavailable', code: 'POSITION_UNAVAILABLE' },
  3: { kind: 'other', code: 'TIMEOUT' },
};

function toBrowserListener({ onPosition, onError }: Phone.PositionListener): [PositionCallback, PositionErrorCallback] {
  return [
    ({ coords: { latitude, longitude, accuracy }, timestamp }) =>
      onPosition({ latitude, longitude, accuracy, timestamp }),
    ({ code, message }) => onError({ kind: 'other', code: String(code), ...errors[code], message }),
  ];
}

function toBrowserOptions({ interval }: Phone.WatchOptions): PositionOptions {
  return { enableHighAccuracy: true, maximumAge: interval };
}
