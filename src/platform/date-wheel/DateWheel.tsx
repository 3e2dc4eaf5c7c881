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
  /** Language code. The clock has 24 hours in every language, as all times in the app. */
  locale: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The picker takes its clock from the country: "en" alone counts to twelve. */
const localesWith24Hours: Record<string, string> = { en: 'en-GB' };

export function DateWheel({ date, onDateChange, minimumDate, maximumDate, locale, ...rest }: DateWheelProps) {
  return (
    <DatePicker
      {...rest}
      date={date.toJSDate()}
      onDateChange={(changed) => onDateChange(DateTime.fromJSDate(changed))}
      minimumDate={minimumDate?.toJSDate()}
      maximumDate={maximumDate?.toJSDate()}
      locale={rest.mode === 'datetime' ? (localesWith24Hours[locale] ?? locale) : locale}
      is24hourSource="locale"
      theme="light"
    />
  );
}
