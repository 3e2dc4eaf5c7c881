/*
 * Asks in a modal in which of two web shops the subscription is to be ordered. A press only
 * records the choice, which hides the modal; the parent hears of it when the hiding has ended. The
 * choice is not reset here, so the parent has to unmount the selector before it can ask again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Modal } from '@/design-system/modals/Modal';
import { OvpayLogo } from '@/design-system/pictures/OvpayLogo';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import type { FlexSubscription } from './FlexService';
import { ShopCard } from './ShopCard';

export type Shop = 'ovpay' | 'ovchipcard';

interface Props {
  subscription: FlexSubscription;
  onSelect: (shop: Shop) => void;
  onCancel: () => void;
}

/** Reports the choice once it has gone: an iPhone can't bring up the web view's sheet while this one is still leaving. */
export function ShopSelector({ subscription, onSelect, onCancel }: Props) {
  // Undefined while the traveller is still choosing, false after a press beside the cards, and
  // otherwise the chosen shop.
  const [choice, setChoice] = useState<Shop | false>();
  // The first press wins, also when it was a cancellation, since ?? replaces undefined but not
  // false. After 'ovpay', a press on the backdrop while the modal is leaving changes nothing.
  const choose = (made: Shop | false) => setChoice((earlier) => earlier ?? made);
  const { chooseShop, shops } = i18n.shop.flex;

  const cardOf = (shop: Shop) => ({
    name: shops[shop].name,
    description: shops[shop].description,
    buttonText: shops[shop].button,
    onSelect: () => choose(shop),
  });

  return (
    <Modal
      isVisible={choice === undefined}
      backdropColor={Colors.deepOcean}
      onBackdropPress={() => choose(false)}
      onModalHide={() => (choice ? onSelect(choice) : onCancel())}
      accessibilityLabel={subscription.displayName}
    >
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        <Text>{formatString(chooseShop, { productName: subscription.displayName })}</Text>
        <ShopCard Logo={OvpayLogo} {...cardOf('ovpay')} />
        <ShopCard Logo={Icons.ovChipSymbol} {...cardOf('ovchipcard')} />
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 0, borderRadius: styleConsts.borderRadius8, backgroundColor: Colors.white },
  content: { gap: styleConsts.spacing12, padding: styleConsts.spacing16 },
});
