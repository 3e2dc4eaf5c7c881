import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { MyTicketsScreen } from './my-tickets/MyTicketsScreen';

export const ticketModals = {
  myTicketsModal: { screen: () => MyTicketsScreen, options: () => ({ title: i18n.shop.myTicketsTitle }) },
} satisfies ScreenTable;
