import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { MenuRoutes } from '@/app/navigation/routes';
import { defaultNavigationHeaderOptions } from '@/design-system/navigation/navigationHeader';
import { DeveloperMenuTestScreens } from './DeveloperMenuTestScreens';
import { BottomSheetTestScreen } from './galleries/BottomSheetTestScreen';
import { ButtonsTestScreen } from './galleries/ButtonsTestScreen';
import { IconsTestScreen } from './galleries/IconsTestScreen';
import { MarkdownTestScreen } from './galleries/MarkdownTestScreen';
import { TypographyTestScreen } from './galleries/TypographyTestScreen';
import { MapTestScreen } from './map/MapTestScreen';

type MenuStack = ReturnType<typeof createNativeStackNavigator<MenuRoutes>>;

/** The developers' screens, as a group for the menu's stack. */
export function DeveloperMenuNavigationScreens({ Group, Screen }: Pick<MenuStack, 'Group' | 'Screen'>) {
  return (
    <Group screenOptions={{ ...defaultNavigationHeaderOptions, headerShown: true, title: '' }}>
      <Screen name="testScreens" getComponent={() => DeveloperMenuTestScreens} options={{ title: 'Test Screens' }} />
      <Screen name="testButtons" getComponent={() => ButtonsTestScreen} options={{ title: 'Buttons overview' }} />
      <Screen name="testIcons" getComponent={() => IconsTestScreen} options={{ title: 'Icons overview' }} />
      <Screen
        name="testTypography"
        getComponent={() => TypographyTestScreen}
        options={{ title: 'Typography overview' }}
      />
      <Screen name="testMarkdown" getComponent={() => MarkdownTestScreen} options={{ title: 'Markdown test' }} />
      <Screen
        name="testBottomSheet"
        getComponent={() => BottomSheetTestScreen}
        options={{ title: 'BottomSheet test' }}
      />
      <Screen name="testMap" getComponent={() => MapTestScreen} options={{ title: 'Map test' }} />
    </Group>
  );
}
