/*
 * Draws the frame that the shop's pages share: a gradient header with the title, a button to the
 * tickets and the cart icon, below it the tabs, and then the page itself, passed in as children.
 * It holds no state of its own. The caller says which page is in front, and a press on a tab only
 * asks the navigator to go there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShopRoutes } from '@/app/navigation/routes';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { BrandGradientView } from '@/design-system/screens/BrandGradientView';
import { SafeInsetTop } from '@/design-system/screens/SafeInsetTop';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { TopTabsSelector } from '../public/TopTabsSelector';
import { shopScreens } from '../screens';
import { CartIcon } from './CartIcon';

type Page = keyof ShopRoutes;

/** The frame of the shop tab, round the page that is in front. */
export function ShopScreen({ page, children }: { page: Page; children: ReactNode }) {
  const navigator = useAppNavigator();
  // Object.keys returns plain strings, so the cast holds only as long as the keys of shopScreens
  // are route names. The tabs stand in the order in which shopScreens declares them, and options()
  // is called on each render to read the title.
  const tabs = (Object.keys(shopScreens) as Page[]).map((id) => ({ id, label: shopScreens[id].options().title }));
  return (
    <Screen>
      <BrandGradientView>
        <SafeInsetTop />
        <View style={styles.header}>
          <Text
            variant="heading3"
            color={Colors.white}
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            accessibilityRole="header"
            style={styles.title}
          >
            {i18n.shop.headerTitle}
          </Text>
          <TextButton
            variant="secondaryInverse"
            size="small"
            text={i18n.shop.myTicketsTitle}
            maxFontSizeMultiplier={1.2}
            onPress={() => navigator.showMyTickets()}
          />
          <CartIcon onPress={() => navigator.showShoppingCart()} />
        </View>
      </BrandGradientView>
      <TopTabsSelector tabs={tabs} selected={page} onTabPress={(id) => navigator.shop.navigateTo(id)} />
      {children}
    </Screen>
  );
}

/**
 * The title takes the width that the button and the cart icon leave, so a long one is cut off
 * after one line and doesn't push them aside.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing16,
    padding: styleConsts.spacing16,
    paddingRight: 20,
  },
  title: { flex: 1 },
});
