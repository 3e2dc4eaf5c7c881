import { isDrawing, isScroll, type PhoneScreen, type PlainStyle, type PlainView, viewsIn } from './PlainView';

const filling = { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0 };

/** The style with which the phone lays a view out: the app's, with what native views bring along. */
export function nativeStyle(view: PlainView, parent: PlainView | undefined, screen: PhoneScreen): PlainStyle {
  if (view.type === 'Modal') return {};
  if (view.type === 'RNSScreen') return { ...view.style, ...filling, paddingTop: roomForHeader(view, screen) };
  const isContent = parent && isScroll(parent) && view === viewsIn(parent).at(-1);
  if (isContent) return { flexDirection: directionOf(parent), ...(parent.props.contentContainerStyle ?? view.style) };
  return { ...ownStyle(view, screen), ...view.style };
}

const directionOf = ({ props }: PlainView) => (props.horizontal ? 'row' : 'column');

function ownStyle(view: PlainView, screen: PhoneScreen): PlainStyle {
  const { type, props } = view;
  if (isScroll(view)) return { flexGrow: 1, flexShrink: 1, flexDirection: directionOf(view), overflow: 'scroll' };
  if (isDrawing(view)) return { width: toLength(props.bbWidth), height: toLength(props.bbHeight) };
  switch (type) {
    case 'KeyboardProvider':
    case 'RNSScreenStack':
    case 'RNSScreenContainer':
    case 'RNSScreenNavigationContainer':
    case 'RNSScreenContentWrapper':
      return { flex: 1 };
    case 'RNSScreenStackHeaderConfig':
      return props.hidden ? { display: 'none' } : headerStyle(screen);
    case 'RNSScreenStackHeaderSubview':
      if (props.type === 'center') return { position: 'absolute', inset: 0, justifyContent: 'center' };
      return { marginLeft: props.type === 'right' ? 'auto' : 0 };
    case 'RCTRefreshControl':
      return { position: 'absolute' };
    case 'RCTSwitch':
      return { width: 51, height: 31 };
    case 'AndroidSwitch':
      return { width: 47, height: 27 };
    case 'RNCSlider':
      return { height: 40 };
    case 'ActivityIndicator':
      return props.size === 'large' ? { width: 36, height: 36 } : { width: 20, height: 20 };
    default:
      return {};
  }
}

function headerStyle(screen: PhoneScreen): PlainStyle {
  return {
    position: 'absolute',
    top: screen.insets.top,
    left: 0,
    right: 0,
    height: headerHeight(screen),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
  };
}

export const headerHeight = ({ os }: PhoneScreen) => (os === 'ios' ? 44 : 56);

/** React knows the system's header only by its settings, which stand within the screen. */
export function headerOf(view: PlainView): PlainView | undefined {
  return viewsIn(view).find(({ type, props }) => type === 'RNSScreenStackHeaderConfig' && !props.hidden);
}

function roomForHeader(view: PlainView, screen: PhoneScreen): number {
  const header = headerOf(view);
  return header && !header.props.translucent ? headerHeight(screen) + screen.insets.top : 0;
}

const toLength = (length: string | number) =>
  typeof length === 'string' && !length.endsWith('%') ? Number.parseFloat(length) : length;
