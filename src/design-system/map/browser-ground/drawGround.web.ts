import type { Box, GroundPlane, PlaneLayer } from './GroundPlane.web';
import { areaColors, lineStyles } from './groundStyle';

/** Layout units. */
const thinnestWithEdges = 1.6;

type LineLayer = Extract<PlaneLayer, { type: 'line' }>;

/** Draws what lies in the box. The context counts in the plane's units, of which one is `scale` layout units. */
export function drawGround(
  context: CanvasRenderingContext2D,
  plane: GroundPlane,
  zoom: number,
  scale: number,
  box: Box,
) {
  context.lineJoin = 'round';
  context.lineCap = 'round';
  let joined: LineLayer[] = [];
  for (const layer of plane.layers) {
    if (layer.minZoom > zoom) continue;
    if (layer.type === 'line' && lineStyles[layer.kind].casing) {
      joined.push(layer);
      continue;
    }
    drawRoads(context, joined, scale, box);
    joined = [];
    if (layer.type === 'area') fillArea(context, layer, box);
    else drawLine(context, layer, scale, box);
  }
  drawRoads(context, joined, scale, box);
}

function fillArea(context: CanvasRenderingContext2D, { kind, parts }: PlaneLayer, box: Box): void {
  context.fillStyle = areaColors[kind as keyof typeof areaColors];
  for (const part of parts) if (touches(part, box, 0)) context.fill(part.path(), 'evenodd');
}

/** All edges before all roads, so that a street opens into the road that it meets. */
function drawRoads(context: CanvasRenderingContext2D, layers: readonly LineLayer[], scale: number, box: Box): void {
  for (const layer of layers) {
    const width = widthOf(layer, scale);
    if (width * scale < thinnestWithEdges) continue;
    context.strokeStyle = lineStyles[layer.kind].casing!;
    strokeParts(context, layer, width + 2 / scale, box);
  }
  for (const layer of layers) {
    context.strokeStyle = lineStyles[layer.kind].color;
    strokeParts(context, layer, widthOf(layer, scale), box);
  }
}

function drawLine(context: CanvasRenderingContext2D, layer: LineLayer, scale: number, box: Box): void {
  const { color, dash = [] } = lineStyles[layer.kind];
  context.strokeStyle = color;
  context.lineCap = dash.length > 0 ? 'butt' : 'round';
  context.setLineDash(dash.map((length) => length / scale));
  strokeParts(context, layer, widthOf(layer, scale), box);
  context.setLineDash([]);
  context.lineCap = 'round';
}

function strokeParts(context: CanvasRenderingContext2D, { parts }: LineLayer, width: number, box: Box): void {
  context.lineWidth = width;
  for (const part of parts) if (touches(part, box, width / 2)) context.stroke(part.path());
}

function widthOf({ kind, width }: LineLayer, scale: number): number {
  const { minWidth, maxWidth = Number.POSITIVE_INFINITY } = lineStyles[kind];
  return Math.min(Math.max(width, minWidth / scale), maxWidth / scale);
}

function touches(part: Box, box: Box, margin: number): boolean {
  return (
    part.left - margin < box.right &&
    part.right + margin > box.left &&
    part.top - margin < box.bottom &&
    part.bottom + margin > box.top
  );
}
