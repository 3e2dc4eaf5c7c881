import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { MultiTicketingProduct } from '@/features/shop/public/attractions/multiTicketingProduct';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';

/** Offers the tickets of the attraction at which a journey ends. */
export function JourneyMultiTicketCTA({ venue }: { venue: MultiTicketingProduct }) {
  const navigator = useAppNavigator();
  const { title, caption } = i18n.planner.journey.multiTicketing;
  return (
    <PressableWithOnPressedStyle
      onPress={() => navigator.showMultiTicketingModal(venue)}
      onPressedColor={Colors.deepOcean}
      style={styles.banner}
      testID="multi-ticket-button"
    >
      <Icons.barcodeTicket fill={Colors.white} style={iconSizeStyles.extraLarge} />
      <View style={flexStyles.flex1}>
        <Text variant="paragraphBold" color={Colors.white}>
          {formatString(title, { venue: venue.name })}
        </Text>
        <Text variant="label" color={Colors.white}>
          {caption}
        </Text>
      </View>
      <Icons.chevronRight fill={Colors.white} style={iconSizeStyles.small} />
    </PressableWithOnPressedStyle>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    margin: styleConsts.spacing12,
    padding: styleConsts.spacing12,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.brandBlue,
  },
});
