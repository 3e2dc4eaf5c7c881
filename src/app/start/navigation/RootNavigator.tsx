import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RootRoutes } from '@/app/navigation/routes';
import { InfoModal } from '@/design-system/modals/InfoModal';
import { defaultNavigationHeaderOptions } from '@/design-system/navigation/navigationHeader';
import { LocationPickerModal } from '@/features/planner/pickers/LocationPickerModal';
import { TravelLocationPickerModal } from '@/features/planner/pickers/TravelLocationPickerModal';
import { LocationPromptModal } from '@/features/planner/prompt/LocationPromptModal';
import { i18n } from '@/localisation/v2/i18n';
import { AppTabNavigator } from './AppTabNavigator';

const Stack = createNativeStackNavigator<RootRoutes>();

/** The tabs, and the screens that open over them. */
export function RootNavigator() {
  return (
    <Stack.Navigator initialRouteName="appNavigator" screenOptions={defaultNavigationHeaderOptions}>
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
