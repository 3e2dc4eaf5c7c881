import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { AccessibilityInfoType } from '../AccessibilityInfoType';
import { AccessibilityScoreInfoPressable, accessibilityScoreInfoStyles } from './AccessibilityScoreInfoPressable';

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
