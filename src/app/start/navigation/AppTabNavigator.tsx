import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { TabRoutes } from '@/app/navigation/routes';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { i18n } from '@/localisation/v2/i18n';
import { hiddenView } from '@/platform/hidden-view/hiddenView';
import { tabHistory } from '@/platform/tab-history/tabHistory';
import { DeparturesNavigator } from './DeparturesNavigator';
import { MapNavigator } from './MapNavigator';
import { MenuNavigator } from './MenuNavigator';
import { PlannerNavigator } from './PlannerNavigator';
import { ShopNavigator } from './ShopNavigator';
import { TabBar } from './tab-bar/TabBar';
import { TabBarIcon, type TabBarIconProps } from './tab-bar/TabBarIcon';

const Tabs = createBottomTabNavigator<TabRoutes>();

export function AppTabNavigator() {
  const { planner, departures, map, shop, menu } = i18n.navigation;
  return (
    <Tabs.Navigator
      backBehavior={tabHistory}
      tabBar={(props) => <TabBar {...props} />}
      screenListeners={({ navigation }) => ({
        // The stacks would go back to their first screen.
        tabPress: (event) => navigation.isFocused() && event.preventDefault(),
      })}
      screenOptions={({ navigation }) => ({
        headerShown: false,
        lazy: false,
        sceneStyle: !navigation.isFocused() && hiddenView,
      })}
    >
      <Tabs.Screen name="planner" component={PlannerNavigator} options={tabOptions(planner, Icons.travelRoute)} />
      <Tabs.Screen name="departures" component={DeparturesNavigator} options={tabOptions(departures, Icons.clock)} />
      <Tabs.Screen name="map" component={MapNavigator} options={tabOptions(map, Icons.map)} />
      <Tabs.Screen name="shop" component={ShopNavigator} options={tabOptions(shop, Icons.barcodeTicket)} />
      <Tabs.Screen name="menu" component={MenuNavigator} options={tabOptions(menu, Icons.moreBurger)} />
    </Tabs.Navigator>
  );
}

function tabOptions(texts: { title: string; accessibilityLabel: string }, icon: IconComponent) {
  return {
    title: texts.title,
    tabBarAccessibilityLabel: texts.accessibilityLabel,
    tabBarIcon: (props: Omit<TabBarIconProps, 'icon'>) => <TabBarIcon icon={icon} {...props} />,
  };
}
