/*
 * Chooses the two halves of a ticket from its record in the store and the state of its activation,
 * and spreads them into the template. Each situation has a helper that returns a topContent and a
 * bottomContent: loading, still to activate, waiting for the barcode, and activated. Pressing the
 * button only starts useActivation; what follows arrives through the selectors, which render the
 * next situation.
 */
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Spinner } from '@/design-system/spinner/Spinner';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Announcement } from '@/design-system/typography/Announcement';
import { i18n } from '@/localisation/v2/i18n';
import { StepFocus } from '@/platform/keyboard-focus/StepFocus';
import { getTicketProductIcon } from '../public/cards/productIcons';
import type { Product } from '../public/records/product';
import type { UnactivatedPurchase, WithProduct } from '../public/records/purchase';
import { isUnactivatedPurchase } from '../public/records/purchasePredicates';
import type { ActivatedTicket } from '../public/records/ticket';
import { barcodeSelectors } from '../public/store/barcodeSelectors';
import { BigTicketTemplate } from './BigTicketTemplate';
import { IndexIndicator } from './IndexIndicator';
import { ProductDescription, ProductName } from './productTexts';
import { ToActivateBottom } from './ToActivateBottom';
import { TopContentActivatedTicket } from './TopContentActivatedTicket';
import { ActivatedTicketExpiresOn, NotActivatedPurchaseActivateBefore } from './ticketDates';
import { useActivation } from './useActivation';

/** What an inspector gets to see; before that, the button that activates it. It follows the store. */
export function BigTicket({ purchaseOrTicketId, testID }: { purchaseOrTicketId: string; testID?: string }) {
  const item = useAppSelector(barcodeSelectors.getPurchaseOrActivatedTicket(purchaseOrTicketId));
  const activation = useAppSelector(barcodeSelectors.getActivation(purchaseOrTicketId));
  const activate = useActivation(purchaseOrTicketId);
  // Without a record there is no product to take an icon from, so a general ticket icon stands in.
  const Icon = item ? getTicketProductIcon(item.product) : Icons.barcodeTicket;

  const halves = () => {
    // The order of these checks matters. 'asked' comes before the kind of record, so the button
    // makes way for a spinner while the request is under way and can't be pressed a second time.
    if (!item || activation === 'asked') return loadingHalves(item?.product);
    // A ticket that is already activated shows its barcode even if the activation still says
    // 'accepted' or 'unanswered'.
    if (!isUnactivatedPurchase(item)) return activatedHalves(item);
    // What is left is a purchase without a barcode. With no activation known it gets the button;
    // otherwise it gets the notice that fits.
    return activation ? waitingHalves(item.product, activation) : toActivateHalves(item, activate);
  };
  // The step follows the same order of importance: an activated record counts as 'activated'
  // whatever the activation says, and a purchase that nobody has tried to activate is 'none'.
  return (
    <StepFocus step={item && !isUnactivatedPurchase(item) ? 'activated' : (activation ?? 'none')}>
      <BigTicketTemplate icon={<Icon fill={Colors.squidInk} style={styles.icon} />} {...halves()} testID={testID} />
    </StepFocus>
  );
}

/**
 * The product is undefined only while there is no record. During 'asked' it is known, so the name
 * and description stay in place below the spinner, still with the text for a ticket that isn't
 * activated.
 */
function loadingHalves(product: Product | undefined) {
  return {
    topContent: <Spinner />,
    bottomContent: (
      <>
        {product && <ProductName product={product} />}
        {product && <ProductDescription product={product} />}
        <Spinner />
      </>
    ),
  };
}

function toActivateHalves(purchase: WithProduct<UnactivatedPurchase>, activate: () => void) {
  return {
    topContent: <ToActivateBottom onPress={activate} />,
    bottomContent: (
      <>
        <ProductName product={purchase.product} />
        <ProductDescription product={purchase.product} />
        <NotActivatedPurchaseActivateBefore purchase={purchase} />
      </>
    ),
  };
}

/** The polling of My Tickets brings the barcode, or the news that there is nothing to wait for. */
function waitingHalves(product: Product, activation: 'unanswered' | 'accepted') {
  // Two reasons to wait have two notices: 'accepted' tells that the barcode is delayed,
  // 'unanswered' that no answer came. The description is already that of an activated product,
  // although the record is still a purchase.
  const { activationUnanswered, barcodeDelayed } = i18n.shop.ticketCarousel;
  return {
    topContent: (
      <>
        <Spinner />
        <Announcement variant="paragraphBold" align="center" maxFontSizeMultiplier={1.2} style={styles.notice}>
          {activation === 'accepted' ? barcodeDelayed : activationUnanswered}
        </Announcement>
      </>
    ),
    bottomContent: (
      <>
        <ProductName product={product} />
        <ProductDescription product={product} activated />
      </>
    ),
  };
}

/**
 * A ticket on its own gets no indicator, since "1 out of 1" would tell nothing.
 */
function activatedHalves(ticket: WithProduct<ActivatedTicket>) {
  const { product, index, totalNumberOfTickets, expiresOn } = ticket;
  return {
    topContent: <TopContentActivatedTicket ticket={ticket} />,
    bottomContent: (
      <>
        <ProductName product={product} />
        {totalNumberOfTickets > 1 && (
          <IndexIndicator currentIndex={index} numberOfItems={totalNumberOfTickets} testID="index-indicator" />
        )}
        <ProductDescription product={product} activated />
        <ActivatedTicketExpiresOn expiresOn={expiresOn} />
      </>
    ),
  };
}

const styles = StyleSheet.create({
  icon: { width: 40, height: 40 },
  notice: { margin: styleConsts.spacing16 },
});
