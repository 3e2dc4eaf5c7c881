import { View } from 'react-native';
import { LoadFailure } from '@/design-system/cards/LoadFailure';
import { useWhenActive } from '@/design-system/hooks/useWhenActive';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { Spinner } from '@/design-system/spinner/Spinner';
import { i18n } from '@/localisation/v1/i18n';
import { useAccountQuery } from '../loading/useAccountQuery';
import type { TravelCostNotification } from '../public/records/notification';
import { accountStyles } from '../views/accountStyles';
import { NoticeCard } from '../views/NoticeCard';
import { PageIntroduction } from '../views/PageIntroduction';
import { NotificationView } from './NotificationView';

export function MijnVelunoTravelCostNotificationsScreen() {
  const query = useAccountQuery(['notifications'], (service) => service.getNotifications());
  const { data: notifications, isLoading, reload, refresh, update } = query;
  useWhenActive(refresh);
  const texts = i18n.screens.mijnVeluno.travelCostNotifications;

  function takeIn(saved: TravelCostNotification | undefined) {
    // What was saved shows even if the list can't be loaded again.
    if (saved) update((list) => list.map((known) => (known.cardProductId === saved.cardProductId ? saved : known)));
    reload();
  }

  return (
    <ScrollViewScreen contentContainerStyle={accountStyles.headedPage}>
      <PageIntroduction heading={texts.headline} description={texts.explanation} testID="notifications-headline" />
      <View style={accountStyles.cards}>
        {isLoading && <Spinner />}
        {!isLoading && !notifications && <LoadFailure onRetry={reload} />}
        {notifications?.length === 0 && <NoticeCard text={texts.noNotifications} testID="no-notifications" />}
        {notifications?.map((notification, position) => (
          <NotificationView key={position} notification={notification} onUpdate={takeIn} />
        ))}
      </View>
    </ScrollViewScreen>
  );
}
