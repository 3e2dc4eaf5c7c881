import { ApiGateway } from '@/app/gateway/ApiGateway';
import { Service } from '@/app/registry/Injector';

@Service(ApiGateway)
export class NotificationAPI {
  constructor(private readonly gateway: ApiGateway) {}

  /** The topics that the device of this push token is subscribed to. */
  async getSubscriptions(token: string): Promise<string[]> {
    return Object.keys(await this.gateway.getJson<object>('/firebase/topics', { token }));
  }
}
