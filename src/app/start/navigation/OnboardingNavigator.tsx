import { StackActions, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ScreenStack } from '@/design-system/navigation/ScreenStack';
import { onboardingScreens } from '@/features/menu/screens';

export function OnboardingNavigator() {
  const root = useNavigation().getParent();
  useLayoutEffect(() => {
    // A link can have opened a screen over the tabs, which waits like any other.
    if (root?.getState().index) root.dispatch(StackActions.popToTop());
  }, [root]);

  return (
    <ScreenStack
      screens={onboardingScreens}
      initialRouteName="welcome"
      screenOptions={{ headerShown: false, title: '', animation: 'slide_from_right' }}
    />
  );
}
