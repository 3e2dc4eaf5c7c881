import { Log } from '@/app/log/Log';
import {
  type AcquiredGeoLocation,
  defaultAcquiredLocation,
  defaultLocation,
  type GeoLocation,
  isAcquiredGeoLocation,
} from './geoLocation';

export enum WatchMode {
  NORMAL = 0,
  HIGH_FREQUENCY = 1,
}

type LocationListener = (location: GeoLocation) => void;
type AcquiredLocationListener = (location: AcquiredGeoLocation) => void;

/** The function is the entry's identity. */
type ListenerEntry =
  | { locationListener: LocationListener; isAcquiredListener: false; watchMode: WatchMode }
  | { locationListener: AcquiredLocationListener; isAcquiredListener: true; watchMode: WatchMode };

/** Keeps the last position and tells it to everyone who listens; a subclass finds it. */
export abstract class LocationServiceAbstract {
  lastKnownLocation: GeoLocation = defaultLocation;
  lastKnownAcquiredLocation: AcquiredGeoLocation = defaultAcquiredLocation;
  hasRequestedPermissionThisSession = false;
  protected listeners: ListenerEntry[] = [];

  protected abstract updateLocationWatcher(): void;

  getCurrentCoordinate(): AcquiredGeoLocation | undefined {
    return isAcquiredGeoLocation(this.lastKnownLocation) ? this.lastKnownLocation : undefined;
  }

  getLastKnownCoordinate(): AcquiredGeoLocation | undefined {
    const known = this.lastKnownAcquiredLocation;
    return known === defaultAcquiredLocation ? undefined : known;
  }

  /** Calls back at once with the last known state, then with every new one. Returns what ends it. */
  addLocationListener(locationListener: LocationListener, watchMode = WatchMode.NORMAL): () => void {
    this.addListenerInternal({ locationListener, isAcquiredListener: false, watchMode });
    return () => this.removeLocationListener(locationListener);
  }

  /** As `addLocationListener`, with positions only: the last one, or the city's centre, stands in for a missing one. */
  addAcquiredLocationListener(locationListener: AcquiredLocationListener, watchMode = WatchMode.NORMAL): () => void {
    this.addListenerInternal({ locationListener, isAcquiredListener: true, watchMode });
    return () => this.removeLocationListener(locationListener);
  }

  removeLocationListener(locationListener: LocationListener | AcquiredLocationListener): void {
    this.changeListeners(this.listeners.filter((entry) => entry.locationListener !== locationListener));
  }

  getWatchMode(): WatchMode {
    const wantsHighFrequency = this.listeners.some(({ watchMode }) => watchMode === WatchMode.HIGH_FREQUENCY);
    return wantsHighFrequency ? WatchMode.HIGH_FREQUENCY : WatchMode.NORMAL;
  }

  protected updateCurrentLocation(location: GeoLocation): void {
    this.lastKnownLocation = location;
    if (isAcquiredGeoLocation(location)) this.lastKnownAcquiredLocation = location;
    this.triggerListeners();
  }

  protected triggerListeners(): void {
    for (const entry of [...this.listeners]) this.tell(entry);
  }

  private addListenerInternal(entry: ListenerEntry): void {
    const existing = this.listeners.find(({ locationListener }) => locationListener === entry.locationListener);
    if (existing) warnOfDifference(existing, entry);
    const listeners = existing
      ? this.listeners.map((other) => (other === existing ? entry : other))
      : [...this.listeners, entry];
    this.changeListeners(listeners, () => this.tell(entry));
  }

  /** The watch depends on whether anyone listens, and how closely. */
  private changeListeners(listeners: ListenerEntry[], beforeUpdate?: () => void): void {
    const [hadListeners, watchMode] = [this.listeners.length > 0, this.getWatchMode()];
    this.listeners = listeners;
    beforeUpdate?.();
    if (listeners.length > 0 !== hadListeners || this.getWatchMode() !== watchMode) this.updateLocationWatcher();
  }

  private tell(entry: ListenerEntry): void {
    if (entry.isAcquiredListener) entry.locationListener(this.lastKnownAcquiredLocation);
    else entry.locationListener(this.lastKnownLocation);
  }
}

function warnOfDifference(existing: ListenerEntry, added: ListenerEntry): void {
  const isSame = existing.isAcquiredListener === added.isAcquiredListener && existing.watchMode === added.watchMode;
  if (isSame && !added.isAcquiredListener) return;
  Log.debug(
    'Ignored adding already exisiting LocationListener with different properties.',
    'Existing:',
    existing,
    'New:',
    added,
  );
}
