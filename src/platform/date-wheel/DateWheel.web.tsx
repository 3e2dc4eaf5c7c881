import { View } from 'react-native';
import type { DateWheelProps } from './DateWheel';
import { WheelColumn } from './WheelColumn.web';
import { clampDate, wheelColumns } from './wheelColumns';

export function DateWheel({ date, onDateChange, style, testID, ...settings }: DateWheelProps) {
  return (
    <View style={[{ flexDirection: 'row', justifyContent: 'center' }, style]} testID={testID}>
      {wheelColumns(date, settings).map(({ name, rows, selected }) => (
        <WheelColumn
          key={name}
          name={name}
          rows={rows}
          selected={selected}
          onSelect={(index) => onDateChange(clampDate(rows[index]!.date, settings))}
        />
      ))}
    </View>
  );
}
