/*
 * Puts a heading over a list of places, and leaves out both when there are no places.
 */
import { View } from 'react-native';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';
import { type PickerListProps, PickerLocationsList } from './PickerLocationsList';

interface Props extends PickerListProps {
  heading: string;
  locations: readonly JourneyAdviceLocation[];
  testID: string;
}

export function PickerSection({ heading, testID, ...list }: Props) {
  // `PickerLocationsList` draws nothing for an empty list either, but the heading would then stand
  // alone, so the check is needed here too.
  if (list.locations.length === 0) return null;
  return (
    <View style={flexStyles.gap8} testID={testID}>
      <Text variant="heading5" accessibilityRole="header">
        {heading}
      </Text>
      <PickerLocationsList {...list} />
    </View>
  );
}
