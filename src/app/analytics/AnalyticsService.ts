import { ApiGateway } from '@/app/gateway/ApiGateway';
import type { Query } from '@/app/gateway/buildQueryString';
import { Service } from '@/app/registry/Injector';
import { uniqueId, userAgent } from '@/platform/device/device';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { MatomoDimensionsService } from './MatomoDimensionsService';
import type { AnalyticsEvent, OrderItem, ReportOptions } from './ReportOptions';

/** Tells the operator how the app is used, one report after another and never at the traveller's cost. */
@Service(ApiGateway, MatomoDimensionsService)
export class AnalyticsService {
  private currentAction: Promise<void> = Promise.resolve();
  private sessionId?: string;

  constructor(
    private readonly api: ApiGateway,
    private readonly matomoDimensions: MatomoDimensionsService,
  ) {}

  /** Settles when every report made so far has been sent or given up. */
  async flush(): Promise<void> {
    await this.currentAction;
  }

  startSession(): void {
    this.sessionId = AnalyticsService.randomHexString();
    this.report('Session/Start');
  }

  reportNavigationWithUrl(url: string): void {
    this.report('Session/Navigate', { url });
  }

  report(actionName: string, options: ReportOptions = {}): void {
    this.currentAction = this.currentAction.then(() => this.send(actionName, options));
  }

  addEventParameters(parameters: Query, { category, action, name, value }: AnalyticsEvent): void {
    Object.assign(parameters, { e_c: category, e_a: action });
    if (name) parameters.e_n = name;
    if (value) parameters.e_v = value;
    parameters.c_a = 1;
  }

  static randomHexString(): string {
    return Array.from({ length: 16 }, () => Math.floor(Math.random() * 16).toString(16)).join('');
  }

  static getRevenue(items: readonly OrderItem[]): number {
    return items.reduce((total, { price, quantity }) => total + price * quantity, 0);
  }

  static mapOrderToArray({ sku, name = '', category = '', price, quantity }: OrderItem) {
    return [sku, name, category, price, quantity];
  }

  private async send(actionName: string, options: ReportOptions): Promise<void> {
    try {
      await this.api.get('/analytics', await this.parametersOf(actionName, options));
    } catch (error) {
      const message = error instanceof Error ? error.message : String(error);
      console.error(`Something went wrong while reporting analytics: ${message} ${JSON.stringify(error)}`);
    }
  }

  /** Everything is read when the report is sent, not when it was made. */
  private async parametersOf(actionName: string, options: ReportOptions): Promise<Query> {
    const { url, orderId, orderItems = [], event } = options;
    const { windowWidth, windowHeight } = deviceDimensions();
    const parameters: Query = {
      _id: this.sessionId,
      uid: uniqueId(),
      ua: await userAgent(),
      res: `${windowWidth}x${windowHeight}`,
      action_name: actionName,
    };
    if (url) parameters.url = url;
    if (orderId) this.addOrderParameters(parameters, orderId, orderItems);
    if (actionName === 'Session/Start') parameters.new_visit = 1;
    if (event) this.addEventParameters(parameters, event);
    return { ...parameters, ...this.matomoDimensions.getQueryParameters() };
  }

  private addOrderParameters(parameters: Query, orderId: string, items: readonly OrderItem[]): void {
    Object.assign(parameters, {
      idgoal: 0,
      ec_id: orderId,
      revenue: AnalyticsService.getRevenue(items),
      ec_items: JSON.stringify(items.map(AnalyticsService.mapOrderToArray)),
    });
  }
}
