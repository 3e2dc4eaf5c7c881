/*
 * Lists the group tickets on sale: the hook supplies the products of one category, QueryView draws
 * them once there are some, and each becomes a card that buys it.
 */
import { Icons } from '@/design-system/icons/Icons';
import { QueryView } from '@/design-system/query-view/QueryView';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { groupTicketsCategory } from '@/features/tickets/public/records/product';
import { i18n } from '@/localisation/v2/i18n';
import { pageStyles } from '../pageStyles';
import { PageHeading } from '../tab/PageHeading';
import { ProductCard } from './ProductCard';
import { useProductsOnSale } from './useProductsOnSale';

export function GroupTicketsScreen() {
  const products = useProductsOnSale(groupTicketsCategory);
  // The heading stands outside QueryView, so it is drawn whatever the state of the query. The icon
  // passed here takes precedence over the product's own in ProductCard.
  return (
    <ScrollViewScreen contentContainerStyle={pageStyles.content}>
      <PageHeading {...i18n.shop.groupTickets} howItWorks={i18n.shop.groupDayTicket.howItWorks} />
      <QueryView query={products} nothing={i18n.shop.nothingOnSale}>
        {(onSale) => onSale.map((product) => <ProductCard key={product.id} product={product} icon={Icons.group} />)}
      </QueryView>
    </ScrollViewScreen>
  );
}
