import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatDistance } from '@/app/formatting/distances';
import { isAcquiredGeoLocation } from '@/app/location/geoLocation';
import { useLocation } from '@/app/location/LocationProvider';
import type { Coordinate } from '@/app/travel-information/location';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { calcApproxDistanceInMeters, calcApproxWalkingMinutes, maxWalkingDistanceInMeters } from '../geo/distance';

interface WalkingDistanceAndTimeProps {
  coordinate: Coordinate;
  style?: StyleProp<ViewStyle>;
}

/** How far the place is from the traveller, as long as it can be walked. */
export function WalkingDistanceAndTime({ coordinate, style }: WalkingDistanceAndTimeProps) {
  const { geoLocation } = useLocation();
  if (!isAcquiredGeoLocation(geoLocation)) return null;
  const meters = Math.round(calcApproxDistanceInMeters(geoLocation, coordinate));
  if (meters === 0 || meters > maxWalkingDistanceInMeters) return null;

  const minutes = calcApproxWalkingMinutes(geoLocation, coordinate);
  return (
    <View style={[styles.row, style]} testID="walking-distance-time">
      <Icons.walkingPerson fill={Colors.squidInk} style={styles.person} />
      <View style={hasLargeText() ? styles.textLine : styles.texts}>
        <Text variant="labelBold" lineHeight={16}>
          {formatDistance(meters)}
        </Text>
        <Text variant="label" lineHeight={16}>
          {`${minutes} ${i18n.time.minutes.abbreviated}`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  person: { ...iconSizeStyles.normal, marginRight: 8 },
  texts: { alignItems: 'flex-end' },
  textLine: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, columnGap: styleConsts.spacing8 },
});
