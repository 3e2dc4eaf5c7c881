import { RefreshControl } from '@/platform/refresh/RefreshControl';
import { Colors } from '../colors/Colors';

/** For a scroll view's `refreshControl`. No component of its own, as the scroll view clones what it is given. */
export function brandRefreshControl(isRefreshing: boolean, refresh: () => void) {
  return (
    <RefreshControl
      refreshing={isRefreshing}
      onRefresh={refresh}
      colors={[Colors.brandBlue]}
      tintColor={Colors.brandBlue}
      testID="refresh-control"
    />
  );
}
