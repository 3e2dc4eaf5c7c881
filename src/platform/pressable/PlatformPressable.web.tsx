import type { Ref } from 'react';
import { type Insets, Pressable, type PressableProps, StyleSheet, View } from 'react-native';

/** The pressable view with what its browser form leaves out: the touch area beyond its edges and its spoken state. */
export function PlatformPressable({
  hitSlop,
  accessibilityState,
  children,
  ...rest
}: PressableProps & { ref?: Ref<View> }) {
  return (
    <Pressable {...ariaState(accessibilityState)} {...rest}>
      {(state) => (
        <>
          {hitSlop != null && <View style={[styles.touchArea, beyondEdges(hitSlop)]} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

function ariaState({ busy, checked, expanded, selected }: PressableProps['accessibilityState'] = {}) {
  return { 'aria-busy': busy, 'aria-checked': checked, 'aria-expanded': expanded, 'aria-selected': selected };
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
