import { colour, escapeHtml } from './css';
import type { PlacedView } from './layOut';
import { headerHeight, headerOf } from './nativeStyle';
import { type PhoneScreen, viewsIn } from './PlainView';

/** The system's own bar over a screen, about as it looks: React knows only its settings. */
export function drawHeader({ view, width }: PlacedView, screen: PhoneScreen): string {
  const header = headerOf(view);
  if (!header) return '';
  const { backgroundColor, titleColor, color, title, hideBackButton, translucent } = header.props;
  const own = viewsIn(header)
    .filter(({ type }) => type === 'RNSScreenStackHeaderSubview')
    .map(({ props }) => props.type);
  const hasTitle = title && !own.includes('center') && !own.includes('title');
  const hasBack = !hideBackButton && !own.includes('left');
  const ink = colour(color) ?? '#000';
  const isIos = screen.os === 'ios';

  const height = headerHeight(screen);
  const row = `bottom:0;line-height:${height}px`;
  const titleLook = isIos
    ? 'left:60px;right:60px;text-align:center;font-size:17px'
    : `left:${hasBack ? 72 : 16}px;right:60px;font-size:20px`;
  const cut = 'white-space:nowrap;overflow:hidden;text-overflow:ellipsis';
  const background = translucent ? 'transparent' : (colour(backgroundColor) ?? '#fff');
  return [
    `<div style="left:0;top:0;width:${width}px;height:${height + screen.insets.top}px;background:${background}">`,
    hasBack ? `<div style="left:8px;font-size:30px;color:${ink};${row}">${isIos ? '‹' : '←'}</div>` : '',
    hasTitle
      ? `<div style="${titleLook};font-weight:700;color:${colour(titleColor) ?? ink};${row};${cut}">${escapeHtml(title)}</div>`
      : '',
    '</div>',
  ].join('');
}
