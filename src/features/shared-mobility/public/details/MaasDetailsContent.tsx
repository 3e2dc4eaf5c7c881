/*
 * Stacks the cards with details of one location: what is available, fares, instructions for use
 * and opening hours. Each card picks what it needs from the same location, and the cards that rest
 * on provider metadata drop out where there is none. Developer mode adds a card with raw ids and
 * metadata at the end.
 */
import { StyleSheet, View } from 'react-native';
import { useIsDeveloperMode } from '@/app/settings/developerMode';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { MaasLocation } from '../facilities/MaasLocation';
import { DetailsCard } from './DetailsCard';
import { HowItWorks } from './HowItWorks';
import { MaasDetailsInformation } from './MaasDetailsInformation';
import { MaasDetailsMoreInformation } from './MaasDetailsMoreInformation';
import { MaasDetailsServiceHours } from './MaasDetailsServiceHours';

/** What a sheet tells of a shared vehicle or its station, below `MaasHeader`. */
export function MaasDetailsContent({ maasLocation }: { maasLocation: MaasLocation }) {
  const isDeveloperMode = useIsDeveloperMode();
  // Metadata may be missing, so HowItWorks is guarded here; the card with more information makes
  // the same check itself.
  const { metadata, serviceHours } = maasLocation.facility;
  return (
    <View style={styles.cards}>
      <MaasDetailsInformation maasLocation={maasLocation} />
      <MaasDetailsMoreInformation maasLocation={maasLocation} />
      {metadata && <HowItWorks howItWorks={metadata.howItWorks} />}
      <MaasDetailsServiceHours serviceHours={serviceHours} />
      {isDeveloperMode && <MaasDetailsDebugInfo maasLocation={maasLocation} />}
    </View>
  );
}

/**
 * The asset is optional, and a dash stands in for its id where a location has none.
 */
function MaasDetailsDebugInfo({ maasLocation: { facility, asset } }: { maasLocation: MaasLocation }) {
  return (
    <DetailsCard testID="maas-debug-info">
      <Text variant="labelBold">Debug info (dev mode only)</Text>
      <Text variant="label">{`Facility ID: ${facility.facilityId}`}</Text>
      <Text variant="label">{`Asset ID: ${asset?.assetId ?? '-'}`}</Text>
      {facility.metadata && <Text variant="caption">{JSON.stringify(facility.metadata)}</Text>}
    </DetailsCard>
  );
}

/**
 * Space kept free at the end of the content, because the sheet's footer lies over it and would
 * cover the last card. The number is fixed and not measured, so it has to change along with the
 * height of MaasDetailsFooter.
 */
const footerHeight = 78;

const styles = StyleSheet.create({
  cards: {
    gap: styleConsts.spacing8,
    paddingTop: styleConsts.spacing8,
    paddingHorizontal: styleConsts.spacing16,
    paddingBottom: footerHeight + styleConsts.spacing8,
  },
});
