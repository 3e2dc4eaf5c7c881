import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { DeveloperMenuClearDataScreen } from './actions/DeveloperMenuClearDataScreen';
import { DeveloperMenuNotificationsScreen } from './actions/DeveloperMenuNotificationsScreen';
import { DeveloperMenuOtherScreen } from './actions/DeveloperMenuOtherScreen';
import { DeveloperMenuScreen } from './DeveloperMenuScreen';
import { DeveloperMenuTestScreens } from './DeveloperMenuTestScreens';
import { DebugScreen } from './debug/DebugScreen';
import { BottomSheetTestScreen } from './galleries/BottomSheetTestScreen';
import { ButtonsTestScreen } from './galleries/ButtonsTestScreen';
import { IconsTestScreen } from './galleries/IconsTestScreen';
import { MarkdownTestScreen } from './galleries/MarkdownTestScreen';
import { TypographyTestScreen } from './galleries/TypographyTestScreen';
import { BarcodeTestScreen } from './services/barcode/BarcodeTestScreen';
import { QueryCacheTestScreen } from './services/QueryCacheTestScreen';
import { VoveVudaTestScreen } from './services/VoveVudaTestScreen';
import { TiledMarkersTestScreen } from './tiled-markers/TiledMarkersTestScreen';

const titled = (title: string) => () => ({ title });

export const DeveloperMenuNavigationScreens = {
  developer: { screen: () => DeveloperMenuScreen, options: () => ({ title: i18n.menu.developer.title }) },
  debugInfo: { screen: () => DebugScreen, options: titled('Debug') },
  testScreens: { screen: () => DeveloperMenuTestScreens, options: titled('Test Screens') },
  testNotifications: { screen: () => DeveloperMenuNotificationsScreen, options: titled('Test notifications') },
  testClearData: { screen: () => DeveloperMenuClearDataScreen, options: titled('Clear data') },
  testOther: { screen: () => DeveloperMenuOtherScreen, options: titled('Other') },
  testButtons: { screen: () => ButtonsTestScreen, options: titled('Buttons overview') },
  testIcons: { screen: () => IconsTestScreen, options: titled('Icons overview') },
  testTypography: { screen: () => TypographyTestScreen, options: titled('Typography overview') },
  testMarkdown: { screen: () => MarkdownTestScreen, options: titled('Markdown test') },
  testBottomSheet: { screen: () => BottomSheetTestScreen, options: titled('BottomSheet test') },
  testVoveVuda: { screen: () => VoveVudaTestScreen, options: titled('VoveVuda POC') },
  testQueryCache: { screen: () => QueryCacheTestScreen, options: titled('Query cache test') },
  testBarcode: { screen: () => BarcodeTestScreen, options: titled('Barcode tickets test') },
  testTiledMarkers: { screen: () => TiledMarkersTestScreen, options: titled('Tiled markers test') },
} satisfies ScreenTable;
