import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { parseMoment } from '@/app/formatting/dateTexts';
import { Colors } from '@/design-system/colors/Colors';
import { useCurrentTime } from '@/design-system/hooks/useCurrentTime';
import { Icons } from '@/design-system/icons/Icons';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { JourneyDateTime } from '../planning/JourneyDateTime';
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
        <Icons.clock fill={Colors.brandBlue} style={iconSizeStyles.small} />
        <View style={styles.texts}>
          <Text variant="labelBold">{direction === 'Departure' ? i18n.general.departure : i18n.general.arrival}:</Text>
          <Moment dateTime={dateTime} />
        </View>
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
          minimumDate={parseMoment(validRange?.from)}
          maximumDate={parseMoment(validRange?.until)}
        />
      )}
    </>
  );
}

/** "today, 14:05", and the next morning "yesterday, 14:05", however long the app stays open. */
function Moment({ dateTime }: { dateTime: JourneyDateTime }) {
  'use no memo'; // The same moment reads differently the next day.
  useCurrentTime({ minutes: 1 });
  return (
    <Text variant="labelBold" numberOfLines={2}>
      {dateTime.toHumanReadableString()}
    </Text>
  );
}

const styles = StyleSheet.create({
  chip: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    // The icon and the texts stand below the marks and the names of the route picker.
    gap: 9,
    minHeight: 48,
    padding: styleConsts.spacing8,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: styleConsts.spacing4 },
});
