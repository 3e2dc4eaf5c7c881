/*
 * Shows the customer's products in tabs by product type, with a button below them that opens a
 * prompt for the account site. One query delivers both the types and the products. The pressed tab
 * is the only state kept here and merely filters what is already loaded, so changing tabs sends no
 * request.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { QueryView } from '@/design-system/query-view/QueryView';
import { withData } from '@/design-system/query-view/withData';
import { Screen } from '@/design-system/screens/Screen';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { TopTabsSelector } from '@/features/shop/public/TopTabsSelector';
import { i18n } from '@/localisation/v1/i18n';
import { useAccountQuery } from '../loading/useAccountQuery';
import { MijnVelunoPage } from '../public/site/accountSite';
import { openMijnVelunoPrompt } from '../public/site/openMijnVelunoPrompt';
import { accountStyles } from '../views/accountStyles';
import { MijnVelunoProductCard } from './MijnVelunoProductCard';

export function MijnVelunoOrdersScreen() {
  const query = useAccountQuery(['products'], (service) => service.getMyProducts());
  // Stays undefined until a tab is pressed, so that the default can follow from the loaded types
  // without being copied into state.
  const [chosenType, setChosenType] = useState<string>();
  const productTypes = query.data?.productTypes ?? [];
  // With types ['P', 'J'] and nothing pressed this is 'P', and after a press on the second tab it
  // is 'J'. Before the answer, or without any types, it is undefined and the tabs are left out.
  const selectedType = chosenType ?? productTypes[0];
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
        <QueryView query={withData(query, query.data?.products)} nothing={{ message: texts.noProductsFound }}>
          {(products) =>
            products
              .filter(({ productType }) => productType === selectedType)
              .map((product) => <MijnVelunoProductCard key={product.cardProductId} product={product} />)
          }
        </QueryView>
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

/**
 * Any type other than J or P goes by the webshop name, so the label does not identify a tab; its
 * id does.
 */
function nameOfType(productType: string): string {
  const names = i18n.screens.mijnVeluno.orders.productType;
  if (productType === 'J') return names.yearSubscribtion;
  return productType === 'P' ? names.proposition : names.webshop;
}

const styles = StyleSheet.create({
  manage: { alignSelf: 'flex-end' },
});
