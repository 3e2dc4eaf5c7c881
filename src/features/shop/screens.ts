/*
 * Lists the pages of the shop tab and the modals of the shop for the navigation, each with its
 * component and its title. Both are given as functions, so a title is looked up when the
 * navigation asks for it and not when the module loads. `satisfies` checks the tables against the
 * navigation's types while keeping their exact keys.
 */
import type { ShopRoutes } from '@/app/navigation/routes';
import type { ScreenTable, StackTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { AttractionTickets } from './attractions/AttractionTickets';
import { ShoppingCartModal } from './cart/ShoppingCartModal';
import { FlexScreen } from './flex/FlexScreen';
import { GroupTicketsScreen } from './travel-tickets/GroupTicketsScreen';
import { TravelTicketsScreen } from './travel-tickets/TravelTicketsScreen';
import { MultiTicketingModal } from './wizard/MultiTicketingModal';

/** The shop tab's pages. Their titles stand on its pills. */
export const shopScreens = {
  travelTickets: { screen: () => TravelTicketsScreen, options: () => ({ title: i18n.shop.hourDayTickets.title }) },
  groupTickets: { screen: () => GroupTicketsScreen, options: () => ({ title: i18n.shop.groupTickets.title }) },
  attractionTickets: { screen: () => AttractionTickets, options: () => ({ title: i18n.shop.attractionTickets }) },
  subscriptionTickets: { screen: () => FlexScreen, options: () => ({ title: i18n.shop.subscriptionTickets }) },
} satisfies StackTable<ShopRoutes>;

/**
 * The attraction page and the ticketing modal share one title, so changing that text changes both.
 */
export const shopModals = {
  shoppingCartModal: { screen: () => ShoppingCartModal, options: () => ({ title: i18n.shop.shoppingCart.title }) },
  multiTicketingModal: { screen: () => MultiTicketingModal, options: () => ({ title: i18n.shop.attractionTickets }) },
} satisfies ScreenTable;
