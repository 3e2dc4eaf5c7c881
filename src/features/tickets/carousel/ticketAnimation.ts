import type { ViewStyle } from 'react-native';

/** How much of their neighbours' place the pages take, so that those show at the sides. */
export const parallaxOffset = 50;
export const neighbourScale = 0.9;

/** The look of a page at a position: 0 in view, -1 one to the left, 1 one to the right. */
export function ticketAnimation(position: number, width: number): ViewStyle {
  'worklet';
  const away = Math.min(1, Math.abs(position));
  return {
    zIndex: Math.round(10 * (1 - away)),
    opacity: 1 - away / 2,
    transform: [{ translateX: position * (width - parallaxOffset) }, { scale: 1 - away * (1 - neighbourScale) }],
  };
}
