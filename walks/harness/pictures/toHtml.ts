import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { colour, escapeHtml } from './css';
import { drawHeader } from './drawHeader';
import { drawSvg } from './drawSvg';
import { drawField, drawText } from './drawText';
import type { PlacedView } from './layOut';
import { isDrawing, isScroll, type PhoneScreen, type PlainStyle } from './PlainView';
import { placeOnMap } from './placeOnMap';
import { fontFiles } from './textSize';

const fonts = fontFiles.map((file, index) => {
  const data = readFileSync(file).toString('base64');
  return `@font-face{font-family:N;font-weight:${index ? 700 : 400};src:url(data:font/ttf;base64,${data})}`;
});

/** A page that shows the placed views as the phone would, with what `lookForFaults` needs to know of them. */
export function toHtml(windows: PlacedView[], screen: PhoneScreen): string {
  return `<meta charset=utf8><style>${fonts.join('')}
    body{margin:0;font-family:N}
    div{position:absolute;box-sizing:border-box;isolation:isolate;background-clip:padding-box}
    svg,img{display:block;position:absolute}
    .phone{position:relative;float:left;overflow:hidden;margin-right:12px;width:${screen.width}px;height:${screen.height}px}
    </style><div class=phone>${windows.map((window) => draw(window, screen)).join('')}</div>`;
}

function draw(placed: PlacedView, screen: PhoneScreen): string {
  const { view, style, left, top, width, height, border } = placed;
  if (style.display === 'none' || (view.type === 'RNSScreen' && view.props.activityState === 0)) return '';
  const css = [`left:${left}px;top:${top}px;width:${width}px;height:${height}px`, ...look(style, screen)];
  css.push(...nativeLook(placed));

  const children = view.type === 'RNMapsMapView' ? placeOnMap(placed) : placed.children;
  let inside = drawOwn(placed, screen) + children.map((child) => draw(child, screen)).join('');
  // A browser measures from within the border, a phone from its outer edge.
  if (border.left || border.top) {
    const place = `left:${-border.left}px;top:${-border.top}px;width:${width}px;height:${height}px`;
    inside = `<div data-open style="${place}">${inside}</div>`;
  }
  return `<div ${marks(placed)} style="${css.join(';').replaceAll('"', "'")}">${inside}</div>`;
}

/** What a view shows by itself, under its children. */
function drawOwn(placed: PlacedView, screen: PhoneScreen): string {
  const { view } = placed;
  if (isDrawing(view)) return drawSvg(placed);
  if (view.type === 'Text') return drawText(placed);
  if (view.type === 'TextInput') return drawField(placed, screen);
  if (view.type === 'Image') return drawImage(placed);
  if (view.type === 'RNSScreen') return drawHeader(placed, screen);
  if (view.type === 'RNCSlider') return drawSlider(placed);
  return /Switch$/.test(view.type) ? drawThumb(placed) : '';
}

function nativeLook({ view, top }: PlacedView): string[] {
  const { type, props } = view;
  if (isScroll(view) || type === 'Image') return ['overflow:hidden'];
  if (type === 'RNMapsMapView') return ['overflow:hidden;background:#e8e4d8'];
  if (type === 'ActivityIndicator') return ['border:3px dotted #888;border-radius:50%'];
  if (/LinearGradient$/.test(type)) return [`background:${gradient(props)}`];
  if (/^(WebView|Pdf|CameraView|RNDatePicker)$/.test(type)) {
    return ['background:repeating-linear-gradient(45deg,#ddd,#ddd 9px,#eee 9px,#eee 18px)'];
  }
  if (/Switch$/.test(type)) {
    const track = isOn(props) ? (props.onTintColor ?? props.trackColorForTrue) : undefined;
    return [`border-radius:16px;background:${colour(track) ?? '#bbb'}`];
  }
  if (type !== 'Modal' || props.transparent) return [];
  const corners = top > 0 ? 'overflow:hidden;border-radius:10px 10px 0 0' : '';
  return [`background:${colour(props.backdropColor) ?? '#fff'};box-shadow:0 0 0 99px #0006;${corners}`];
}

type Props = PlacedView['view']['props'];

const isOn = ({ value, on }: Props) => Boolean(value ?? on);

function drawThumb({ view, height }: PlacedView): string {
  const size = height - 4;
  const side = isOn(view.props) ? 'right' : 'left';
  return `<div style="top:2px;${side}:2px;width:${size}px;height:${size}px;border-radius:50%;background:#fff"></div>`;
}

function drawSlider({ view: { props } }: PlacedView): string {
  const percent = (100 * (props.value - props.minimumValue)) / (props.maximumValue - props.minimumValue) || 0;
  const thumb = `left:calc(${percent}% - 12px);top:8px;width:24px;height:24px;border-radius:50%;background:#246`;
  return `<div style="top:18px;height:4px;width:100%;background:#aaa"></div><div style="${thumb}"></div>`;
}

function drawImage({ view: { props }, style, width, height }: PlacedView): string {
  const source = Array.isArray(props.source) ? props.source[0] : props.source;
  const own = source?.testUri && join(__dirname, '../../../node_modules/react-native/jest', source.testUri);
  const uri = own ? `data:image;base64,${readFileSync(own).toString('base64')}` : source?.uri;
  const mode: string = props.resizeMode ?? style.resizeMode ?? 'cover';
  const fit = { stretch: 'fill', center: 'none' }[mode] ?? mode;
  return uri ? `<img src="${escapeHtml(uri)}" style="width:${width}px;height:${height}px;object-fit:${fit}">` : '';
}

function gradient({ colors = [], startPoint, endPoint, locations }: Props): string {
  const [[fromX, fromY], [toX, toY]] = [startPoint ?? [0.5, 0], endPoint ?? [0.5, 1]];
  const stops = colors.map((one: unknown, index: number) =>
    locations ? `${colour(one)} ${locations[index] * 100}%` : colour(one),
  );
  return `linear-gradient(${Math.atan2(toX - fromX, fromY - toY)}rad,${stops.join(',')})`;
}

const controlRoles = ['button', 'tab', 'link', 'switch', 'checkbox', 'radio', 'menuitem', 'combobox'];

function marks({ view, style, lines, shownLines }: PlacedView): string {
  const { type, props } = view;
  const touch = props.pointerEvents ?? style.pointerEvents;
  const isControl = controlRoles.includes(props.role ?? props.accessibilityRole) || type === 'TextInput';
  const marks = {
    type,
    id: props.testID,
    control: isControl && (props.accessibilityLabel ?? props['aria-label'] ?? ''),
    scroll: isScroll(view) && (props.horizontal ? 'x' : 'y'),
    shortened: lines && shownLines < lines.length,
    broken: lines?.flat().some(({ isBroken }) => isBroken),
    hidden: props['aria-hidden'] || props.accessibilityElementsHidden,
    untouchable: touch === 'none',
    open: touch === 'box-none',
  };
  return Object.entries(marks)
    .filter(([, value]) => value !== undefined && value !== false)
    .map(([name, value]) => `data-${name}="${escapeHtml(value)}"`)
    .join(' ');
}

function look(style: PlainStyle, { os }: PhoneScreen): string[] {
  const css: string[] = [];
  const add = (name: string, value: unknown) => value !== undefined && value !== null && css.push(`${name}:${value}`);
  add('background', colour(style.backgroundColor));
  add('opacity', style.opacity);
  add('z-index', style.zIndex ?? (os === 'android' && style.elevation ? Math.round(style.elevation) : undefined));
  if (style.overflow === 'hidden') add('overflow', 'hidden');
  for (const corner of ['', 'TopLeft', 'TopRight', 'BottomLeft', 'BottomRight']) {
    const radius = style[`border${corner}Radius`];
    add(`border${dashed(corner)}-radius`, typeof radius === 'number' ? `${radius}px` : radius);
  }
  for (const side of ['', 'Top', 'Bottom', 'Left', 'Right']) {
    const width = style[`border${side}Width`];
    const stroke = colour(style[`border${side}Color`] ?? style.borderColor) ?? 'black';
    if (width) add(`border${dashed(side)}`, `${width}px ${style.borderStyle ?? 'solid'} ${stroke}`);
  }
  if (style.shadowOpacity > 0 || (os === 'android' && style.elevation)) add('box-shadow', '0 2px 6px #0004');
  if (Array.isArray(style.transform)) add('transform', style.transform.map(transform).join(' '));
  return css;
}

const dashed = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

function transform(step: Record<string, number | string>): string {
  return Object.entries(step)
    .filter(([name]) => name !== 'perspective')
    .map(([name, value]) => `${name}(${value}${typeof value === 'number' ? unitOf(name) : ''})`)
    .join(' ');
}

function unitOf(transformName: string): string {
  if (transformName.startsWith('translate')) return 'px';
  return /^(rotate|skew)/.test(transformName) ? 'rad' : '';
}
