import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { DeveloperMenuScreen } from './DeveloperMenuScreen';
import { DeveloperMenuTestScreens } from './DeveloperMenuTestScreens';
import { BottomSheetTestScreen } from './galleries/BottomSheetTestScreen';
import { ButtonsTestScreen } from './galleries/ButtonsTestScreen';
import { IconsTestScreen } from './galleries/IconsTestScreen';
import { MarkdownTestScreen } from './galleries/MarkdownTestScreen';
import { TypographyTestScreen } from './galleries/TypographyTestScreen';
import { MapTestScreen } from './map/MapTestScreen';

export const DeveloperMenuNavigationScreens = {
  developer: { screen: () => DeveloperMenuScreen, options: () => ({ title: i18n.menu.developer.title }) },
  testScreens: { screen: () => DeveloperMenuTestScreens, options: () => ({ title: 'Test Screens' }) },
  testButtons: { screen: () => ButtonsTestScreen, options: () => ({ title: 'Buttons overview' }) },
  testIcons: { screen: () => IconsTestScreen, options: () => ({ title: 'Icons overview' }) },
  testTypography: { screen: () => TypographyTestScreen, options: () => ({ title: 'Typography overview' }) },
  testMarkdown: { screen: () => MarkdownTestScreen, options: () => ({ title: 'Markdown test' }) },
  testBottomSheet: { screen: () => BottomSheetTestScreen, options: () => ({ title: 'BottomSheet test' }) },
  testMap: { screen: () => MapTestScreen, options: () => ({ title: 'Map test' }) },
} satisfies ScreenTable;
