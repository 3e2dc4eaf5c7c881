import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Fonts } from '../typography/Fonts';
import { PreRedesignButton, type PreRedesignButtonProps } from './PreRedesignButton';

interface PreRedesignToggleButtonProps
  extends Pick<PreRedesignButtonProps, 'text' | 'icon' | 'a11yLabel' | 'testID' | 'style' | 'size'> {
  value: boolean;
  onChange?: (next: boolean) => void;
  textStyle?: StyleProp<TextStyle>;
}

export function PreRedesignToggleButton({
  text,
  value,
  onChange,
  a11yLabel,
  textStyle,
  size = 'small',
  ...rest
}: PreRedesignToggleButtonProps) {
  return (
    <PreRedesignButton
      {...rest}
      text={text}
      textPosition="belowButton"
      size={size}
      type={value ? 'toggle_active' : 'toggle_inactive'}
      outline={!value}
      textStyle={[styles.text, textStyle]}
      a11yLabel={a11yLabel ?? text}
      a11yRole="switch"
      a11yState={{ checked: value }}
      onPress={() => onChange?.(!value)}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: Fonts.bold, fontSize: 16 },
});
