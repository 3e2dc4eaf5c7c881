/*
 * Fills the general offer banner for one attraction: the venue's name goes into the title, and a
 * press opens the ticket modal. The same product object serves both, so the modal opens for the
 * venue that the banner names.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import type { MultiTicketingProduct } from '@/features/shop/public/attractions/multiTicketingProduct';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { OfferBanner } from '../public/OfferBanner';

/** Offers the tickets of the attraction at which a journey ends. */
export function JourneyMultiTicketCTA({ venue }: { venue: MultiTicketingProduct }) {
  const navigator = useAppNavigator();
  // The title is a template with a place for the venue's name, while the caption is shown as it
  // stands.
  const { title, caption } = i18n.planner.journey.multiTicketing;
  // The margin sits on a view around the banner, and the chevron goes in as the banner's child.
  return (
    <View style={styles.place}>
      <OfferBanner
        icon={Icons.barcodeTicket}
        title={formatString(title, { venue: venue.name })}
        description={caption}
        onPress={() => navigator.showMultiTicketingModal(venue)}
        testID="multi-ticket-button"
      >
        <Icons.chevronRight fill={Colors.white} style={iconSizeStyles.small} />
      </OfferBanner>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { margin: styleConsts.spacing12 },
});
