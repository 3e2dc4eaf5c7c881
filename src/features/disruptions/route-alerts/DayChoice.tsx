import { View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { dayslots } from '@/app/travel-information/slots';
import { PreRedesignToggleButton } from '@/design-system/buttons/PreRedesignToggleButton';
import { i18n } from '@/localisation/v1/i18n';
import { pingelStore } from '../public/route-alerts/pingelStore';
import { ChoiceCard } from './ChoiceCard';
import { toggleStyles } from './toggleStyles';

export function DayChoice() {
  const { setDay } = useService(pingelStore).actions;
  const dispatch = useAppDispatch();
  const days = useAppSelector((state) => state.pingel.days);

  return (
    <ChoiceCard title={i18n.screens.pingel.days} question={i18n.screens.pingel.daysInfo}>
      <View style={toggleStyles.grid}>
        {dayslots.map((day) => (
          <PreRedesignToggleButton
            key={day}
            text={i18n.generic.weekdaysShort[day]}
            value={days.includes(day)}
            onChange={(value) => dispatch(setDay({ day, value }))}
            style={toggleStyles.toggle}
            testID={day}
          />
        ))}
      </View>
    </ChoiceCard>
  );
}
