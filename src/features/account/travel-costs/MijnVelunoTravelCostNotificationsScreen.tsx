/*
 * Loads the customer's travel cost notifications and shows a card for each, or a notice where
 * there are none. A card saves its own changes and reports to takeIn, which brings the list up to
 * date.
 */
import { View } from 'react-native';
import { QueryView } from '@/design-system/query-view/QueryView';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { i18n } from '@/localisation/v1/i18n';
import { useAccountQuery } from '../loading/useAccountQuery';
import type { TravelCostNotification } from '../public/records/notification';
import { accountStyles } from '../views/accountStyles';
import { NoticeCard } from '../views/NoticeCard';
import { PageIntroduction } from '../views/PageIntroduction';
import { NotificationView } from './NotificationView';

export function MijnVelunoTravelCostNotificationsScreen() {
  const query = useAccountQuery(['notifications'], (service) => service.getNotifications());
  const texts = i18n.screens.mijnVeluno.travelCostNotifications;

  // Puts the saved record in place of the one with the same cardProductId: with cards A and B,
  // saving B leaves A as it was. After a failed save there is no record, and the list is just
  // fetched again.
  function takeIn(saved: TravelCostNotification | undefined) {
    // What was saved shows even if the list can't be loaded again.
    if (saved)
      query.update((list) => list.map((known) => (known.cardProductId === saved.cardProductId ? saved : known)));
    // Also needed after a success, so that the list ends up with what the service holds.
    query.refetch();
  }

  return (
    <ScrollViewScreen contentContainerStyle={accountStyles.headedPage}>
      <PageIntroduction heading={texts.headline} description={texts.explanation} testID="notifications-headline" />
      <View style={accountStyles.cards}>
        <QueryView query={query} nothing={<NoticeCard text={texts.noNotifications} testID="no-notifications" />}>
          {(notifications) =>
            notifications.map((notification, position) => (
              <NotificationView key={position} notification={notification} onUpdate={takeIn} />
            ))
          }
        </QueryView>
      </View>
    </ScrollViewScreen>
  );
}
