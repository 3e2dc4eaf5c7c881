/*
 * Posts an engraved card number to the balance route of the gateway and passes on the answer
 * unchecked; callers must reckon with missing fields.
 */
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { Service } from '@/app/registry/Injector';

export interface CardBalanceDto {
  /** In euro. */
  cardBalance?: number;
  lastActivityTime?: string;
}

@Service(ApiGateway)
export class TranslinkApi {
  constructor(private readonly gateway: ApiGateway) {}

  getSaldo(engravedId: string): Promise<CardBalanceDto> {
    return this.gateway.postJson('/translink/saldo', undefined, { engravedId });
  }
}
