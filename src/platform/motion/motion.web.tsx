import { useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

/** Each moving view's way to take its present style. */
const moveAll = new Set<() => void>();

class MovingNumber {
  constructor(private current: number) {}

  get value(): number {
    return this.current;
  }

  set value(next: number) {
    if (next === this.current) return;
    this.current = next;
    for (const move of moveAll) move();
  }

  set(next: number): void {
    this.value = next;
  }
}

interface MovingStyle {
  reckon: () => ViewStyle;
}

export const MovingScrollView = ScrollView;

export function useMovingNumber(initial: number): MovingNumber {
  return useState(() => new MovingNumber(initial))[0];
}

export function useMovingStyle(reckon: () => ViewStyle): MovingStyle {
  return { reckon };
}

export function useScrollOffset(offset: MovingNumber) {
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => offset.set(nativeEvent.contentOffset.y);
}

type Style = ViewProps['style'] | MovingStyle;

export function MovingView({ style, ...props }: Omit<ViewProps, 'style'> & { style?: Style | Style[] }) {
  const view = useRef<View>(null);
  const styles = [style].flat() as Style[];
  const moving = styles.filter(isMoving);
  const present = () => StyleSheet.flatten(moving.map(({ reckon }) => reckon()));

  useLayoutEffect(() => {
    const move = () => Object.assign((view.current as unknown as HTMLElement).style, inPixels(present()));
    move();
    moveAll.add(move);
    return () => {
      moveAll.delete(move);
    };
  });

  return <View ref={view} {...props} style={styles.filter((one) => !isMoving(one)) as ViewProps['style']} />;
}

function isMoving(style: Style): style is MovingStyle {
  return typeof style === 'object' && style !== null && 'reckon' in style;
}

function inPixels(style: ViewStyle): Record<string, string> {
  return Object.fromEntries(Object.entries(style).map(([name, value]) => [name, `${value}px`]));
}
