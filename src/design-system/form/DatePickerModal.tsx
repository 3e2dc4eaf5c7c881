import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@/app/formatting/texts';
import { i18n } from '@/localisation/v2/i18n';
import { DateWheel } from '@/platform/date-wheel/DateWheel';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import { TextButton } from '../buttons/TextButton';
import { Colors } from '../colors/Colors';
import { Modal } from '../modals/Modal';
import { styleConsts } from '../style/styleConsts';

interface DatePickerModalProps {
  visible: boolean;
  date: DateTime;
  /** Runs at every turn of the wheel; closing the picker takes nothing back. */
  onDateChange: (date: DateTime) => void;
  onCancel: () => void;
  onConfirm: () => void;
  minDate?: DateTime;
  maxDate?: DateTime;
  testID?: string;
}

export function DatePickerModal({
  visible,
  date,
  onDateChange,
  onCancel,
  onConfirm,
  minDate,
  maxDate,
  testID,
}: DatePickerModalProps) {
  const isIos = operatingSystem() === 'ios';
  return (
    <Modal
      isVisible={visible}
      backdropColor={Colors.deepOcean}
      onBackdropPress={onCancel}
      onBackButtonPress={onCancel}
      onSwipeDown={isIos ? onCancel : undefined}
      style={isIos ? styles.atBottom : styles.centred}
      accessibilityLabel={i18n.components.datePicker.accessibilityLabel}
    >
      <View style={[styles.content, !isIos && styles.rounded]}>
        <DateWheel
          mode="date"
          locale={i18n.getLanguage()}
          date={date}
          onDateChange={onDateChange}
          minimumDate={minDate}
          maximumDate={maxDate}
          style={styles.wheel}
          testID={testID}
        />
        <View style={styles.buttons}>
          <TextButton
            variant="secondary"
            text={i18n.general.select}
            onPress={onConfirm}
            hitSlop={10}
            style={styles.select}
            testID={`${testID ?? 'date-picker-modal'}-accept`}
          />
          <TextButton
            variant="outline"
            text={capitalizeFirstLetter(i18n.time.relativeDay.today)}
            onPress={() => {
              onDateChange(DateTime.now());
              onConfirm();
            }}
            style={styles.today}
            testID="set-time-now"
          />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  atBottom: { margin: styleConsts.spacing16, justifyContent: 'flex-end' },
  centred: { margin: styleConsts.spacing16, justifyContent: 'center' },
  content: { backgroundColor: Colors.white, padding: styleConsts.spacing12, rowGap: styleConsts.spacing16 },
  rounded: { borderRadius: styleConsts.borderRadius12 },
  wheel: { alignSelf: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: styleConsts.spacing8 },
  // Two thirds and one third, and one above the other where large text leaves no room.
  select: { flexGrow: 2, flexBasis: '60%' },
  today: { flexGrow: 1, paddingHorizontal: styleConsts.spacing4 },
});
