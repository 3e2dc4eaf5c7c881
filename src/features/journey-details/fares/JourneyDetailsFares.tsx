import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toEuro } from '@/app/formatting/money';
import type { FareInfo } from '@/app/travel-information/fare';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { BuyTicketButton } from './BuyTicketButton';
import { mapToLegFaresDetails } from './fareLines';
import { JourneyDetailsLegFares } from './JourneyDetailsLegFares';
import { LinkToOvBalance } from './LinkToOvBalance';
import { TextCollapsable } from './TextCollapsable';

export function JourneyDetailsFares({ fareInfo }: { fareInfo: FareInfo }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const details = mapToLegFaresDetails(fareInfo);
  const { tripPrice, tripPriceDescription, showDetailsCollapsable } = i18n.planner.journey.fares;
  return (
    <View style={styles.block} testID="journey-details-fares">
      <View style={styles.heading}>
        <Text variant="heading5" style={styles.title}>
          {tripPrice}
        </Text>
        <Text variant="heading5">{toEuro(fareInfo.fullPriceEuroCents, true)}</Text>
      </View>
      <Text variant="label">{tripPriceDescription}</Text>
      {details.length > 0 && (
        <TextCollapsable
          text={showDetailsCollapsable.text}
          accessibilityLabel={showDetailsCollapsable.accessibilityLabel}
          isExpanded={isExpanded}
          setIsExpanded={setIsExpanded}
          testID="details-collapsable"
        />
      )}
      {isExpanded && <JourneyDetailsLegFares legsFareDetails={details} />}
      <LinkToOvBalance />
      <BuyTicketButton />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: styleConsts.spacing16, paddingTop: styleConsts.spacing24 },
  heading: { flexDirection: 'row', justifyContent: 'space-between', gap: styleConsts.spacing12 },
  title: { flexShrink: 1 },
});
