/*
 * Shows the name and the info of a timeslot in one row, and exports the lookup of these texts for
 * callers that need the name alone, such as for an accessibility label.
 */
import { StyleSheet, View } from 'react-native';
import { timeslots } from '@/app/travel-information/slots';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';

export function TimeslotLabel({ timeslot }: { timeslot: string }) {
  const { name, info } = getTimeslotTexts(timeslot);
  return (
    <View style={styles.label}>
      <Text variant="paragraphBold">{name}</Text>
      <Text>{info}</Text>
    </View>
  );
}

/** The texts go by a slot's position in the list. */
export function getTimeslotTexts(timeslot: string): { name: string; info: string } {
  const { slot } = i18n.screens.pingel.timeslots;
  // The first slot in timeslots reads key 0, the second key 1, so a change in the order of that
  // list needs the same change in the texts. The slot must be in the list: for another value
  // indexOf gives -1, which the cast hides from the type check.
  return slot[timeslots.indexOf(timeslot) as keyof typeof slot];
}

const styles = StyleSheet.create({
  label: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: styleConsts.spacing12,
  },
});
