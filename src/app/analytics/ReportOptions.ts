export interface ReportOptions {
  url?: string;
  orderId?: string;
  orderItems?: readonly OrderItem[];
  event?: AnalyticsEvent;
}

export interface OrderItem {
  sku: string;
  name?: string;
  category?: string;
  price: number;
  quantity: number;
}

/** Something that the traveller did, besides moving through the app. */
export interface AnalyticsEvent {
  category: string;
  action: string;
  name?: string;
  value?: string | number;
}
