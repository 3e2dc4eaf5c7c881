import { __iconData as arc } from 'lucide-react-native/icons/loader-circle';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { lineIcon } from '../icons/lineIcon';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { TurningView } from './TurningView';

export interface SpinnerProps {
  color?: ColorValue;
  size?: 'small' | 'normal';
  style?: StyleProp<ViewStyle>;
}

const Arc = lineIcon(() => arc);

export function Spinner({ color = Colors.squidInk, size, style }: SpinnerProps) {
  const box = size === 'small' ? iconSizeStyles.small : iconSizeStyles.normal;
  return (
    <View style={[styles.spinner, style]} testID="loading-indicator">
      <TurningView style={box}>
        <Arc fill={color} style={box} testID="loading-indicator-icon" />
      </TurningView>
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: { alignItems: 'center' },
});
