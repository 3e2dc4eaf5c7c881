import {
  Accuracy,
  getCurrentPositionAsync,
  type LocationObject,
  type LocationOptions,
  type LocationSubscription,
  watchPositionAsync,
} from 'expo-location';

/** Where the device was at a moment. */
export interface PositionFix {
  latitude: number;
  longitude: number;
  /** Metres. */
  accuracy: number;
  /** Milliseconds since the epoch. */
  timestamp: number;
}

export interface PositionError {
  kind: 'denied' | 'unavailable' | 'other';
  /** The platform's own name of the error. */
  code: string;
  message: string;
}

export interface WatchOptions {
  /** Milliseconds between two positions, as wished and at least. */
  interval: number;
  fastestInterval: number;
  /** Metres between two positions. */
  distanceFilter: number;
  /** Asks the person to switch the device's location service on when it is off. */
  showLocationDialog: boolean;
}

export interface PositionListener {
  onPosition(position: PositionFix): void;
  onError(error: PositionError): void;
}

const watches = new Map<number, Promise<LocationSubscription>>();
let lastId = 0;

/** Tells the position once. */
export function getCurrentPosition({ onPosition, onError }: PositionListener, options: WatchOptions): void {
  getCurrentPositionAsync(toPlatformOptions(options)).then(
    (position) => onPosition(toFix(position)),
    (error) => onError(toPositionError(error)),
  );
}

/** Tells each new position until `clearWatch` is called with the id that this gives. */
export function watchPosition({ onPosition, onError }: PositionListener, options: WatchOptions): number {
  const id = ++lastId;
  const whileWatched =
    <Value>(tell: (value: Value) => void) =>
    (value: Value) =>
      watches.has(id) && tell(value);

  const watch = watchPositionAsync(
    toPlatformOptions(options),
    whileWatched((position) => onPosition(toFix(position))),
    whileWatched((reason) => onError({ kind: 'other', code: 'WATCH_FAILED', message: reason })),
  );
  watches.set(id, watch);
  watch.catch(whileWatched((error) => onError(toPositionError(error))));
  return id;
}

export function clearWatch(id: number): void {
  const watch = watches.get(id);
  watches.delete(id);
  // The platform may still be starting it.
  watch?.then(
    (subscription) => subscription.remove(),
    () => {},
  );
}

function toPlatformOptions({ interval, distanceFilter, showLocationDialog }: WatchOptions): LocationOptions {
  return {
    accuracy: Accuracy.High,
    timeInterval: interval,
    distanceInterval: distanceFilter,
    mayShowUserSettingsDialog: showLocationDialog,
  };
}

function toFix({ coords, timestamp }: LocationObject): PositionFix {
  return { latitude: coords.latitude, longitude: coords.longitude, accuracy: coords.accuracy ?? 0, timestamp };
}

function toPositionError(error: { code?: string; message?: string }): PositionError {
  const code = error.code ?? 'UNKNOWN';
  return { kind: kindOf(code), code, message: error.message ?? String(error) };
}

function kindOf(code: string): PositionError['kind'] {
  if (/UNAUTHORIZED|DENIED/.test(code)) return 'denied';
  if (/UNAVAILABLE|DISABLED|SETTINGS_UNSATISFIED/.test(code)) return 'unavailable';
  return 'other';
}
