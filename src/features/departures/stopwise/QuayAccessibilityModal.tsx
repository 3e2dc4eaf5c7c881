/*
 * Shows the score of one quay and its feedback on a scrolling screen of its own, without the stop
 * screen's provider.
 */
import type { RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { RootRoutes } from '@/app/navigation/routes';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { QuayAccessibilityFeedback } from '../public/stopwise/views/QuayAccessibilityFeedback';
import { QuayDetailView } from './QuayDetailView';

export function QuayAccessibilityModal({ route }: { route: RouteProp<RootRoutes, 'quayAccessibilityModal'> }) {
  // The whole quay comes with the route, so nothing is loaded here. The other quays are not known,
  // so allQuays is left out.
  const { quay } = route.params.options;
  return (
    <ScrollViewScreen contentContainerStyle={styles.content}>
      <QuayDetailView quay={quay} />
      <QuayAccessibilityFeedback quay={quay} />
    </ScrollViewScreen>
  );
}

const styles = StyleSheet.create({
  content: { padding: styleConsts.spacing12, gap: styleConsts.spacing8 },
});
