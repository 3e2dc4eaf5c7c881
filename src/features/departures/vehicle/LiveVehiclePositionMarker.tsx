/*
 * Draws a vehicle on the map as an icon in a circle, with an arrow at the edge that points the way
 * it goes. The position, the angle and whether they are live come from useLivePosition; the
 * component draws each new state and passes changes of liveness on to its parent.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { transportTypeText } from '@/app/formatting/lineNames';
import type { Coordinate } from '@/app/travel-information/location';
import type { TransportType } from '@/app/travel-information/transportType';
import type { GetVehiclePositionRequest } from '@/app/travel-information/trip';
import { Colors } from '@/design-system/colors/Colors';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { MapMarker } from '@/design-system/map/markers/MapMarker';
import { useLivePosition } from './useLivePosition';

interface Props {
  request: GetVehiclePositionRequest;
  route: Coordinate[];
  /** Where the vehicle stands until it can be followed. */
  initialPosition?: Coordinate;
  transportType?: TransportType;
  /**
   * Best given as a stable function: a new one is called again, even if the liveness is the same.
   */
  onChangeIsLive?(isLive: boolean): void;
}

/**
 * Equal to the arrow's viewBox, so that a unit of its path is a unit on the screen. Another size
 * would scale the arrow, but not the circle.
 */
const size = 42;

export function LiveVehiclePositionMarker({ request, route, initialPosition, transportType, onChangeIsLive }: Props) {
  const { position, angle, isLive } = useLivePosition(request, route, initialPosition);
  // An effect, because the parent may set state in response, which must not happen during this
  // render. It stands before the early return, as hooks have to run on every render.
  useEffect(() => onChangeIsLive?.(isLive), [onChangeIsLive, isLive]);

  if (!position) return null;
  return (
    <MapMarker
      coordinate={position}
      accessibilityLabel={transportType && transportTypeText(transportType)}
      zIndex={99_999}
      cluster={false}
      tracksViewChanges
      testID="vehicle-marker"
    >
      <View style={styles.marker}>
        {angle !== undefined && (
          <View style={[StyleSheet.absoluteFill, { transform: [{ rotate: `${angle}deg` }] }]}>
            <Arrow />
          </View>
        )}
        <Vehicle transportType={transportType} />
      </View>
    </MapMarker>
  );
}

/**
 * Points up, so that an angle of 0 is north. Its base at 10 lies under the circle, whose top is at
 * (42 − 28) / 2 = 7 and which is drawn later.
 */
function Arrow() {
  return (
    <Svg width={size} height={size} viewBox="0 0 42 42">
      <Path d="M21 .5 29 10H13Z" fill={Colors.royalBlue} stroke={Colors.white} strokeLinejoin="round" />
    </Svg>
  );
}

function Vehicle({ transportType }: Pick<Props, 'transportType'>) {
  return (
    <View style={styles.circle}>
      {transportType && <TransportTypeIcon transportType={transportType} fill={Colors.white} style={styles.icon} />}
    </View>
  );
}

/**
 * The border lies within the circle's 28, which leaves 24 for the icon of 22.
 */
const styles = StyleSheet.create({
  marker: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.royalBlue,
  },
  icon: { width: 22, height: 22 },
});
