import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LoadFailure } from '@/design-system/cards/LoadFailure';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { LoadingScreen } from '@/design-system/screens/LoadingScreen';
import { Screen } from '@/design-system/screens/Screen';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { TopTabsSelector } from '@/features/shop/public/TopTabsSelector';
import { i18n } from '@/localisation/v1/i18n';
import { useAccountQuery } from '../loading/useAccountQuery';
import { MijnVelunoError } from '../public/client/MijnVelunoError';
import { MijnVelunoPage } from '../public/site/accountSite';
import { openMijnVelunoPrompt } from '../public/site/openMijnVelunoPrompt';
import { accountStyles } from '../views/accountStyles';
import { MijnVelunoProductCard } from './MijnVelunoProductCard';

export function MijnVelunoOrdersScreen() {
  const { data, error, isLoading, reload } = useAccountQuery(['products'], (service) => service.getMyProducts());
  const [chosenType, setChosenType] = useState<string>();
  if (isLoading) return <LoadingScreen />;

  const { products = [], productTypes = [] } = data ?? {};
  const selectedType = chosenType ?? productTypes[0];
  const hasNoProducts = error === MijnVelunoError.noProductsFound;
  const texts = i18n.screens.mijnVeluno.orders;

  return (
    <Screen testID="MijnVelunoOrdersScreen">
      {selectedType !== undefined && (
        <TopTabsSelector
          tabs={productTypes.map((id) => ({ id, label: nameOfType(id) }))}
          selected={selectedType}
          onTabPress={setChosenType}
        />
      )}
      <ScrollViewScreen contentContainerStyle={accountStyles.page}>
        {products
          .filter(({ productType }) => productType === selectedType)
          .map((product) => (
            <MijnVelunoProductCard key={product.cardProductId} product={product} />
          ))}
        {hasNoProducts && <LumoraCard type="oeps" message={texts.noProductsFound} />}
        {!data && !hasNoProducts && <LoadFailure onRetry={reload} />}
        <TextButton
          variant="secondary"
          text={texts.manageBtn}
          onPress={() => openMijnVelunoPrompt(MijnVelunoPage.CARD_PRODUCT, 'v1')}
          style={styles.manage}
        />
      </ScrollViewScreen>
    </Screen>
  );
}

function nameOfType(productType: string): string {
  const names = i18n.screens.mijnVeluno.orders.productType;
  if (productType === 'J') return names.yearSubscribtion;
  return productType === 'P' ? names.proposition : names.webshop;
}

const styles = StyleSheet.create({
  manage: { alignSelf: 'flex-end' },
});
