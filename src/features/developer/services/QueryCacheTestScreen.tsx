import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { useService } from '@/app/registry/useService';
import { toMillis } from '@/app/time/toMillis';
import { delay } from '@/app/time/waiting';
import { Screen } from '@/design-system/screens/Screen';
import { Spinner } from '@/design-system/spinner/Spinner';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { FloorPlansService } from '@/features/menu/public/floor-plans/FloorPlansService';
import { useCounter } from '../useCounter';

/** Shows a slow query on its way through the states of the cache. */
export function QueryCacheTestScreen() {
  const service = useService(FloorPlansService);
  const seconds = useCounter(1000);
  const { isFetching, isStale, isSuccess } = useQuery({
    queryKey: ['testQuery'],
    queryFn: () => delay(2000).then(() => service.getFloorPlans()),
    staleTime: toMillis({ seconds: 10 }),
  });

  return (
    <Screen style={styles.screen}>
      <Text variant="heading2" align="center" accessibilityRole="header">
        Query cache test
      </Text>
      <Text>{`fetching: ${isFetching}`}</Text>
      <Text>{`stale: ${isStale}`}</Text>
      <Text>{`success: ${isSuccess}`}</Text>
      <Text>{`Seconds elapsed: ${seconds}`}</Text>
      {isFetching && <Spinner />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', gap: styleConsts.spacing8, padding: styleConsts.spacing16 },
});
