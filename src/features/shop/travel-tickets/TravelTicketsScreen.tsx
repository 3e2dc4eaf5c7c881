/*
 * Sells the travel tickets in two sections, day and night, whose order depends on the time. One
 * query supplies the products for both, and the sections divide them by id. Below them a button
 * opens the modal for an action code, and a selection made in there leads to the cart, just as a
 * press on a product does.
 */
import { Fragment, useState } from 'react';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { useCurrentTime } from '@/design-system/hooks/useCurrentTime';
import { Icons } from '@/design-system/icons/Icons';
import { QueryView } from '@/design-system/query-view/QueryView';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import {
  isNightBusTicket,
  shouldShowNightTicketOnTop,
  travelTicketsCategory,
} from '@/features/tickets/public/records/product';
import { i18n } from '@/localisation/v2/i18n';
import { ActionCodeModal } from '../action-code/ActionCodeModal';
import { pageStyles } from '../pageStyles';
import { PageHeading } from '../tab/PageHeading';
import { ProductCard } from './ProductCard';
import { useProductsOnSale } from './useProductsOnSale';

export function TravelTicketsScreen() {
  const navigator = useAppNavigator();
  const products = useProductsOnSale(travelTicketsCategory);
  // Follows the clock and not the products, so the sections can change places while the screen is
  // open.
  const isNightFirst = shouldShowNightTicketOnTop(useCurrentTime({ minutes: 5 }));
  const [isEnteringCode, setIsEnteringCode] = useState(false);

  // The filter below compares isNight with the result of isNightBusTicket, using ===. As one
  // section has true and the other false, a product lands in exactly one of them: none is lost and
  // none shown twice.
  const travel = { heading: i18n.shop.hourDayTickets, isNight: false };
  const night = { heading: i18n.shop.nightTickets, isNight: true };

  // The button for the action code stands outside QueryView, so a code can be entered even when no
  // products could be loaded.
  return (
    <>
      <ScrollViewScreen contentContainerStyle={pageStyles.content}>
        <QueryView query={products} nothing={i18n.shop.nothingOnSale}>
          {(onSale) =>
            (isNightFirst ? [night, travel] : [travel, night]).map(({ heading, isNight }) => (
              <Fragment key={heading.title}>
                <PageHeading {...heading} />
                {onSale
                  .filter(({ id }) => isNightBusTicket(id) === isNight)
                  .map((product) => (
                    <ProductCard key={product.id} product={product} />
                  ))}
              </Fragment>
            ))
          }
        </QueryView>
        <TextButton
          variant="secondary"
          text={i18n.shop.actionCode.button}
          iconLeft={Icons.plusCircle}
          numberOfLines={2}
          onPress={() => setIsEnteringCode(true)}
          style={pageStyles.apart}
        />
      </ScrollViewScreen>
      <ActionCodeModal
        isVisible={isEnteringCode}
        onClose={() => setIsEnteringCode(false)}
        onSelect={() => navigator.showShoppingCart()}
      />
    </>
  );
}
