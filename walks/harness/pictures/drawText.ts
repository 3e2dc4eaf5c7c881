import { colour, escapeHtml } from './css';
import type { PlacedView } from './layOut';
import type { PhoneScreen, PlainStyle } from './PlainView';
import { heightOf, isBold, lineWidth, scaled, sizeOf } from './textSize';

/** Each line in its place, so that the browser breaks none by itself. */
export function drawText({ lines = [], shownLines, style, width, padding }: PlacedView): string {
  const room = width - padding.left - padding.right;
  let top = padding.top;
  return lines
    .slice(0, shownLines)
    .map((line, index) => {
      const isLast = index === lines.length - 1;
      const isShortened = !isLast && index === shownLines - 1;
      const left = padding.left + shareBefore(style) * (room - lineWidth(line, isLast));
      const height = heightOf(line, style);
      const pieces = line.map(({ text, style }, place) =>
        span(isLast || place < line.length - 1 ? text : text.trimEnd(), style),
      );
      if (isShortened) pieces.push(span('…', line.at(-1)?.style ?? style));
      const css = `left:${left}px;top:${top}px;height:${height}px;line-height:${height}px;white-space:pre`;
      top += height;
      return `<div data-line style="${css}">${pieces.join('')}</div>`;
    })
    .join('');
}

/** How much of a line's free room lies before it. */
function shareBefore({ textAlign }: PlainStyle): number {
  if (textAlign === 'center') return 0.5;
  return textAlign === 'right' || textAlign === 'end' ? 1 : 0;
}

export function drawField({ view: { props }, style, height, padding }: PlacedView, { fontScale }: PhoneScreen): string {
  const value = String(props.value || props.defaultValue || '');
  const text = props.secureTextEntry ? '•'.repeat(value.length) : value;
  const color = value ? style.color : (props.placeholderTextColor ?? '#999');
  const place = props.multiline ? `top:${padding.top}px` : `top:0;height:${height}px;line-height:${height}px`;
  const css = `left:${padding.left}px;right:${padding.right}px;overflow:hidden;white-space:pre;${place}`;
  return `<div style="${css}">${span(text || props.placeholder || '', { ...scaled(style, props, fontScale), color })}</div>`;
}

function span(text: string, style: PlainStyle): string {
  const css = [
    `font-size:${sizeOf(style)}px`,
    `font-weight:${isBold(style) ? 700 : 400}`,
    `color:${colour(style.color) ?? 'black'}`,
    `letter-spacing:${style.letterSpacing ?? 0}px`,
    `text-decoration:${style.textDecorationLine ?? 'none'}`,
  ];
  return `<span style="${css.join(';')}">${escapeHtml(text)}</span>`;
}
