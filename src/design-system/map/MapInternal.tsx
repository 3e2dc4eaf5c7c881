import { Component, createRef, type PropsWithChildren, type RefObject } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type AcquiredGeoLocation, defaultAcquiredLocation, isDefaultLocation } from '@/app/location/geoLocation';
import type { LocationService } from '@/app/location/LocationService';
import { WatchMode } from '@/app/location/LocationServiceAbstract';
import type { Coordinate } from '@/app/travel-information/location';
import { Spinner } from '@/design-system/spinner/Spinner';
import { spinnerStyles } from '@/design-system/style/placeStyles';
import { FollowButton, type FollowButtonPosition } from './FollowButton';
import { calcApproxDistanceInMeters } from './geo/distance';
import { areEqualRegions, defaultRegion, type Region } from './geo/region';
import { applyPadding, areEqualPaddings, DefaultMapPadding, type MapLayout, type MapPadding } from './mapPadding';
import { WalkingCircles10min5min } from './markers/WalkingCircles10min5min';
import { MapSurface, type MapSurfaceHandle } from './surface/MapSurface';

export interface MapInternalProps extends PropsWithChildren {
  /** Shown in full inside the padding. A map without one starts by following the traveller. */
  fitToRegion?: Region;
  mapPadding?: MapPadding;
  /** Read once, when the map is made. */
  followButtonPosition?: FollowButtonPosition;
  /** Told the visible region after each layout, and 200 ms after the map has come to rest. */
  onRegionChangeComplete?(region: Region): void;
  onStartFollowingUser?(): void;
  showWalkingCircles?: boolean;
  clusteringEnabled?: boolean;
  minZoomLevel?: number;
  maxZoomLevel?: number;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

export interface MapState {
  currentUserLocation: AcquiredGeoLocation;
  /** The last region that the map reported. */
  currentMapRegion: Region;
  isFollowingUser: boolean;
  isMapReady: boolean;
  /** Where the map opens; it is made once this is known. */
  initialRegion?: Region;
}

/** What a map leaves behind when its screen is covered. */
export interface SavedMap {
  state: MapState;
  fitToRegion?: Region;
}

interface SavingProps {
  locationService: LocationService;
  savedMap: RefObject<SavedMap | undefined>;
}

const restMillis = 200;
const followedWithinMeters = 10;
const largestDeltaWithMinutes = 0.035;
const closeUp = { latitudeDelta: 0.007, longitudeDelta: 0.007 };

/**
 * The rules of a map: whom it follows, what it fits, and what it remembers. It goes through three phases, which decide
 * where a move ends up:
 * - "unmeasured": its size isn't known yet, so a move changes the region at which it will open;
 * - "opening": the surface is being made, and the last move waits until it is ready;
 * - "ready": moves go to the surface.
 */
export class MapInternal extends Component<MapInternalProps & SavingProps, MapState> {
  private readonly surface = createRef<MapSurfaceHandle>();
  private readonly followButtonPosition = this.props.followButtonPosition ?? 'bottomRight';
  /** Back on its screen with nothing new to fit: it opens exactly where it was. */
  private readonly isReturning: boolean;
  private layout?: MapLayout;
  private regionToOpenAt: Region;
  private moveWhenReady?: Region;
  private restTimer?: ReturnType<typeof setTimeout>;
  private isUnderFinger = false;
  /** The region reported last is one that the map is leaving for another. */
  private isOnItsWay = false;
  private endLocationUpdates?: () => void;

  constructor(props: MapInternalProps & SavingProps) {
    super(props);
    const { fitToRegion, savedMap } = props;
    const saved = savedMap.current;
    this.isReturning = saved !== undefined && !isOtherRegion(fitToRegion, saved.fitToRegion);
    this.state =
      saved && this.isReturning
        ? saved.state
        : {
            currentUserLocation: saved?.state.currentUserLocation ?? defaultAcquiredLocation,
            currentMapRegion: fitToRegion ?? defaultRegion,
            isFollowingUser: !fitToRegion,
            isMapReady: false,
          };
    this.regionToOpenAt = this.state.currentMapRegion;
  }

  private get phase(): 'unmeasured' | 'opening' | 'ready' {
    if (this.state.isMapReady) return 'ready';
    return this.layout ? 'opening' : 'unmeasured';
  }

  override componentDidMount(): void {
    this.endLocationUpdates = this.props.locationService.addAcquiredLocationListener(
      this.onLocation,
      WatchMode.HIGH_FREQUENCY,
    );
  }

  override componentWillUnmount(): void {
    clearTimeout(this.restTimer);
    const { fitToRegion, savedMap } = this.props;
    savedMap.current = { state: { ...this.state, isMapReady: false }, fitToRegion };
    this.endLocationUpdates?.();
  }

  override componentDidUpdate(previous: MapInternalProps, { isMapReady: wasMapReady }: MapState): void {
    if (this.state.isMapReady && !wasMapReady && this.moveWhenReady) this.moveToRegion(this.moveWhenReady);

    const { fitToRegion, mapPadding = DefaultMapPadding } = this.props;
    const target = fitToRegion ?? previous.fitToRegion;
    if (!target) return;
    const hasSamePadding = areEqualPaddings(previous.mapPadding ?? DefaultMapPadding, mapPadding);
    if (hasSamePadding && !isOtherRegion(target, previous.fitToRegion)) return;
    this.moveToRegion(applyPadding(target, mapPadding, this.layout));
  }

  moveMapToLocation(coordinate: Coordinate, zoomIn = false): void {
    this.showInstead(this.regionAround(coordinate, zoomIn));
  }

  /** In the traveller's stead. */
  private readonly showInstead = (region: Region) => {
    this.setState({ isFollowingUser: false });
    this.moveToRegion(region);
  };

  private readonly onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // A browser measures a covered screen as nothing.
    if (width === 0) return;
    this.layout = { width, height };
    if (this.phase === 'ready') {
      this.props.onRegionChangeComplete?.(this.state.currentMapRegion);
      return;
    }
    const { mapPadding = DefaultMapPadding } = this.props;
    const initialRegion = this.isReturning
      ? this.regionToOpenAt
      : applyPadding(this.regionToOpenAt, mapPadding, this.layout);
    this.setState({ initialRegion });
    // Else the first move to a place would zoom in by the padding.
    if (this.props.fitToRegion) this.setState({ currentMapRegion: initialRegion });
    this.props.onRegionChangeComplete?.(initialRegion);
  };

  private readonly onLocation = (currentUserLocation: AcquiredGeoLocation) => {
    this.setState({ currentUserLocation });
    // A map that moves by itself under someone's finger can't be dragged away.
    if (this.state.isFollowingUser && !this.isUnderFinger) this.moveToRegion(this.regionAround(currentUserLocation));
  };

  private readonly onGesture = () => {
    this.isUnderFinger = true;
  };

  private readonly onRegionChange = (region: Region) => {
    this.isOnItsWay = false;
    clearTimeout(this.restTimer);
    this.restTimer = setTimeout(() => this.onRest(region), restMillis);
  };

  private onRest(region: Region): void {
    this.isUnderFinger = false;
    this.setState({ currentMapRegion: region });
    if (!this.isOnItsWay) this.followIfAtUser(region);
    this.props.onRegionChangeComplete?.(region);
  }

  private followIfAtUser(region: Region): void {
    const isAtUser = calcApproxDistanceInMeters(this.state.currentUserLocation, region) < followedWithinMeters;
    if (isAtUser) this.startFollowing();
    else this.setState({ isFollowingUser: false });
  }

  private readonly startFollowing = () => {
    if (this.state.isFollowingUser) return;
    this.moveToRegion(this.regionAround(this.state.currentUserLocation));
    this.setState({ isFollowingUser: true });
    this.props.onStartFollowingUser?.();
  };

  private regionAround({ latitude, longitude }: Coordinate, zoomIn = false): Region {
    const { latitudeDelta, longitudeDelta } = zoomIn ? closeUp : this.state.currentMapRegion;
    return { latitude, longitude, latitudeDelta, longitudeDelta };
  }

  private moveToRegion(region: Region): void {
    switch (this.phase) {
      case 'unmeasured':
        this.regionToOpenAt = region;
        break;
      case 'opening':
        this.moveWhenReady = region;
        break;
      case 'ready':
        // Leaving the way to a former region can report where that ended.
        this.surface.current?.moveTo(region);
        this.isOnItsWay = true;
    }
  }

  override render() {
    const { showWalkingCircles, clusteringEnabled = false, minZoomLevel = 11, maxZoomLevel = 20 } = this.props;
    const { bottom } = this.props.mapPadding ?? DefaultMapPadding;
    const { currentMapRegion, currentUserLocation, initialRegion, isFollowingUser, isMapReady } = this.state;
    const userLocation = isDefaultLocation(currentUserLocation) ? undefined : currentUserLocation;
    return (
      <View onLayout={this.onLayout} style={[StyleSheet.absoluteFill, this.props.style]} testID="mapContainer">
        {!isMapReady && <Spinner style={spinnerStyles.screenSpinner} />}
        {initialRegion && this.layout && (
          <View style={[StyleSheet.absoluteFill, !isMapReady && styles.invisible]}>
            <MapSurface
              ref={this.surface}
              initialRegion={initialRegion}
              width={this.layout.width}
              minZoomLevel={minZoomLevel}
              maxZoomLevel={maxZoomLevel}
              clusteringEnabled={clusteringEnabled}
              userLocation={userLocation}
              onReady={() => this.setState({ isMapReady: true })}
              onGesture={this.onGesture}
              onRegionChange={this.onRegionChange}
              onPress={this.props.onPress}
              onClusterPress={this.showInstead}
              testID="map-internal"
            >
              {showWalkingCircles && userLocation && (
                <WalkingCircles10min5min
                  coordinate={userLocation}
                  areMinutesShown={currentMapRegion.latitudeDelta < largestDeltaWithMinutes}
                />
              )}
              {this.props.children}
            </MapSurface>
          </View>
        )}
        {userLocation && !isFollowingUser && (
          <FollowButton position={this.followButtonPosition} bottom={bottom} onPress={this.startFollowing} />
        )}
      </View>
    );
  }
}

function isOtherRegion(region?: Region, former?: Region): boolean {
  return region !== undefined && !(former && areEqualRegions(former, region));
}

const styles = StyleSheet.create({
  invisible: { opacity: 0 },
});
