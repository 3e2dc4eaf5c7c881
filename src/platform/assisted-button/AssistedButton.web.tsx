import { Pressable, StyleSheet } from 'react-native';
import type * as Phone from './AssistedButton';

export const AssistedButton: typeof Phone.AssistedButton = ({ onActivate, style, ...view }) => (
  <Pressable {...view} accessibilityRole="button" onPress={onActivate} style={[style, styles.outOfReach]} />
);

const styles = StyleSheet.create({
  outOfReach: { pointerEvents: 'none' },
});
