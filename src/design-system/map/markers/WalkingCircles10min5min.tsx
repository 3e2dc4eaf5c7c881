import { StyleSheet, View } from 'react-native';
import type { Coordinate } from '@/app/travel-information/location';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { MapCircle } from '../surface/MapCircle';
import { MapMarker } from './MapMarker';

interface WalkingCirclesProps {
  coordinate: Coordinate;
  /** Far out the minutes would stand in each other's way. */
  areMinutesShown?: boolean;
}

/** How far one walks in 5 and in 10 minutes. */
export function WalkingCircles10min5min({ coordinate, areMinutesShown = true }: WalkingCirclesProps) {
  return (
    <>
      <MapCircle center={coordinate} radius={400} strokeColor={Colors.transparent} fillColor={fill} />
      <MapCircle center={coordinate} radius={680} strokeColor={Colors.transparent} fillColor={fill} />
      <MapCircle center={coordinate} radius={400} strokeColor={outline} />
      <MapCircle center={coordinate} radius={680} strokeColor={outline} />
      {areMinutesShown && (
        <>
          <MinuteMarker minutes={5} coordinate={moveNorth(coordinate, 0.00375)} />
          <MinuteMarker minutes={10} coordinate={moveNorth(coordinate, 0.00625)} />
        </>
      )}
    </>
  );
}

const fill = `${Colors.brandBlue}12`;
const outline = `${Colors.brandBlue}66`;

function moveNorth({ latitude, longitude }: Coordinate, degrees: number): Coordinate {
  return { latitude: latitude + degrees, longitude };
}

function MinuteMarker({ minutes, coordinate }: { minutes: number; coordinate: Coordinate }) {
  const text = `${minutes} ${i18n.time.minutes.minutesShort}`;
  return (
    <MapMarker coordinate={coordinate} anchor={{ x: 0.5, y: 0.55 }} cluster={false} testID={`walking-${minutes}-min`}>
      <View style={styles.minutes}>
        <Icons.walkingPerson fill={Colors.brandBlue} style={styles.person} />
        <Text variant="labelBold" color={Colors.brandBlue} style={styles.text}>
          {text}
        </Text>
      </View>
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  minutes: { alignItems: 'center', gap: 4 },
  person: { width: 36, height: 36 },
  // Readable also where it stands on a street's name.
  text: { textShadowColor: Colors.white, textShadowRadius: 4 },
});
