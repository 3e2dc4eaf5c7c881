import { TextButton } from '@/design-system/buttons/TextButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Icons } from '@/design-system/icons/Icons';
import { Spinner } from '@/design-system/spinner/Spinner';
import { spinnerStyles } from '@/design-system/style/placeStyles';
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

export function SubscriptionList({ onPress }: { onPress: (subscription: FlexSubscription) => void }) {
  const { data: subscriptions, isError } = useFlexSubscriptionsQuery();
  const { failedToLoad, perMonth, helpMeChoose } = i18n.shop.flex;

  if (isError) return <LumoraCard type="oeps" message={failedToLoad} />;
  if (!subscriptions) return <Spinner style={spinnerStyles.screenSpinner} />;
  return (
    <>
      {subscriptions.map((subscription) => (
        <SmallTicket
          key={subscription.displayName}
          body={
            <SmallTicketBodyNameDescription name={subscription.displayName} description={subscription.description} />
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
      ))}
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
