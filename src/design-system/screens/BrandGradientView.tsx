import { LinearGradient } from 'expo-linear-gradient';
import type { ViewProps } from 'react-native';
import { Colors } from '../colors/Colors';

export function BrandGradientView({ style, testID, children }: Pick<ViewProps, 'style' | 'testID' | 'children'>) {
  return (
    <LinearGradient colors={[Colors.brandBlue, Colors.deepOcean]} style={style} testID={testID}>
      {children}
    </LinearGradient>
  );
}
