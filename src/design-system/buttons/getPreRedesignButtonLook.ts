import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { noShadow } from '../style/boxShadow';
import { buttonTypeStyles, frameStyles, type PreRedesignButtonType, textSizes } from './preRedesignButtonStyles';

export interface PreRedesignButtonLookProps {
  type?: PreRedesignButtonType;
  size?: 'normal' | 'small';
  /** Background and content trade colours. */
  outline?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function getPreRedesignButtonLook({
  type = 'primary',
  size = 'normal',
  outline = false,
  disabled = false,
  style,
  textStyle,
}: PreRedesignButtonLookProps) {
  const { rest, pressed } = buttonTypeStyles[type];
  const frame: ViewStyle = StyleSheet.flatten([
    disabled && frameStyles.disabled,
    frameStyles.frame,
    rest.frame,
    frameStyles[size],
    style,
  ]);
  const content: TextStyle = StyleSheet.flatten([{ color: rest.content, fontSize: textSizes[size] }, textStyle]);
  const pressedFrame: ViewStyle = { ...pressed.frame, ...(outline && noShadow) };
  const pressedContent: TextStyle = { color: pressed.content };

  if (outline) {
    [frame.backgroundColor, content.color] = [content.color, frame.backgroundColor];
    [pressedFrame.backgroundColor, pressedContent.color] = [pressedContent.color, pressedFrame.backgroundColor];
    if (pressedContent.color === undefined) delete pressedContent.color;
  }
  return { frame, content, pressedFrame, pressedContent };
}
