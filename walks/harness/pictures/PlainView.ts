/** A native view as React made it, in the form in which it leaves Jest's sandbox. */
export interface PlainView {
  type: string;
  style: PlainStyle;
  // biome-ignore lint/suspicious/noExplicitAny: whatever native views take
  props: Record<string, any>;
  children: (PlainView | string)[];
}

// biome-ignore lint/suspicious/noExplicitAny: whatever native views take
export type PlainStyle = Record<string, any>;

/** A view's place within its parent, in points. */
export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface PhoneScreen {
  os: 'ios' | 'android';
  width: number;
  height: number;
  /** How much larger than usual the traveller has set all text. */
  fontScale: number;
  /** What the system covers of the window. */
  insets: { top: number; bottom: number };
}

export const isDrawing = ({ type }: PlainView) => type.startsWith('RNSVGSvgView');
export const isScroll = ({ type }: PlainView) => type === 'RCTScrollView';

export function viewsIn({ children }: PlainView): PlainView[] {
  return children.filter((child) => typeof child !== 'string');
}
