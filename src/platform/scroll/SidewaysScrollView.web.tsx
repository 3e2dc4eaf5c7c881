import type { PointerEvent } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import type * as Phone from './SidewaysScrollView';

/** Up and down is left to what lies around the row. */
const sidewaysOnly = { touchAction: 'pan-x' } as ViewStyle;

export const SidewaysScrollView: typeof Phone.SidewaysScrollView = ({ isTextOnly, ...props }) => (
  <div ref={keepTouchesToItself} onPointerMove={followMouse}>
    <ScrollView
      {...props}
      tabIndex={isTextOnly ? 0 : undefined}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={sidewaysOnly}
    />
  </div>
);

/** A sheet that isn't at its highest forbids the browser all scrolling within it. */
function keepTouchesToItself(row: HTMLElement | null): void {
  row?.addEventListener('touchmove', (event) => event.stopPropagation(), { passive: true });
}

/** Few mice have a sideways wheel: a held one drags the row as a finger does. */
function followMouse({ pointerType, buttons, movementX, currentTarget }: PointerEvent): void {
  if (pointerType === 'mouse' && buttons === 1) currentTarget.firstElementChild?.scrollBy(-movementX, 0);
}
