import { Fonts } from '@/design-system/typography/Fonts';
import type { Box, GroundPlane, PlaneLabel } from './GroundPlane.web';
import { labelStyles } from './groundStyle';

/** How far from its middle a label can reach, in layout units. */
const longestReach = 160;

/** Writes the names in and around the box. The context counts in layout units from the box's top left corner. */
export function drawLabels(
  context: CanvasRenderingContext2D,
  plane: GroundPlane,
  zoom: number,
  scale: number,
  box: Box,
) {
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.lineJoin = 'round';
  const reach = longestReach / scale;
  for (const label of plane.labels) {
    const { x, y } = label.at;
    if (zoom < label.minZoom || zoom > (labelStyles[label.kind].maxZoom ?? Number.POSITIVE_INFINITY)) continue;
    if (x < box.left - reach || x > box.right + reach || y < box.top - reach || y > box.bottom + reach) continue;
    context.save();
    context.translate((x - box.left) * scale, (y - box.top) * scale);
    if (label.angle) context.rotate((label.angle * Math.PI) / 180);
    write(context, label);
    context.restore();
  }
}

function write(context: CanvasRenderingContext2D, { kind, text, size }: PlaneLabel): void {
  const { weight, color, isUpperCase } = labelStyles[kind];
  const written = isUpperCase ? text.toUpperCase() : text;
  context.font = `${isUpperCase ? size * 0.8 : size}px ${Fonts[weight]}, sans-serif`;
  context.letterSpacing = isUpperCase ? '0.6px' : '0px';
  context.strokeStyle = '#FFFFFFE6';
  context.lineWidth = 3;
  context.strokeText(written, 0, 0);
  context.fillStyle = color;
  context.fillText(written, 0, 0);
}
