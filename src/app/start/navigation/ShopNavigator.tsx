import type { ShopRoutes } from '@/app/navigation/routes';
import { ScreenStack, type StackLayout } from '@/design-system/navigation/ScreenStack';
import { shopScreens } from '@/features/shop/screens';
import { ShopScreen } from '@/features/shop/tab/ShopScreen';

const asPagesOfOneScreen = { headerShown: false, gestureEnabled: false, animation: 'none' } as const;

const inShopFrame: StackLayout = ({ state, children }) => (
  <ShopScreen page={state.routes[state.index]!.name as keyof ShopRoutes}>{children}</ShopScreen>
);

export function ShopNavigator() {
  return (
    <ScreenStack
      screens={shopScreens}
      initialRouteName="travelTickets"
      screenOptions={asPagesOfOneScreen}
      layout={inShopFrame}
    />
  );
}
