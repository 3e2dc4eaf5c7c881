import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BottomAttachedView } from './BottomAttachedView';
import { TextButton, type TextButtonProps } from './TextButton';

export interface BottomAttachedButtonViewProps extends Omit<TextButtonProps, 'variant'> {
  variant?: TextButtonProps['variant'];
  viewSize?: 'normal' | 'small';
  viewStyle?: StyleProp<ViewStyle>;
}

export function BottomAttachedButtonView({
  viewSize = 'normal',
  viewStyle,
  variant = 'primary',
  ...buttonProps
}: BottomAttachedButtonViewProps) {
  return (
    <BottomAttachedView style={[styles[viewSize], viewStyle]}>
      <TextButton {...buttonProps} variant={variant} />
    </BottomAttachedView>
  );
}

const styles = StyleSheet.create({
  normal: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 32 },
  small: { padding: 12 },
});
