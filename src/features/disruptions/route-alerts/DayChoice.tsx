/*
 * Lets the traveller switch route alerts on or off for each day of the week. The buttons keep no
 * state of their own: a press dispatches to the store, and the changed list of days comes back
 * through the selector to set their values.
 */
import { StyleSheet, View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { dayslots } from '@/app/travel-information/slots';
import { PreRedesignToggleButton } from '@/design-system/buttons/PreRedesignToggleButton';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';
import { fontScale } from '@/platform/text-size/fontScale';
import { pingelStore } from '../public/route-alerts/pingelStore';
import { ChoiceCard } from './ChoiceCard';

export function DayChoice() {
  const { setDay } = useService(pingelStore).actions;
  const dispatch = useAppDispatch();
  const days = useAppSelector((state) => state.pingel.days);

  return (
    <ChoiceCard title={i18n.screens.pingel.days} question={i18n.screens.pingel.daysInfo}>
      <View style={styles.week}>
        {dayslots.map((day) => (
          <PreRedesignToggleButton
            key={day}
            text={i18n.generic.weekdaysShort[day]}
            value={days.includes(day)}
            onChange={(value) => dispatch(setDay({ day, value }))}
            style={[styles.day, { flexBasis: narrowestDay * fontScale() }]}
            textStyle={styles.dayText}
            testID={day}
          />
        ))}
      </View>
    </ChoiceCard>
  );
}

/** Seven of them stand in one row, also on the smallest phone; large text makes it two. */
const narrowestDay = 31;

/**
 * The days grow from their basis to fill the row. Seven of 31 take 217 plus six gaps; at a font
 * scale of 2 they take 434 plus the gaps, and wrap where that doesn't fit. Without padding or a
 * minimum width, the basis decides.
 */
const styles = StyleSheet.create({
  week: { flexDirection: 'row', flexWrap: 'wrap', gap: styleConsts.spacing4 },
  day: { flexGrow: 1, minWidth: 0, paddingHorizontal: 0 },
  dayText: { fontSize: 14 },
});
