/*
 * Draws a link that counts the pickup places for the leg's departure and, when pressed, opens the
 * picker and hands the chosen place to the replanning. The count comes from a query made here,
 * whereas the replanning and its progress belong to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { getQuantityString } from '@/app/formatting/texts';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Pressable } from '@/design-system/pressable/Pressable';
import { Spinner } from '@/design-system/spinner/Spinner';
import { Text } from '@/design-system/typography/Text';
import { usePickupLocationsQuery } from '@/features/shared-mobility/public/facilities/useMaasLocationsQuery';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import type { LegProps } from '../legs/mapToLegProps';
import type { PickupReplanning } from './useReplanJourneyWithPickup';

interface Props {
  leg: Pick<LegProps, 'transportType' | 'departure'>;
  replanning: PickupReplanning;
}

/** Offers the other places where the shared vehicle of this leg can be picked up. */
export function PickMaasPickupLocationLink({ leg: { transportType, departure }, replanning }: Props) {
  const { displayName, coordinate } = departure;
  const { maasPickupLocationPicker } = useAppNavigator();
  const { data, isLoading } = usePickupLocationsQuery(coordinate, transportType);
  // The query and the replanning share one spinner, so the link can't be pressed again while a new
  // journey is on its way.
  if (isLoading || replanning.isReplanning) {
    return (
      <View style={styles.row}>
        <Spinner size="small" />
      </View>
    );
  }
  // Without data after loading there is nothing to offer. An empty list does pass, and gives a
  // count of 0.
  if (!data) return null;

  // The second handler catches only a rejection of the picker, which leaves the journey as it was.
  // A failed replanning shows in the replanning's own state, not in this promise.
  const pick = () =>
    maasPickupLocationPicker.pickPickupLocation({ location: { displayName, coordinate }, transportType }).then(
      ({ maasLocationId }) => replanning.replanJourneyWithPickup(maasLocationId),
      () => {},
    );
  const count = data.length;
  return (
    <Pressable onPress={pick} style={styles.row} testID="pickup-location-link">
      <Text variant="link">
        {formatString(getQuantityString(i18n.planner.journey.replanWithPickup.available, count), { count })}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 28, alignItems: 'flex-start', justifyContent: 'center' },
});
