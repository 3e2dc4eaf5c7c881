import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement, useImperativeHandle } from 'react';
import { type AcquiredGeoLocation, defaultAcquiredLocation } from '@/app/location/geoLocation';
import { LocationService } from '@/app/location/LocationService';
import { Injector } from '@/app/registry/Injector';
import { InjectionProvider } from '@/app/registry/useService';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { LatLong } from './geo/LatLong';
import type { Region } from './geo/region';
import { Map, type MapHandle, type MapProps } from './Map';
import { applyPadding, DefaultMapPadding } from './mapPadding';
import type { MapSurfaceProps } from './surface/MapSurface';

jest.mock('@/design-system/hooks/useIsScreenInFront');
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0 }) }));
jest.mock('./surface/MapSurface', () => ({ MapSurface: MockSurface }));

const layout = { width: 390, height: 600 };
const user = { ...defaultAcquiredLocation, latitude: 52.37, longitude: 4.91, __isDefaultLocation: undefined };
const route: Region = { latitude: 52.4, longitude: 4.8, latitudeDelta: 0.02, longitudeDelta: 0.02 };
const meters = (north: number) => north / 111_319;

let surface: MapSurfaceProps;
let moveTo: jest.Mock;
let tellLocation: (location: AcquiredGeoLocation) => void;

/** The part that a phone and a browser draw in ways of their own. */
function MockSurface(props: MapSurfaceProps) {
  surface = props;
  useImperativeHandle(props.ref, () => ({ moveTo }));
  return null;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(useIsScreenInFront).mockReturnValue(true);
  jest.spyOn(console, 'log').mockImplementation();
  moveTo = jest.fn();
});

test('without a region to fit, the map opens at the traveller and goes along', () => {
  show(<Map />);
  expect(surface.initialRegion).toMatchObject({ latitude: user.latitude, longitude: user.longitude });
  expect(surface.initialRegion.longitudeDelta).toBeGreaterThan(0.015);

  act(() => tellLocation({ ...user, latitude: 52.38 }));
  expect(moveTo).toHaveBeenLastCalledWith(expect.objectContaining({ latitude: 52.38, latitudeDelta: 0.015 }));
  expect(followButton()).toBeNull();
});

test('following ends where the map is dragged away, and begins again near the traveller or by the button', () => {
  const onStartFollowingUser = jest.fn();
  const onRegionChangeComplete = jest.fn();
  show(<Map onStartFollowingUser={onStartFollowingUser} onRegionChangeComplete={onRegionChangeComplete} />);
  onRegionChangeComplete.mockClear();

  act(() => surface.onGesture?.());
  act(() => tellLocation({ ...user, latitude: user.latitude + meters(5) }));
  expect(moveTo).not.toHaveBeenCalled();
  comeToRest({ ...route, latitude: 52.39 }, route);
  expect(onRegionChangeComplete.mock.calls).toEqual([[route]]);
  act(() => tellLocation(user));
  expect(moveTo).not.toHaveBeenCalled();

  fireEvent.press(followButton()!);
  expect(moveTo).toHaveBeenLastCalledWith({ ...route, latitude: user.latitude, longitude: user.longitude });
  expect(onStartFollowingUser).toHaveBeenCalledTimes(1);
  expect(followButton()).toBeNull();

  comeToRest({ ...route, longitude: user.longitude, latitude: user.latitude + meters(10.5) });
  expect(followButton()).not.toBeNull();
  comeToRest({ ...route, longitude: user.longitude, latitude: user.latitude + meters(9.5) });
  expect(followButton()).toBeNull();
  expect(onStartFollowingUser).toHaveBeenCalledTimes(2);
});

test('a traveller on a fast train is not lost between two positions', () => {
  show(<Map />);
  act(() => surface.onRegionChange({ ...user, latitudeDelta: 0.01, longitudeDelta: 0.01 }));
  act(() => tellLocation({ ...user, latitude: user.latitude + meters(40) }));
  act(() => jest.advanceTimersByTime(200));
  expect(followButton()).toBeNull();
});

test('a region is fitted inside the padding, and again only when one of the two changes', () => {
  const view = show(<Map fitToRegion={route} />);
  expect(surface.initialRegion).toEqual(applyPadding(route, DefaultMapPadding, layout));
  expect(followButton()).not.toBeNull();
  act(() => tellLocation(user));
  expect(moveTo).not.toHaveBeenCalled();

  view.update(<Map fitToRegion={{ ...route, latitude: route.latitude + 1e-8 }} />);
  expect(moveTo).not.toHaveBeenCalled();

  const withSheet = { ...DefaultMapPadding, bottom: 320 };
  view.update(<Map fitToRegion={route} mapPadding={withSheet} />);
  expect(moveTo.mock.calls).toEqual([[applyPadding(route, withSheet, layout)]]);
  view.update(<Map mapPadding={withSheet} />);
  view.update(<Map />);
  expect(moveTo).toHaveBeenCalledTimes(1);
});

test('a move that is asked for while the map is being made is made when it is ready', () => {
  const view = show(<Map />, { isReady: false });
  view.update(<Map fitToRegion={route} />);
  expect(moveTo).not.toHaveBeenCalled();
  act(() => surface.onReady?.());
  expect(moveTo.mock.calls).toEqual([[applyPadding(route, DefaultMapPadding, layout)]]);
});

test('a place can be shown in the traveller’s stead, also when the map has only just reached the traveller', () => {
  const ref = createRef<MapHandle>();
  show(<Map ref={ref} />);
  act(() => surface.onRegionChange({ ...user, latitudeDelta: 0.01, longitudeDelta: 0.01 }));
  act(() => ref.current!.moveMapToLocation(new LatLong(52.3, 4.7), true));
  act(() => jest.advanceTimersByTime(200));
  const closeUp = { latitude: 52.3, longitude: 4.7, latitudeDelta: 0.007, longitudeDelta: 0.007 };
  expect(moveTo).toHaveBeenLastCalledWith(closeUp);
  expect(followButton()).not.toBeNull();
});

test('a cluster that is opened stays in view while the traveller rides on', () => {
  show(<Map clusteringEnabled />);
  act(() => surface.onClusterPress!(route));
  act(() => tellLocation({ ...user, latitude: user.latitude + meters(40) }));
  expect(moveTo.mock.calls).toEqual([[route]]);
});

test('a map that comes back shows what it showed, and follows only if it did', () => {
  const view = show(<Map />);
  comeToRest(route);
  jest.mocked(useIsScreenInFront).mockReturnValue(false);
  view.update(<Map />);
  expect(screen.queryByTestId('mapContainer')).toBeNull();

  jest.mocked(useIsScreenInFront).mockReturnValue(true);
  view.update(<Map />);
  open();
  expect(surface.initialRegion).toEqual(route);
  expect(followButton()).not.toBeNull();
});

test('a map whose region changed while it was covered comes back at the new one', () => {
  const view = show(<Map fitToRegion={route} />);
  const cover = (isCovered: boolean) => jest.mocked(useIsScreenInFront).mockReturnValue(!isCovered);
  cover(true);
  view.update(<Map fitToRegion={route} />);
  const elsewhere = { ...route, longitude: 4.95 };
  view.update(<Map fitToRegion={elsewhere} />);

  cover(false);
  view.update(<Map fitToRegion={elsewhere} />);
  open();
  expect(surface.initialRegion).toEqual(applyPadding(elsewhere, DefaultMapPadding, layout));
});

test('until a position is known there is neither a button nor a mark for it', () => {
  show(<Map fitToRegion={route} />, { location: defaultAcquiredLocation });
  expect(followButton()).toBeNull();
  expect(surface.userLocation).toBeUndefined();
});

function show(map: ReactElement<MapProps>, { location = user as AcquiredGeoLocation, isReady = true } = {}) {
  const injector = new Injector();
  injector.bindTo(LocationService, {
    addAcquiredLocationListener(listener: typeof tellLocation) {
      tellLocation = listener;
      listener(location);
      return () => {};
    },
  } as unknown as LocationService);
  const withServices = (shown: ReactElement) => <InjectionProvider value={injector}>{shown}</InjectionProvider>;
  const { rerender } = render(withServices(map));
  open(isReady);
  return { update: (changed: ReactElement<MapProps>) => rerender(withServices(changed)) };
}

function open(isReady = true): void {
  fireEvent(screen.getByTestId('mapContainer'), 'layout', { nativeEvent: { layout } });
  if (isReady) act(() => surface.onReady?.());
}

/** The map reports regions on its way, and the last is where it stays. */
function comeToRest(...regions: Region[]): void {
  act(() => {
    for (const region of regions) surface.onRegionChange(region);
    jest.advanceTimersByTime(200);
  });
}

function followButton() {
  return screen.queryByTestId('follow-button-pressable');
}
