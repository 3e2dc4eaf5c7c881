import { StyleSheet, View } from 'react-native';
import { toEuro } from '@/app/formatting/money';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { type FareLine, getFareText, type LegFareDetails } from './fareLines';

export function JourneyDetailsLegFares({ legsFareDetails }: { legsFareDetails: LegFareDetails[] }) {
  return (
    <Card backgroundColor={Colors.clearBlue} padding={styleConsts.spacing12} style={styles.card} testID="leg-fares">
      {legsFareDetails.map((details, position) => (
        <LegFaresDetails key={position} details={details} />
      ))}
    </Card>
  );
}

function LegFaresDetails({ details }: { details: LegFareDetails }) {
  const operators = details.operators.length > 0 ? ` (${details.operators.join(', ')})` : '';
  return (
    <View>
      <Text variant="labelBold">{`${details.fromStopName} - ${details.toStopName}${operators}`}</Text>
      <LegFares legsFares={details.fares} />
    </View>
  );
}

function LegFares({ legsFares }: { legsFares: FareLine[] }) {
  if (legsFares.length === 0) {
    return (
      <Text variant="label" testID="unknown-fare">
        {i18n.planner.journey.fares.tariff.unknown}
      </Text>
    );
  }
  return legsFares.map((line, position) => (
    <View key={position} style={[styles.line, position > 0 && styles.separated]}>
      <Text variant="label" style={styles.name}>
        {getFareText(line)}
      </Text>
      <Text variant="label">{toEuro(line.priceInCents, true)}</Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  card: { gap: styleConsts.spacing16 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: styleConsts.spacing12, paddingVertical: 4 },
  separated: { borderTopWidth: 1, borderTopColor: Colors.heavenBlue },
  name: { flexShrink: 1 },
});
