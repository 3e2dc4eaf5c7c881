import { useEffect, useImperativeHandle, useRef } from 'react';
import type { View } from 'react-native';
import type * as Phone from './useKeptFocus';

/** Browsers take the focus from a disabled button; it gets it back unless something else has it by then. */
export const useKeptFocus: typeof Phone.useKeptFocus = (ref, disabled) => {
  const view = useRef<View>(null);
  const lostFocus = useRef(false);
  useImperativeHandle(ref, () => view.current!);

  useEffect(() => {
    const button = view.current as unknown as HTMLButtonElement;
    const noteLoss = () => {
      lostFocus.current = button.disabled;
    };
    button.addEventListener('blur', noteLoss);
    return () => button.removeEventListener('blur', noteLoss);
  }, []);

  useEffect(() => {
    if (disabled || !lostFocus.current) return;
    lostFocus.current = false;
    const button = view.current as unknown as HTMLButtonElement;
    if (document.activeElement === document.body) button.focus({ preventScroll: true });
  }, [disabled]);

  return view;
};
