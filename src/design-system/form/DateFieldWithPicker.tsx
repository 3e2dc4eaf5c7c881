import { DateTime } from 'luxon';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { toLocalString } from '@/app/formatting/dateTexts';
import { DateField } from './DateField';
import { DatePickerModal } from './DatePickerModal';

interface DateFieldWithPickerProps {
  date: DateTime;
  onDateChange: (date: DateTime) => void;
  minDate?: DateTime;
  maxDate?: DateTime;
  style?: StyleProp<ViewStyle>;
  /** Begins the test ids of the field and the picker. */
  testID?: string;
}

export function DateFieldWithPicker({ date, style, testID = 'date', ...pickerProps }: DateFieldWithPickerProps) {
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  const hidePicker = () => setIsPickerVisible(false);
  return (
    <>
      <DateField
        value={toLocalString(date, DateTime.DATE_HUGE)}
        onPress={() => setIsPickerVisible(true)}
        style={style}
        testID={`${testID}-field`}
      />
      <DatePickerModal
        {...pickerProps}
        visible={isPickerVisible}
        date={date}
        onCancel={hidePicker}
        onConfirm={hidePicker}
        testID={`${testID}-picker`}
      />
    </>
  );
}
