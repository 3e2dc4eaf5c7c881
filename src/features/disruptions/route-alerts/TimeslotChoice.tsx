/*
 * Lists the chosen timeslots, each with a button to remove it, and opens a modal to add another.
 * The choice itself is in the store; the component keeps only whether the modal is open. Adding
 * and removing dispatch the same action with true or false, after which the list is worked out
 * again from the store.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { timeslots } from '@/app/travel-information/slots';
import { IconButton } from '@/design-system/buttons/IconButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';
import { pingelStore } from '../public/route-alerts/pingelStore';
import { AddPingelModal } from './AddPingelModal';
import { ChoiceCard } from './ChoiceCard';
import { getTimeslotTexts, TimeslotLabel } from './TimeslotLabel';

export function TimeslotChoice() {
  const { setTimeslot } = useService(pingelStore).actions;
  const dispatch = useAppDispatch();
  const pingel = useAppSelector((state) => state.pingel);
  const [isAdding, setIsAdding] = useState(false);

  // Filtering the full list, and not the stored one, gives the rows the order of timeslots
  // whatever the order of choosing: stored C, A out of A, B, C shows A, C. It also leaves out
  // stored values that the full list lacks, so an equal length further down means that nothing is
  // left to add.
  const chosen = timeslots.filter((timeslot) => pingel.timeslots.includes(timeslot));
  const texts = i18n.screens.pingel;
  // Shared by the two forms of the add button, of which one is shown at a time: with a text while
  // nothing is chosen, and as a bare icon after that. The const assertion keeps the size a literal
  // type instead of a plain string, so that it still fits the prop when spread.
  const addButton = {
    size: 'small',
    onPress: () => setIsAdding(true),
    style: styles.add,
    testID: 'timeslotAddBtn',
  } as const;

  // Saving both stores the slot and closes the modal. Closing it by onClose changes only isAdding
  // and leaves the stored choice as it was.
  function add(timeslot: string) {
    dispatch(setTimeslot({ timeslot, value: true }));
    setIsAdding(false);
  }

  return (
    <ChoiceCard title={texts.timeslot} question={texts.timeslotInfo}>
      {chosen.map((timeslot) => (
        <View key={timeslot} style={styles.row}>
          <TimeslotLabel timeslot={timeslot} />
          <IconButton
            icon={Icons.trashcan}
            variant="secondaryInverse"
            size="small"
            accessibilityLabel={`${i18n.generic.removeBtn}: ${getTimeslotTexts(timeslot).name}`}
            onPress={() => dispatch(setTimeslot({ timeslot, value: false }))}
            testID={`timeslot_${timeslot}`}
          />
        </View>
      ))}
      {chosen.length === 0 ? (
        <TextButton {...addButton} variant="primary" text={texts.addTimeSlotBtn} iconLeft={Icons.plus} />
      ) : (
        <IconButton
          {...addButton}
          icon={Icons.plus}
          accessibilityLabel={texts.addTimeSlotBtn}
          disabled={chosen.length === timeslots.length}
        />
      )}
      <AddPingelModal
        visible={isAdding}
        timeslots={timeslots}
        options={pingel}
        onClose={() => setIsAdding(false)}
        onSave={add}
      />
    </ChoiceCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12 },
  add: { alignSelf: 'flex-start' },
});
