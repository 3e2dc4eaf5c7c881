import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { AccessibilityInfoType } from '../AccessibilityInfoType';
import { AccessibilityScoreInfoPressable, accessibilityScoreInfoStyles } from './AccessibilityScoreInfoPressable';

/** What it covers at the top of the map, with its distance from the edge. */
export const scoreInfoHeight = 56;

/** For the corner of a map beside which scores are shown. */
export function ScoreInfoOnMap() {
  const navigator = useAppNavigator();
  return (
    <AccessibilityScoreInfoPressable
      onPress={() => navigator.showAccessibilityInfo(AccessibilityInfoType.rating)}
      style={accessibilityScoreInfoStyles.topRightOnMap}
    />
  );
}
