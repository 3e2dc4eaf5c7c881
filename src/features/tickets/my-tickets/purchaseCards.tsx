/*
 * Draws the cards of paid tickets, those activated and those still to be activated. Both exported
 * components work out a caption, one dated fact and a barcode button, and pass them to a shared
 * private card that adds the name, the icon and the testID. That card gives `SmallTicket` no
 * `onPress`, so a press counts on the button in the right stub and not on the card as a whole.
 */
import { DateTime, type DateTimeFormatOptions } from 'luxon';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { toLocalString } from '@/app/formatting/dateTexts';
import { useAppSelector } from '@/app/store/useAppSelector';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { iconStubOf } from '../public/cards/productIcons';
import { getBarcodeProductName } from '../public/cards/productNames';
import { SmallTicket } from '../public/cards/SmallTicket';
import { SmallTicketBodyName } from '../public/cards/smallTicketTexts';
import { isGroupTicketProduct } from '../public/records/product';
import type { ActivatedPurchase, PaidPurchase, UnactivatedPurchase, WithProduct } from '../public/records/purchase';
import { barcodeSelectors } from '../public/store/barcodeSelectors';
import { BarcodeActivated, BarcodePurchased } from './barcodeStubs';
import { CardFact } from './CardFact';

interface Props<Kind> {
  purchase: WithProduct<Kind>;
  onPress: () => void;
}

/**
 * `year` has to come after the spreads, because `DATE_SHORT` brings a numeric year of its own:
 * 2031 is then shown as 31.
 */
const shortMoment: DateTimeFormatOptions = { ...DateTime.DATE_SHORT, ...DateTime.TIME_24_SIMPLE, year: '2-digit' };

export function ActivatedTicket({ purchase, onPress }: Props<ActivatedPurchase>) {
  const { product, expiresOn } = purchase;
  return (
    <PurchaseCard
      purchase={purchase}
      caption={isGroupTicketProduct(product.id) ? product.description : i18n.shop.withVeluno}
      fact={<CardFact label={i18n.shop.ticketCarousel.validUntil} value={toLocalString(expiresOn, shortMoment)} />}
      right={<BarcodeActivated name={getBarcodeProductName(product)} onPress={onPress} />}
    />
  );
}

export function NotActivatedTicket({ purchase, onPress }: Props<UnactivatedPurchase>) {
  const lastDay = toLocalString(purchase.lastFullDay, DateTime.DATE_SHORT);
  // Whatever the selector returns other than undefined counts as an activation. The card then
  // offers to show the barcode, although the purchase it was given is still an unactivated one.
  const isActivating = useAppSelector(barcodeSelectors.getActivation(purchase.id)) !== undefined;
  const Stub = isActivating ? BarcodeActivated : BarcodePurchased;
  return (
    <PurchaseCard
      purchase={purchase}
      caption={purchase.product.description}
      fact={<CardFact label={i18n.shop.myTickets.activateBefore} value={lastDay} isDeadline />}
      right={<Stub name={getBarcodeProductName(purchase.product)} onPress={onPress} />}
    />
  );
}

interface PurchaseCardProps {
  purchase: WithProduct<PaidPurchase>;
  caption: string;
  fact: ReactNode;
  right: ReactNode;
}

/**
 * A caption equal to the name is left out, as React draws nothing for `false`. Its `Text` stays in
 * place even then, since its `flexGrow` is what pushes the fact to the bottom of the card.
 */
function PurchaseCard({ purchase: { id, product }, caption, fact, right }: PurchaseCardProps) {
  const name = getBarcodeProductName(product);
  const body = (
    <>
      <SmallTicketBodyName name={name} />
      <Text variant="caption" style={styles.caption}>
        {caption !== name && caption}
      </Text>
      {fact}
    </>
  );
  return <SmallTicket {...iconStubOf(product)} body={body} right={right} testID={`ticket_${product.id}_${id}`} />;
}

const styles = StyleSheet.create({
  caption: { flexGrow: 1, marginBottom: styleConsts.spacing4 },
});
