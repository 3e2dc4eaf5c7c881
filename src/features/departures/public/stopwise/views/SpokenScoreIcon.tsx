import { View } from 'react-native';
import { ScoreIcon, type ScoreIconProps } from '@/design-system/icons/ScoreIcon';
import { getScoreText } from '../rating/ratingTexts';

/** A score that a screen reader tells in words. */
export function SpokenScoreIcon({ score, style, label = getScoreText(score) }: ScoreIconProps & { label?: string }) {
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={label}>
      <ScoreIcon score={score} style={style} />
    </View>
  );
}
