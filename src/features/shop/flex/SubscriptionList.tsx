/*
 * Lists the subscriptions on sale as small tickets with their monthly price, and reports a pressed
 * one to the parent. The query decides through QueryView whether the tickets, a failure or the
 * message that nothing is on sale is shown.
 */
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { QueryView } from '@/design-system/query-view/QueryView';
import { Text } from '@/design-system/typography/Text';
import { SmallTicket } from '@/features/tickets/public/cards/SmallTicket';
import {
  SmallTicketBodyNameDescription,
  SmallTicketRightPrice,
} from '@/features/tickets/public/cards/smallTicketTexts';
import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { pageStyles } from '../pageStyles';
import type { FlexSubscription } from './FlexService';
import { useFlexSubscriptionsQuery } from './useFlexSubscriptionsQuery';

/**
 * The whole subscription is handed over, so the parent has both shop paths at hand without looking
 * it up again.
 */
export function SubscriptionList({ onPress }: { onPress: (subscription: FlexSubscription) => void }) {
  const subscriptions = useFlexSubscriptionsQuery();
  const { failedToLoad, perMonth, helpMeChoose } = i18n.shop.flex;

  // The display name is the key of a ticket as well as part of its testID, so two subscriptions of
  // the same name would get in each other's way. The help button stands outside the QueryView, and
  // so doesn't depend on the list: it is there while the subscriptions load and when they fail to.
  return (
    <>
      <QueryView query={subscriptions} failure={{ message: failedToLoad }} nothing={i18n.shop.nothingOnSale}>
        {(onSale) =>
          onSale.map((subscription) => (
            <SmallTicket
              key={subscription.displayName}
              body={
                <SmallTicketBodyNameDescription
                  name={subscription.displayName}
                  description={subscription.description}
                />
              }
              right={
                <>
                  <SmallTicketRightPrice priceEuroCents={subscription.monthlyPriceInEuroCents} />
                  <Text variant="caption" align="center">
                    {perMonth}
                  </Text>
                </>
              }
              onPress={() => onPress(subscription)}
              testID={`flex-ticket-${subscription.displayName}`}
            />
          ))
        }
      </QueryView>
      <TextButton
        variant="secondary"
        text={helpMeChoose.text}
        iconRight={Icons.externalLink}
        onPress={() => openAddress(helpMeChoose.url)}
        style={pageStyles.apart}
      />
    </>
  );
}
