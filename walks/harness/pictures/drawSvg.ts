import { colour, escapeHtml } from './css';
import type { PlacedView } from './layOut';
import { type PlainView, viewsIn } from './PlainView';

type Attributes = Record<string, unknown>;

/** A drawing of react-native-svg, whose native views have its shapes as props. */
export function drawSvg({ view, width, height }: PlacedView): string {
  const { minX = 0, minY = 0, vbWidth, vbHeight, align, meetOrSlice, color, tintColor } = view.props;
  const fit = `${align && align !== 'none' ? align : 'xMidYMid'} ${meetOrSlice === 1 ? 'slice' : 'meet'}`;
  return element('svg', drawShapes(view), {
    width,
    height,
    viewBox: vbWidth && `${minX} ${minY} ${vbWidth} ${vbHeight}`,
    preserveAspectRatio: fit,
    color: colour(color ?? tintColor),
  });
}

function element(name: string, content: string, attributes: Attributes): string {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([attribute, value]) => `${attribute}="${escapeHtml(value)}"`);
  return `<${name} ${written.join(' ')}>${content}</${name}>`;
}

const drawShapes = (view: PlainView) => viewsIn(view).map(drawShape).join('');

const shapes: Record<string, string> = {
  RNSVGGroup: 'g',
  RNSVGPath: 'path',
  RNSVGRect: 'rect',
  RNSVGCircle: 'circle',
  RNSVGLine: 'line',
  RNSVGEllipse: 'ellipse',
};
const measures = ['d', 'x', 'y', 'width', 'height', 'rx', 'ry', 'cx', 'cy', 'r', 'x1', 'y1', 'x2', 'y2'];

function drawShape(view: PlainView): string {
  const { type, props } = view;
  if (type === 'RNSVGLinearGradient') return drawGradient(props);
  if (/Mask|ClipPath|RadialGradient/.test(type)) return '';
  const attributes = { ...lookOf(props), ...Object.fromEntries(measures.map((name) => [name, first(props[name])])) };
  if (type === 'RNSVGText') {
    const { fontSize = 12, fontWeight, textAnchor } = props.font ?? {};
    return element('text', drawShapes(view), {
      ...attributes,
      'font-size': fontSize,
      'font-weight': fontWeight,
      'text-anchor': textAnchor,
    });
  }
  if (type === 'RNSVGTSpan') return element('tspan', escapeHtml(props.content ?? '') + drawShapes(view), attributes);
  const shape = shapes[type];
  return shape ? element(shape, drawShapes(view), attributes) : drawShapes(view);
}

const first = (value: unknown) => (Array.isArray(value) ? value[0] : value);

/** A shape names in `propList` what it sets itself; the rest it takes from the shape round it. */
function lookOf(props: PlainView['props']): Attributes {
  const own = new Set<string>(props.propList ?? []);
  const ifOwn = (name: string, value: unknown) => (own.has(name) ? value : undefined);
  return {
    fill: ifOwn('fill', colour(props.fill) ?? 'none'),
    'fill-rule': props.fillRule === 0 ? 'evenodd' : undefined,
    stroke: ifOwn('stroke', colour(props.stroke) ?? 'none'),
    'stroke-width': ifOwn('strokeWidth', props.strokeWidth),
    'stroke-linecap': ifOwn('strokeLinecap', ['butt', 'round', 'square'][props.strokeLinecap]),
    'stroke-linejoin': ifOwn('strokeLinejoin', ['miter', 'round', 'bevel'][props.strokeLinejoin]),
    'stroke-dasharray': props.strokeDasharray?.join(' '),
    opacity: props.opacity,
    transform: Array.isArray(props.matrix) ? `matrix(${props.matrix.join(' ')})` : undefined,
  };
}

/** Its stops come in one list of offsets and colours in turn. */
function drawGradient({ name, x1, y1, x2, y2, gradient, gradientUnits }: PlainView['props']): string {
  const stops: string[] = [];
  for (let index = 0; index < gradient.length; index += 2) {
    stops.push(element('stop', '', { offset: gradient[index], 'stop-color': colour(gradient[index + 1]) }));
  }
  const units = gradientUnits === 1 ? 'userSpaceOnUse' : 'objectBoundingBox';
  return element('linearGradient', stops.join(''), { id: name, x1, y1, x2, y2, gradientUnits: units });
}
