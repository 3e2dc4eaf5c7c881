import type { KeyboardEvent, Ref } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  Pressable,
  type PressableProps,
  StyleSheet,
  View,
} from 'react-native';
import { addStyleSheet } from '../style-sheet/addStyleSheet.web';
import { ignoreDraggedClicks } from './ignoreDraggedClicks.web';

ignoreDraggedClicks();
// Else pressing twice, or for long, marks their texts.
addStyleSheet(
  'button, [role=button], [role=tab], [role=radio], [role=checkbox] { -webkit-user-select: none; user-select: none; }',
);

/** The pressable view with what its browser form leaves out: the touch area beyond its edges and its spoken state. */
export function PlatformPressable({
  hitSlop,
  accessibilityState,
  children,
  ...rest
}: PressableProps & { ref?: Ref<View> }) {
  return (
    <Pressable {...ariaState(accessibilityState, rest.accessibilityRole)} {...spaceKey(rest)} {...rest}>
      {(state) => (
        <>
          {hitSlop != null && <View style={[styles.touchArea, beyondEdges(hitSlop)]} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

/** react-native-web lets the space bar press buttons only. */
function spaceKey({ accessibilityRole, disabled, onPress }: PressableProps) {
  if (!accessibilityRole || !['checkbox', 'radio', 'switch', 'tab'].includes(accessibilityRole)) return undefined;
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ' || disabled) return;
      event.preventDefault();
      onPress?.(event as unknown as GestureResponderEvent);
    },
  };
}

function ariaState(
  { busy, checked, expanded, selected }: PressableProps['accessibilityState'] = {},
  role: PressableProps['accessibilityRole'],
) {
  // Browsers know selected tabs, but no selected buttons.
  const selectedState = role === 'tab' ? 'aria-selected' : 'aria-current';
  return { 'aria-busy': busy, 'aria-checked': checked, 'aria-expanded': expanded, [selectedState]: selected };
}

function beyondEdges(hitSlop: Insets | number) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop;
  return { top: -top, right: -right, bottom: -bottom, left: -left };
}

const styles = StyleSheet.create({
  touchArea: { position: 'absolute' },
});
