export interface NotificationDTO {
  EngravedCardId: string;
  CardProductId: string;
  ProductDescription: string;
  /** Exactly "0" for off. */
  NotificationAmount?: string | number;
}

/** The monthly travel costs of a card product above which the customer gets a push message. */
export interface TravelCostNotification {
  engravedCardId: string;
  cardProductId: string;
  productDescription: string;
  /** In euros: text as the back office sent it, or the number that the customer has chosen. */
  notificationAmount: string | number;
  isEnabled: boolean;
}

export function mapNotificationDTOtoDomain(notification: NotificationDTO): TravelCostNotification {
  const notificationAmount = notification.NotificationAmount || '0';
  return {
    engravedCardId: notification.EngravedCardId,
    cardProductId: notification.CardProductId,
    productDescription: notification.ProductDescription,
    notificationAmount,
    isEnabled: notificationAmount !== '0',
  };
}

export function mapDomainToNotificationDTO(notification: TravelCostNotification): NotificationDTO {
  return {
    EngravedCardId: notification.engravedCardId,
    CardProductId: notification.cardProductId,
    ProductDescription: notification.productDescription,
    NotificationAmount: notification.isEnabled ? notification.notificationAmount : '0',
  };
}
