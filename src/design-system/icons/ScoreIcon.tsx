import type { StyleProp, ViewStyle } from 'react-native';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { ScorePicture } from './ScorePicture';

export interface ScoreIconProps {
  /** How accessible a stop's platform is, from 0 (not) to 3 (fully). */
  score: 0 | 1 | 2 | 3;
  style?: StyleProp<ViewStyle>;
}

export function ScoreIcon({ score, style }: ScoreIconProps) {
  return <ScorePicture score={score} style={[iconSizeStyles.normal, style]} testID={`score${score}-icon`} />;
}
