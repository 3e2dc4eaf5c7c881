import { DateTime } from 'luxon';
import type { StyleProp, ViewStyle } from 'react-native';
import DatePicker from 'react-native-date-picker';

export interface DateWheelProps {
  mode: 'date' | 'datetime';
  date: DateTime;
  /** Runs at every turn of the wheel. */
  onDateChange: (date: DateTime) => void;
  minimumDate?: DateTime;
  maximumDate?: DateTime;
  /** Language code; also decides between a 12-hour and a 24-hour clock. */
  locale: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function DateWheel({ date, onDateChange, minimumDate, maximumDate, ...rest }: DateWheelProps) {
  return (
    <DatePicker
      {...rest}
      date={date.toJSDate()}
      onDateChange={(changed) => onDateChange(DateTime.fromJSDate(changed))}
      minimumDate={minimumDate?.toJSDate()}
      maximumDate={maximumDate?.toJSDate()}
      is24hourSource="locale"
      theme="light"
    />
  );
}
