import { StyleSheet, type ViewStyle } from 'react-native';
import { PreRedesignColors } from '../colors/PreRedesignColors';
import { boxShadow } from '../style/boxShadow';
import { styleConsts } from '../style/styleConsts';

const { white, bloodOrange, buttonPrimaryPressed, deepOcean, squidInk, dolphinGrey, brandBlue, warningRed, deepGrey } =
  PreRedesignColors;
const dangerPressed = '#c0001b';

interface ButtonLook {
  frame: ViewStyle;
  /** Colour of text and icon. */
  content: string;
}

/** The pressed look is laid over the one at rest. */
interface ButtonTypeStyle {
  rest: ButtonLook;
  pressed: ButtonLook;
}

function look(
  content: string,
  backgroundColor: string | undefined,
  borderColor: string | undefined,
  shadow: ViewStyle,
) {
  return {
    content,
    frame: { ...(backgroundColor && { backgroundColor }), ...(borderColor && { borderColor }), ...shadow },
  };
}

function createSimpleButtonStyle(content: string, main: string, pressed: string): ButtonTypeStyle {
  return {
    rest: look(content, main, main, boxShadow(15, main)),
    pressed: look(content, pressed, pressed, boxShadow(15, pressed)),
  };
}

export const buttonTypeStyles = {
  primary: createSimpleButtonStyle(white, bloodOrange, buttonPrimaryPressed),
  secondary: {
    rest: look(white, deepOcean, deepOcean, boxShadow(5, deepOcean)),
    pressed: look(white, squidInk, squidInk, boxShadow(5, squidInk)),
  },
  secondaryWhiteBorder: {
    rest: look(white, deepOcean, white, boxShadow(15, deepOcean)),
    pressed: look(white, deepOcean, white, { borderWidth: 2, ...boxShadow(15, deepOcean) }),
  },
  whiteBlueBorder: {
    rest: look(deepOcean, white, deepOcean, boxShadow(5, deepOcean)),
    pressed: look(white, deepOcean, deepOcean, boxShadow(5, deepOcean)),
  },
  whiteBlueText: {
    rest: look(deepOcean, white, undefined, boxShadow(5, deepOcean)),
    pressed: look(white, deepOcean, deepOcean, boxShadow(5, deepOcean)),
  },
  white: {
    rest: look(brandBlue, white, dolphinGrey, boxShadow(5, dolphinGrey)),
    pressed: look(deepOcean, undefined, deepOcean, boxShadow(10, deepOcean)),
  },
  grey: createSimpleButtonStyle(white, dolphinGrey, dolphinGrey),
  ink: createSimpleButtonStyle(white, squidInk, deepOcean),
  danger: createSimpleButtonStyle(white, warningRed, dangerPressed),
  toggle_active: {
    rest: look(white, squidInk, squidInk, boxShadow(10, squidInk)),
    pressed: look(white, squidInk, squidInk, boxShadow(10, squidInk)),
  },
  toggle_inactive: {
    rest: look(white, squidInk, dolphinGrey, boxShadow(5, deepGrey)),
    pressed: look(white, squidInk, dolphinGrey, boxShadow(15, deepGrey)),
  },
} satisfies Record<string, ButtonTypeStyle>;

export type PreRedesignButtonType = keyof typeof buttonTypeStyles;

export const frameStyles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    paddingHorizontal: 6,
    paddingVertical: 3,
    ...boxShadow(5, deepGrey),
  },
  normal: { height: 50, minWidth: 50 },
  small: { height: 40, minWidth: 40 },
  disabled: { opacity: styleConsts.disabledOpacity },
});

export const textSizes = { normal: 16, small: 14 };
