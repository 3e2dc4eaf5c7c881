/*
 * Reads the flex subscriptions from the CMS in the language of the app and hands them on in the
 * order that the CMS gives them. The entries pass through a mapping that renames two fields and
 * drops the sorting number.
 */
import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { compareNumbers } from '@/app/lists/comparators';
import { Service } from '@/app/registry/Injector';
import { i18n } from '@/localisation/v1/i18n';

/** A monthly subscription, which is ordered in a web shop. */
export interface FlexSubscription {
  displayName: string;
  description: string;
  monthlyPriceInEuroCents: number;
  /** Its path on the account site. */
  webshopUrl: string;
  /** Its path in the OVpay web shop. */
  ovPayWebshopUrl: string;
}

interface FlexSubscriptionDto {
  name: string;
  description: string;
  monthlyCostInCents: number;
  webshopUrl: string;
  ovPayWebshopUrl: string;
  order: number;
}

/**
 * Plain strings, which the compiler doesn't compare with FlexSubscriptionDto: a field that is
 * added there has to be added here too.
 */
const fields = ['name', 'description', 'monthlyCostInCents', 'webshopUrl', 'ovPayWebshopUrl', 'order'];

@Service(ContentfulAPI)
export class FlexService {
  constructor(private readonly cms: ContentfulAPI) {}

  async getSubscriptions(): Promise<FlexSubscription[]> {
    const entries = await this.cms.getAllEntities<FlexSubscriptionDto>('flexSubscription', fields, i18n.getLanguage());
    // The first map makes a new array, so sorting in place leaves the answer of the CMS as it was.
    // Sorting comes before mapSubscription, which drops the order.
    return entries
      .map((entry) => entry.fields)
      .sort((one, other) => compareNumbers(one.order, other.order))
      .map(mapSubscription);
  }
}

function mapSubscription(dto: FlexSubscriptionDto): FlexSubscription {
  const { name, description, monthlyCostInCents, webshopUrl, ovPayWebshopUrl } = dto;
  return { displayName: name, description, monthlyPriceInEuroCents: monthlyCostInCents, webshopUrl, ovPayWebshopUrl };
}
