import type * as Phone from './position';

export const getCurrentPosition: typeof Phone.getCurrentPosition = ({ onPosition, onError }, options) => {
  if (!navigator.geolocation) return onError(noFacility);
  navigator.geolocation.getCurrentPosition(
    (position) => onPosition(toFix(position)),
    (error) => onError(toPositionError(error)),
    toBrowserOptions(options),
  );
};

export const watchPosition: typeof Phone.watchPosition = ({ onPosition, onError }, options) => {
  // That there is no facility is told by the request for a single position.
  if (!navigator.geolocation) return 0;
  return navigator.geolocation.watchPosition(
    (position) => onPosition(toFix(position)),
    // A browser goes on watching while the position is unavailable, and tells the next one that it finds.
    (error) => {
      const { kind, ...facts } = toPositionError(error);
      onError({ kind: kind === 'unavailable' ? 'other' : kind, ...facts });
    },
    toBrowserOptions(options),
  );
};

export const clearWatch: typeof Phone.clearWatch = (id) => navigator.geolocation?.clearWatch(id);

const noFacility: Phone.PositionError = {
  kind: 'unavailable',
  code: 'POSITION_UNAVAILABLE',
  message: 'This browser has no geolocation',
};

function toFix({ coords: { latitude, longitude, accuracy }, timestamp }: GeolocationPosition): Phone.PositionFix {
  return { latitude, longitude, accuracy, timestamp };
}

function toPositionError({ code, message }: GeolocationPositionError): Phone.PositionError {
  if (code === 1) return { kind: 'denied', code: 'PERMISSION_DENIED', message };
  if (code === 2) return { kind: 'unavailable', code: 'POSITION_UNAVAILABLE', message };
  return { kind: 'other', code: 'TIMEOUT', message };
}

function toBrowserOptions({ interval }: Phone.WatchOptions): PositionOptions {
  return { enableHighAccuracy: true, maximumAge: interval };
}
