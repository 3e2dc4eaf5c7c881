import type { ViewStyle } from 'react-native';
import { PreRedesignColors } from '../colors/PreRedesignColors';

export function boxShadow(size: number, color: string = PreRedesignColors.deepGrey): ViewStyle {
  return {
    elevation: size / 2,
    shadowColor: color,
    shadowOffset: { width: 0, height: size / 2 },
    shadowOpacity: Math.sqrt(size) / 20,
    shadowRadius: size / 2,
  };
}

export const noShadow: ViewStyle = {
  elevation: 0,
  shadowColor: undefined,
  shadowOffset: undefined,
  shadowOpacity: undefined,
  shadowRadius: undefined,
};
