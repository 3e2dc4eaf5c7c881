/*
 * Draws the two date fields of a period and, below them, the text of its fault. It keeps no state:
 * each change goes to the parent as a whole new period, and the parent hands back the period and
 * its fault.
 */
import { DateTime } from 'luxon';
import { View } from 'react-native';
import { DateFieldWithPicker } from '@/design-system/form/DateFieldWithPicker';
import { FormError } from '@/design-system/form/FormError';
import { i18n } from '@/localisation/v1/i18n';
import { FormField, formStyles } from '../sheet/form';
import type { Period, PeriodFault } from './Period';

const faultTestIDs: Record<PeriodFault, string> = {
  fromDateBeforeToDate: 'invalid-date-order',
  periodInFuture: 'invalid-from-date',
  periodTooLong: 'invalid-period-duration',
};

interface Props {
  period: Period;
  onChange(period: Period): void;
  fault?: PeriodFault;
}

export function RangePicker({ period, onChange, fault }: Props) {
  const { historyRangePicker: labels, downloadHistory } = i18n.screens.emv;

  // Called as a function and not used as a component, because a component made anew on each render
  // would lose its state. A picked date is cut to the start of its day, as `Period` requires, and
  // the other end is kept.
  const field = (end: keyof Period, testID: string) => (
    <FormField label={labels[end]}>
      <DateFieldWithPicker
        date={period[end]}
        onDateChange={(date) => onChange({ ...period, [end]: date.startOf('day') })}
        minDate={DateTime.local(2000)}
        maxDate={DateTime.now().endOf('year')}
        style={fault && formStyles.invalidField}
        testID={testID}
      />
    </FormField>
  );

  return (
    <View style={formStyles.panel}>
      {field('fromDate', 'from-date')}
      {field('toDate', 'to-date')}
      {fault && <FormError testID={faultTestIDs[fault]}>{downloadHistory.error[fault]}</FormError>}
    </View>
  );
}
