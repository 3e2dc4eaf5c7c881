import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ScrollView, Text, View } from 'react-native';
import { AppTabs } from '@/app/start/navigation/AppTabNavigator';
import { NavigationRoot } from '@/app/start/navigation/NavigationRoot';
import { registerRootView } from '@/platform/root-view/registerRootView';

// The app's tabs with a list of 100 rows in each, and at "/bare" the same lists in a tab navigator as it comes.

const names = ['planner', 'departures', 'map', 'shop', 'menu'] as const;
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

function Rows() {
  return (
    <ScrollView style={{ backgroundColor: 'white' }}>
      {Array.from({ length: 100 }, (_, row) => (
        <View key={row} style={{ flexDirection: 'row', justifyContent: 'space-between', padding: 16 }}>
          <Text>Line {row}</Text>
          <Text>{row} min</Text>
        </View>
      ))}
    </ScrollView>
  );
}

function TabsOfRows() {
  return <AppTabs screens={{ planner: Rows, departures: Rows, map: Rows, shop: Rows, menu: Rows }} />;
}

function App() {
  return (
    <NavigationRoot>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="appNavigator" component={TabsOfRows} />
      </Stack.Navigator>
    </NavigationRoot>
  );
}

function Bare() {
  return (
    <NavigationContainer>
      <Tabs.Navigator screenOptions={{ headerShown: false, lazy: false }}>
        {names.map((name) => (
          <Tabs.Screen key={name} name={name} component={Rows} />
        ))}
      </Tabs.Navigator>
    </NavigationContainer>
  );
}

registerRootView('tabs', window.location.pathname === '/bare' ? Bare : App);
