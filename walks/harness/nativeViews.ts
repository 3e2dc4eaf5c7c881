import { isHiddenFromAccessibility, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

export type NativeView = ReactTestInstance;

const controlRoles = ['button', 'tab', 'link', 'switch', 'checkbox', 'radio', 'menuitem', 'combobox'];

/** The views that a phone would make, of one kind or of all; also those of covered screens. */
export function nativeViews(kind?: string): NativeView[] {
  return screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string' && (!kind || type === kind));
}

/** The bare texts that a native view holds, also through components that are no view. */
export function textsOf(view: NativeView): string[] {
  return view.children.flatMap((child) => {
    if (typeof child === 'string') return [child];
    return typeof child.type === 'string' ? [] : textsOf(child);
  });
}

/** What a screen reader calls the view. */
export function nameOf(view: NativeView | string): string {
  if (typeof view === 'string') return view;
  return view.props.accessibilityLabel ?? view.props['aria-label'] ?? view.children.map(nameOf).join('');
}

export function isOperable({ props }: NativeView): boolean {
  const isDisabled = props.accessibilityState?.disabled || props['aria-disabled'];
  return controlRoles.includes(props.role ?? props.accessibilityRole) && !isDisabled;
}

/** Not on a covered screen or in another tab. */
export function isInFront(view: NativeView): boolean {
  return !isHiddenFromAccessibility(view);
}

/** Some texts are seen only: a screen reader hears them from the control that they belong to. */
export function isSeen(text: NativeView): boolean {
  let around = text.parent;
  while (around && typeof around.type !== 'string') around = around.parent;
  return !around || isInFront(around);
}
