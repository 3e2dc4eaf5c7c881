/*
 * Shows how full a journey is as a picture, which a screen reader announces by its label.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Occupancy } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { getOccupancyAccessibilityLabel, getOccupancyIcon } from './occupancy';

interface Props {
  occupancy?: Occupancy | null;
  style?: StyleProp<ViewStyle>;
}

export function OccupancyIcon({ occupancy, style }: Props) {
  // Needs a capital, since JSX takes a lower-case tag for a built-in element and not for a
  // variable.
  const Picture = getOccupancyIcon(occupancy);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={getOccupancyAccessibilityLabel(occupancy)}
      testID={`occupancy-icon-${occupancy}`}
    >
      <Picture fill={occupancy === 'Full' ? Colors.warningRed : Colors.squidInk} style={style} />
    </View>
  );
}
