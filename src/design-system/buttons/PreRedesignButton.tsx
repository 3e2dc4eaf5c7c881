import { useState } from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { IconComponent } from '../icons/IconComponent';
import { PressableWithOnPressedStyle } from '../pressable/PressableWithOnPressedStyle';
import { Spinner } from '../spinner/Spinner';
import { styleConsts } from '../style/styleConsts';
import { PreRedesignText, type PreRedesignTextProps } from '../typography/PreRedesignText';
import { buttonSpinnerStyles } from './buttonStyles';
import { getPreRedesignButtonLook, type PreRedesignButtonLookProps } from './getPreRedesignButtonLook';

export interface PreRedesignButtonProps
  extends PreRedesignButtonLookProps,
    Pick<PressableProps, 'onPress' | 'onLongPress' | 'hitSlop' | 'testID'> {
  loading?: boolean;
  text?: string;
  /** Where the text stands beside the icon. */
  textPosition?: 'left' | 'right' | 'belowButton';
  textProps?: PreRedesignTextProps;
  icon?: IconComponent;
  iconStyle?: StyleProp<ViewStyle & Pick<TextStyle, 'color'>>;
  a11yLabel?: string;
  a11yRole?: AccessibilityRole;
  a11yState?: AccessibilityState;
  a11yHint?: string;
}

const smallButtonHitSlop = 3;

/** The button of the older screens; new ones use `TextButton` and `IconButton`. */
export function PreRedesignButton({
  loading = false,
  disabled = false,
  text,
  textPosition: wantedTextPosition = 'right',
  textProps,
  icon: Icon,
  iconStyle,
  a11yLabel,
  a11yRole = 'button',
  a11yState,
  a11yHint,
  onPress,
  onLongPress,
  hitSlop,
  testID,
  ...lookProps
}: PreRedesignButtonProps) {
  const [isPressed, setIsPressed] = useState(false);
  const { frame, content, pressedFrame, pressedContent } = getPreRedesignButtonLook({ ...lookProps, disabled });
  const isDisabled = disabled || loading;
  const textPosition = Icon && text ? wantedTextPosition : 'right';
  const contentStyle = isPressed ? { ...content, ...pressedContent } : content;

  const iconLook: ViewStyle & Pick<TextStyle, 'color'> = StyleSheet.flatten([
    styles.icon,
    text && textPosition !== 'belowButton' && iconBesideText[textPosition],
    { color: contentStyle.color },
    iconStyle,
  ]);
  const { color: iconColor, ...iconBox } = iconLook;
  const spinnerColor = typeof content.color === 'string' ? content.color : undefined;
  const slot =
    loading && !isPressed ? (
      <Spinner color={spinnerColor} style={buttonSpinnerStyles.centered} />
    ) : (
      Icon && <Icon fill={iconColor} style={iconBox} />
    );

  const textBeside = text && textPosition !== 'belowButton' && (
    <PreRedesignText {...textProps} style={[contentStyle, styles.text, loading && styles.hidden, textProps?.style]}>
      {text}
    </PreRedesignText>
  );

  const button = (
    <PressableWithOnPressedStyle
      focusable
      disabled={isDisabled}
      hitSlop={hitSlop ?? (lookProps.size === 'small' ? smallButtonHitSlop : undefined)}
      testID={testID}
      onPress={onPress}
      onLongPress={onLongPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      accessibilityLabel={a11yLabel ?? (text || undefined)}
      accessibilityRole={a11yRole}
      accessibilityState={a11yState ?? (isDisabled ? { disabled: true } : undefined)}
      accessibilityHint={a11yHint}
      style={[frame, textPosition === 'belowButton' && styles.aboveText]}
      onPressedStyle={pressedFrame}
    >
      {textPosition === 'left' && textBeside}
      {slot}
      {textPosition === 'right' && textBeside}
    </PressableWithOnPressedStyle>
  );
  if (textPosition !== 'belowButton') return button;

  const borderColor = (isPressed && pressedFrame.borderColor) || frame.borderColor;
  return (
    <View style={[styles.column, lookProps.style]}>
      {button}
      <PreRedesignText
        {...textProps}
        style={[content, { color: borderColor }, disabled && styles.disabledText, textProps?.style]}
      >
        {text}
      </PreRedesignText>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 30, height: 30, marginHorizontal: 6 },
  text: { flexShrink: 1 },
  hidden: { opacity: 0 },
  column: { alignItems: 'center' },
  aboveText: { marginBottom: 6 },
  disabledText: { opacity: styleConsts.disabledOpacity },
});

/** The icon's margin on the side away from the text. */
const iconBesideText = StyleSheet.create({
  right: { marginLeft: 0 },
  left: { marginRight: 0 },
});
