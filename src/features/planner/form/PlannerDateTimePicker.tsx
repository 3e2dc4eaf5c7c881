import { DateTime } from 'luxon';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { useValidDateRangeQuery } from '../planning/journeyQueries';
import { usePlanner } from '../planning/PlannerContext';
import { JourneyDateTimePicker } from './JourneyDateTimePicker';

/** Tells when the traveller wants to travel; a press changes it. */
export function PlannerDateTimePicker({ style }: { style?: StyleProp<ViewStyle> }) {
  const { timeOptions, setTimeOptions } = usePlanner();
  const { data: validRange } = useValidDateRangeQuery();
  const [isVisible, setIsVisible] = useState(false);
  const { dateTime, direction } = timeOptions;

  return (
    <>
      <PressableWithOnPressedStyle
        onPress={() => setIsVisible(true)}
        onPressedColor={Colors.heavenBlue}
        style={[styles.chip, style]}
        testID="planner-datetime-picker"
      >
        <Text variant="labelBold">{direction === 'Departure' ? i18n.general.departure : i18n.general.arrival}:</Text>
        <Text variant="labelBold" numberOfLines={2}>
          {dateTime.toHumanReadableString()}
        </Text>
      </PressableWithOnPressedStyle>
      {isVisible && (
        <JourneyDateTimePicker
          visible
          value={timeOptions}
          onCancel={() => setIsVisible(false)}
          onConfirm={(value) => {
            setTimeOptions(value);
            setIsVisible(false);
          }}
          minimumDate={parse(validRange?.from)}
          maximumDate={parse(validRange?.until)}
        />
      )}
    </>
  );
}

function parse(date?: string): DateTime | undefined {
  return date ? DateTime.fromISO(date) : undefined;
}

const styles = StyleSheet.create({
  chip: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: styleConsts.spacing4,
    minHeight: 44,
    paddingHorizontal: styleConsts.spacing12,
    paddingVertical: styleConsts.spacing8,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
  },
});
