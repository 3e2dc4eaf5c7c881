import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { WaitWebview } from './WaitWebview';

export const waitScreens = {
  waitWebview: { screen: () => WaitWebview, options: () => ({ title: i18n.wait.webview.title }) },
} satisfies ScreenTable;
