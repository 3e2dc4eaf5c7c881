import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RootRoutes } from '@/app/navigation/routes';
import { defaultNavigationHeaderOptions } from '@/design-system/navigation/navigationHeader';
import { screenLayout } from '@/design-system/navigation/screenLayout';
import { i18n } from '@/localisation/v2/i18n';
import { AppTabNavigator } from './AppTabNavigator';
import { laterView } from './laterView';

const Stack = createNativeStackNavigator<RootRoutes>();
const InfoModal = laterView('InfoModal');
const LocationPickerModal = laterView('LocationPickerModal');
const TravelLocationPickerModal = laterView('TravelLocationPickerModal');
const LocationPromptModal = laterView('LocationPromptModal');

/** The tabs, and the screens that open over them. */
export function RootNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="appNavigator"
      screenOptions={defaultNavigationHeaderOptions}
      screenLayout={screenLayout}
    >
      <Stack.Screen name="appNavigator" component={AppTabNavigator} options={{ headerShown: false }} />
      <Stack.Screen
        name="locationRequiredPrompt"
        component={LocationPromptModal}
        options={{ title: i18n.navigation.modals.locationRequiredPrompt.title }}
      />
      <Stack.Screen name="locationPickerModal" component={LocationPickerModal} options={{ headerShown: false }} />
      <Stack.Screen
        name="travelLocationPickerModal"
        component={TravelLocationPickerModal}
        options={{ headerShown: false }}
      />
      <Stack.Screen name="infoModal" component={InfoModal} />
    </Stack.Navigator>
  );
}
