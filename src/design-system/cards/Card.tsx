import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { styleConsts } from '../style/styleConsts';

export interface CardProps {
  backgroundColor?: ColorValue;
  padding?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

export function Card({
  backgroundColor = Colors.white,
  padding = styleConsts.spacing8,
  style,
  testID,
  children,
}: CardProps) {
  return (
    <View style={[{ borderRadius: styleConsts.borderRadius8, backgroundColor, padding }, style]} testID={testID}>
      {children}
    </View>
  );
}
