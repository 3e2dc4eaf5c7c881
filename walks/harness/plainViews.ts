import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { NativeView } from './nativeViews';
import type { PlainStyle, PlainView } from './pictures/PlainView';

/** A native view, ready to be laid out. */
export interface SourcedView extends PlainView {
  source: NativeView;
}

/** All native views of the app, with their styles as they are when running animations have ended. */
export function plainViews(): PlainView[] {
  return plainChildren(screen.UNSAFE_root).filter((view) => typeof view !== 'string');
}

function plainChildren(view: NativeView): (SourcedView | string)[] {
  return view.children.flatMap((child) => {
    if (typeof child === 'string') return [child];
    return typeof child.type === 'string' ? [plain(child)] : plainChildren(child);
  });
}

function plain(source: NativeView): SourcedView {
  const { style, contentContainerStyle, jestAnimatedStyle } = source.props;
  return {
    source,
    type: String(source.type),
    style: atRest({ ...StyleSheet.flatten(style), ...jestAnimatedStyle?.value }),
    props: contentContainerStyle
      ? { ...source.props, contentContainerStyle: atRest(StyleSheet.flatten(contentContainerStyle)) }
      : source.props,
    // What lies in another tab is neither seen nor moved.
    children: source.props.activityState === 0 ? [] : plainChildren(source),
  };
}

function atRest(style: PlainStyle): PlainStyle {
  return Object.fromEntries(Object.entries(style).map(([name, value]) => [name, valueAtRest(value)]));
}

// biome-ignore lint/suspicious/noExplicitAny: a style's value, of whatever kind
function valueAtRest(value: any): any {
  if (typeof value !== 'object' || value === null) return value;
  if (typeof value.__getValue === 'function') return valueAtRest(value.__getValue());
  if ('toValue' in value) return value.toValue;
  return Array.isArray(value) ? value.map(valueAtRest) : atRest(value);
}
