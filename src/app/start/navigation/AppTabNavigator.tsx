import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { startTransition, useEffect, useState } from 'react';
import { forgetOpeners } from '@/app/navigation/backToOpener';
import type { TabRoutes } from '@/app/navigation/routes';
import { useAppSelector } from '@/app/store/useAppSelector';
import { afterFrame } from '@/app/time/waiting';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { i18n } from '@/localisation/v2/i18n';
import { hiddenView } from '@/platform/hidden-view/hiddenView';
import { tabHistory } from '@/platform/tab-history/tabHistory';
import { OnboardingNavigator } from './OnboardingNavigator';
import { TabBar } from './tab-bar/TabBar';
import { TabBarIcon, type TabBarIconProps } from './tab-bar/TabBarIcon';
import { type TabScreens, tabScreens } from './tabScreens';

const Tabs = createBottomTabNavigator<TabRoutes>();

const tabIcons: Record<keyof TabScreens, IconComponent> = {
  planner: Icons.travelRoute,
  departures: Icons.clock,
  map: Icons.map,
  shop: Icons.barcodeTicket,
  menu: Icons.moreBurger,
};

/** Until it is done the onboarding is the only tab, so that no link leads past it. */
export function AppTabNavigator() {
  const hasOnboarded = useAppSelector((state) => state.onboarding.hasOnboarded);
  return <AppTabs screens={tabScreens} showsOnboarding={!hasOnboarded} />;
}

/** All tabs are built right after the one in front is drawn, so that none has to be when the traveller changes to it. */
export function AppTabs({ screens, showsOnboarding }: { screens: TabScreens; showsOnboarding?: boolean }) {
  const [isFirstFrame, setIsFirstFrame] = useState(true);
  useEffect(() => afterFrame(() => startTransition(() => setIsFirstFrame(false))), []);

  return (
    <Tabs.Navigator
      backBehavior={tabHistory}
      tabBar={(props) => !showsOnboarding && <TabBar {...props} />}
      screenListeners={({ navigation }) => ({
        tabPress(event) {
          // The tab's stack would take it as a wish to see its first screen.
          if (navigation.isFocused()) event.preventDefault();
          else forgetOpeners(event.target, navigation);
        },
      })}
      screenOptions={({ navigation, route }) => {
        // A tab has no focus while something is open over it, and yet is the one to come back to.
        const { routes, index } = navigation.getState();
        return { headerShown: false, lazy: isFirstFrame, sceneStyle: routes[index]?.key !== route.key && hiddenView };
      }}
    >
      {showsOnboarding ? (
        <Tabs.Screen name="onboarding" component={OnboardingNavigator} />
      ) : (
        (Object.keys(screens) as (keyof TabScreens)[]).map((name) => (
          <Tabs.Screen key={name} name={name} component={screens[name]} options={optionsOf(name)} />
        ))
      )}
    </Tabs.Navigator>
  );
}

function optionsOf(name: keyof TabScreens) {
  const { title, accessibilityLabel } = i18n.navigation[name];
  const icon = tabIcons[name];
  return {
    title,
    tabBarAccessibilityLabel: accessibilityLabel,
    tabBarIcon: (props: Omit<TabBarIconProps, 'icon'>) => <TabBarIcon icon={icon} {...props} />,
  };
}
