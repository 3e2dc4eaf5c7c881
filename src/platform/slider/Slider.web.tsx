import { useEffect, useEffectEvent, useRef } from 'react';
import type { SliderProps } from './Slider';

/** The browser's own slider, which knows finger, mouse, keyboard and screen reader. */
export function Slider(props: SliderProps) {
  const input = useRef<HTMLInputElement>(null);
  const complete = useEffectEvent(() => props.onSlidingComplete(input.current!.valueAsNumber));

  // React's `onChange` comes at each step; the browser's own event comes when the thumb is let go.
  useEffect(() => {
    const element = input.current!;
    const listener = () => complete();
    element.addEventListener('change', listener);
    return () => element.removeEventListener('change', listener);
  }, []);

  return (
    <input
      ref={input}
      type="range"
      min={props.minimumValue}
      max={props.maximumValue}
      value={props.value}
      onChange={(event) => props.onValueChange(event.target.valueAsNumber)}
      aria-label={props.accessibilityLabel}
      aria-valuetext={props.valueText}
      data-testid={props.testID}
      style={{ width: '100%', height: 44, margin: 0, accentColor: props.color as string, cursor: 'pointer' }}
    />
  );
}
