import { ScreenStack } from '@/design-system/navigation/ScreenStack';
import { onboardingScreens } from '@/features/menu/screens';

export function OnboardingNavigator() {
  return (
    <ScreenStack
      screens={onboardingScreens}
      initialRouteName="welcome"
      screenOptions={{ headerShown: false, title: '', animation: 'slide_from_right' }}
    />
  );
}
