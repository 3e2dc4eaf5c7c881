import { Icons } from '@/design-system/icons/Icons';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { groupTicketsCategory } from '@/features/tickets/public/records/product';
import { i18n } from '@/localisation/v2/i18n';
import { pageStyles } from '../pageStyles';
import { SpinnerScreen } from '../SpinnerScreen';
import { PageHeading } from '../tab/PageHeading';
import { ProductCard } from './ProductCard';
import { useProductsOnSale } from './useProductsOnSale';

export function GroupTicketsScreen() {
  const { products, isLoading } = useProductsOnSale(groupTicketsCategory);
  if (isLoading) return <SpinnerScreen />;
  return (
    <ScrollViewScreen contentContainerStyle={pageStyles.content}>
      <PageHeading {...i18n.shop.groupTickets} howItWorks={i18n.shop.groupDayTicket.howItWorks} />
      {products.map((product) => (
        <ProductCard key={product.id} product={product} icon={Icons.group} />
      ))}
    </ScrollViewScreen>
  );
}
