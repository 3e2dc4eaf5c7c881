import type { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabSelector } from '@/design-system/buttons/TabSelector';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Modal } from '@/design-system/modals/Modal';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { DateWheel } from '@/platform/date-wheel/DateWheel';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import { JourneyDateTime } from '../planning/JourneyDateTime';
import type { TimeOptions } from '../planning/JourneyOptions';

interface Props {
  visible: boolean;
  value: TimeOptions;
  onCancel: () => void;
  onConfirm: (value: TimeOptions) => void;
  maximumDate?: DateTime;
  minimumDate?: DateTime;
}

export function JourneyDateTimePicker({ visible, value, onCancel, onConfirm, maximumDate, minimumDate }: Props) {
  // "now" stays "now" until the wheel is turned.
  const [dateTime, setDateTime] = useState(value.dateTime);
  const [direction, setDirection] = useState(value.direction);
  const placing = operatingSystem() === 'ios' ? atTheBottom : inTheMiddle;
  const texts = i18n.planner.dateTimePicker;

  return (
    <Modal
      isVisible={visible}
      backdropColor={Colors.deepOcean}
      onBackdropPress={onCancel}
      style={placing.frame}
      accessibilityLabel={texts.title}
      testID="modal"
    >
      <View style={[styles.content, placing.content]}>
        <TabSelector
          tabs={[
            { id: 'Departure', label: texts.departure },
            { id: 'Arrival', label: texts.arrival },
          ]}
          selected={direction}
          onTabPress={setDirection}
        />
        <DateWheel
          mode="datetime"
          date={dateTime.toDateTime()}
          onDateChange={(changed) => setDateTime(new JourneyDateTime(changed))}
          locale={i18n.getLanguage()}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          style={styles.wheel}
          testID="date-picker"
        />
        <View style={styles.buttons}>
          <TextButton
            variant="secondary"
            text={i18n.general.select}
            hitSlop={10}
            onPress={() => onConfirm({ dateTime, direction })}
            style={styles.select}
            testID="accept"
          />
          <TextButton
            variant="outline"
            text={i18n.time.now}
            onPress={() => onConfirm({ dateTime: JourneyDateTime.Now, direction })}
            style={styles.now}
            testID="set-time-now"
          />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { gap: styleConsts.spacing16, paddingVertical: styleConsts.spacing16, backgroundColor: Colors.white },
  wheel: { alignSelf: 'center' },
  buttons: { flexDirection: 'row', gap: styleConsts.spacing12, paddingHorizontal: styleConsts.spacing16 },
  select: { flex: 2 },
  now: { flex: 1 },
});

const inTheMiddle = StyleSheet.create({
  frame: {},
  content: { borderRadius: styleConsts.borderRadius12 },
});

const atTheBottom = StyleSheet.create({
  frame: { justifyContent: 'flex-end', margin: 0 },
  content: { paddingBottom: styleConsts.screenBottomPadding },
});
