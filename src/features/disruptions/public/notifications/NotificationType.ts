/** The field `type` in the data of push messages and local notifications. */
export enum NotificationType {
  USE_TICKET_BEFORE = 'useTicketBefore',
  ACTIVATE_TICKET_BEFORE = 'activateTicketBefore',
  EMV_LINK_SFRID_REMINDER = 'emvLinkSFRIDReminder',
  FLEX_NOTIFICATION = 'FlexNotificatie',
  PINGEL = 'Pingel',
}
