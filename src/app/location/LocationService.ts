import { AppState, type AppStateStatus } from 'react-native';
import { Log } from '@/app/log/Log';
import { OnboardingStoreWrapper } from '@/app/onboarding/OnboardingStoreWrapper';
import { Service } from '@/app/registry/Injector';
import { i18n } from '@/localisation/v1/i18n';
import {
  clearWatch,
  getCurrentPosition,
  type PositionError,
  type PositionFix,
  type WatchOptions,
  watchPosition,
} from '@/platform/location/position';
import type { GeoLocation } from './geoLocation';
import { LocationServiceAbstract, WatchMode } from './LocationServiceAbstract';
import { hasLocationPermission, requestLocationPermission } from './locationPermission';
import { watchAfterOnboarding } from './locationServiceMiddleware';
import { moveIntoCity } from './moveIntoCity';

const watchIntervals: Record<WatchMode, Pick<WatchOptions, 'interval' | 'fastestInterval'>> = {
  [WatchMode.NORMAL]: { interval: 5000, fastestInterval: 2500 },
  [WatchMode.HIGH_FREQUENCY]: { interval: 1000, fastestInterval: 500 },
};

/** Follows the device while the app is in front, onboarding is done, the traveller permits it and someone listens. */
@Service(OnboardingStoreWrapper)
export class LocationService extends LocationServiceAbstract {
  private isFirstTime = true;
  /** A declined position counts too. */
  private firstLocationAcquired = false;
  private currentWatchId?: number;
  private updateWatchersAbortController = new AbortController();
  private permissionQuestion?: Promise<unknown>;

  constructor(private readonly onboardingStore: OnboardingStoreWrapper) {
    super();
    AppState.addEventListener('change', (state) => this.appStateListener(state));
    this.appStateListener(AppState.currentState);
    watchAfterOnboarding(this);
  }

  /** Asks once each time the app runs; `force` asks again. */
  async requestPermission(force = false): Promise<void> {
    if (this.hasRequestedPermissionThisSession && !force) return;
    this.hasRequestedPermissionThisSession = true;
    this.permissionQuestion ??= requestLocationPermission().finally(() => {
      this.permissionQuestion = undefined;
    });
    await this.permissionQuestion;
    this.startWatching();
  }

  startWatching(): void {
    const isWatching = this.currentWatchId !== undefined;
    trace('startWatching', isWatching ? 'already watchting' : 'start');
    if (!isWatching) this.updateLocationWatcher();
  }

  protected override updateLocationWatcher(): void {
    trace('updateLocationWatcher');
    this.updateWatchersAbortController.abort();
    this.updateWatchersAbortController = new AbortController();
    this.updateLocationWatcherAsync(this.updateWatchersAbortController.signal).catch((error) =>
      Log.error(error, 'LocationService: the position watch could not be updated'),
    );
  }

  private async updateLocationWatcherAsync(signal: AbortSignal): Promise<void> {
    this.stopWatching();
    if (AppState.currentState !== 'active') return trace('updateLocationWatcher', 'stop in background');
    if (!this.isOnboardingDone()) return trace('updateLocationWatcher', 'stop no onboarding done');

    const isPermitted = await hasLocationPermission();
    if (signal.aborted) return;
    if (!isPermitted) return this.goWithoutPermission();

    if (this.firstLocationAcquired && this.listeners.length === 0) {
      return trace('updateLocationWatcher', 'stop no listeners and not first time');
    }
    this.watch();
    this.triggerListeners();
  }

  private async goWithoutPermission(): Promise<void> {
    if (!this.hasRequestedPermissionThisSession) {
      trace('updateLocationWatcher', 'no permission; re-request (once)');
      return this.requestPermission();
    }
    trace('updateLocationWatcher', 'no permission; stop');
    if (!this.permissionQuestion) this.updateCurrentLocation({ type: 'geolocation', status: 'declined' });
  }

  private watch(): void {
    const watchMode = this.getWatchMode();
    const options = { ...watchIntervals[watchMode], distanceFilter: 10, showLocationDialog: this.isFirstTime };
    const listener = {
      onPosition: (position: PositionFix) => this.geoWatcherSuccessCallback(moveIntoCity(position)),
      onError: (error: PositionError) => this.geoWatcherErrorCallback(error),
    };
    trace('updateLocationWatcher', 'start new', this.listeners.length, WatchMode[watchMode]);
    getCurrentPosition(listener, options);
    this.currentWatchId = watchPosition(listener, options);
    trace('updateLocationWatcher', this.currentWatchId, this.isFirstTime, options);
    this.isFirstTime = false;
  }

  private stopWatching(): void {
    trace('stopWatching');
    if (this.currentWatchId === undefined) return;
    clearWatch(this.currentWatchId);
    this.currentWatchId = undefined;
  }

  private geoWatcherSuccessCallback(position: PositionFix): void {
    trace('geoWatcherSuccessCallback', `(${position.latitude}, ${position.longitude})`);
    const displayName = i18n.components.locationFinder.currentLocation.text;
    this.updateCurrentLocation({ type: 'geolocation', status: 'acquired', displayName, ...position });
  }

  private geoWatcherErrorCallback({ kind, code, message }: PositionError): void {
    if (kind === 'other') {
      Log.info(
        'LocationService: failed to fetch location (PositionErrorCode: {PositionErrorCode}): {ErrorMessage}',
        code,
        message,
      );
      return;
    }
    if (kind === 'denied') Log.debug('LocationService: the user declined location access: {ErrorMessage}', message);
    else Log.error(new Error(message), 'LocationService: no location service was available: {ErrorMessage}', message);
    this.updateCurrentLocation({ type: 'geolocation', status: 'declined' });
    this.stopWatching();
  }

  private appStateListener(state: AppStateStatus): void {
    trace('appStateListener', state);
    if (state === 'active') this.startWatching();
    else {
      // An update that still waits for an answer must not start a watch in the background.
      this.updateWatchersAbortController.abort();
      this.stopWatching();
    }
  }

  private isOnboardingDone(): boolean {
    return this.onboardingStore.hasOnboarded();
  }

  protected override updateCurrentLocation(location: GeoLocation): void {
    trace('updateCurrentLocation', location);
    if (!this.firstLocationAcquired) {
      trace('updateCurrentLocation', 'first location');
      this.firstLocationAcquired = true;
      if (this.listeners.length === 0) this.stopWatching();
    }
    super.updateCurrentLocation(location);
  }
}

function trace(operation: string, ...values: unknown[]): void {
  Log.verbose('LocationService', operation, ...values);
}
