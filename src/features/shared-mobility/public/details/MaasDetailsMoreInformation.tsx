/*
 * Tells what a vehicle costs: the provider's fare text, the lowest fare, and a link that opens all
 * fares for the same location. It draws nothing for a facility without metadata.
 */
import { StyleSheet, View } from 'react-native';
import { euroAmountToCents, toEuro } from '@/app/formatting/money';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { InfoLink } from '@/design-system/cards/InfoLink';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { MaasLocation } from '../facilities/MaasLocation';
import { DetailsCard } from './DetailsCard';

export function MaasDetailsMoreInformation({ maasLocation }: { maasLocation: MaasLocation }) {
  const navigator = useAppNavigator();
  const { metadata } = maasLocation.facility;
  // Has to stay below useAppNavigator, because React requires the same hooks in the same order at
  // every render, also when metadata comes or goes.
  if (!metadata) return null;

  const { moreInformation, fareFrom, allFares } = i18n.map.maasDetails;
  // The minimum fare is in euros and toEuro is given cents, so 1.3 is turned into 130 before it is
  // formatted.
  return (
    <DetailsCard title={moreInformation} testID="maas-more-information">
      <Text>{metadata.fareInfo}</Text>
      <View style={styles.fares}>
        <View>
          <Text variant="label">{fareFrom}</Text>
          <Text variant="heading4">{toEuro(euroAmountToCents(metadata.minimumFare), true)}</Text>
        </View>
        <InfoLink text={allFares} onPress={() => navigator.showMaasFaresModal(maasLocation)} testID="all-fares-link" />
      </View>
    </DetailsCard>
  );
}

const styles = StyleSheet.create({
  fares: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: styleConsts.spacing8 },
});
