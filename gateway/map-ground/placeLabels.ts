import type { GroundLabel, GroundLabelKind } from '@/design-system/map/ground';
import type { City } from '../city/city';
import { direction } from '../city/geography/plane';
import { toUnits } from './GroundPen';
import { LabelRoom, type Lettering } from './LabelRoom';
import { gatherWishes, type Wish } from './labelWishes';

export const labelSizes: Record<GroundLabelKind, number> = {
  city: 20,
  town: 14,
  district: 13,
  water: 12,
  park: 11,
  venue: 11,
  avenue: 11,
  street: 10,
};

const lowestZoom = 10;
const highestZoom = 18;
/** What a pixel shows at zoom 0, at the city's latitude. */
const metresPerPixel = 95_560;
/** Of the letters' height, on average. */
const letterWidth = 0.6;
/** Letters stand on a straight line; the street beneath them may bend by so many pixels. */
const largestBend = 4;

/** Gives every name the lowest zoom at which it finds room beside the more important ones. */
export function placeLabels(city: City): GroundLabel[] {
  const labels: GroundLabel[] = [];
  const placed: Lettering[] = [];
  let waiting = gatherWishes(city);
  for (let zoom = lowestZoom; zoom <= highestZoom; zoom++) {
    const pixelsPerMetre = 2 ** zoom / metresPerPixel;
    const room = new LabelRoom(pixelsPerMetre);
    for (const lettering of placed) room.take(lettering);
    waiting = waiting.filter((wish) => {
      if (wish.minZoom > zoom) return true;
      for (const lettering of lettersFor(wish, pixelsPerMetre)) {
        if (!room.isFree(lettering)) continue;
        room.take(lettering);
        placed.push(lettering);
        labels.push(write(wish, lettering, zoom));
        if ('x' in wish.at) return false;
      }
      return true;
    });
  }
  return labels;
}

/** The places where the letters fit at this zoom. */
function lettersFor({ kind, text, at }: Wish, pixelsPerMetre: number): Lettering[] {
  const height = labelSizes[kind];
  const width = text.length * height * letterWidth;
  if ('x' in at) return [{ text, at, along: { x: 1, y: 0 }, width, height }];

  const { line, metres } = at;
  const half = (width / pixelsPerMetre) * 0.5;
  return metres
    .filter((middle) => middle > half * 1.1 && middle < line.length - half * 1.1)
    .filter((middle) => line.bendBetween(middle - half, middle + half) * pixelsPerMetre < largestBend)
    .map((middle) => {
      const [a, b] = [line.at(middle - half), line.at(middle + half)];
      return { text, at: { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 }, along: direction(a, b), width, height };
    });
}

function write({ kind, text }: Wish, { at, along }: Lettering, zoom: number): GroundLabel {
  const minZoom = zoom === lowestZoom ? 0 : zoom;
  const degrees = Math.round((-Math.atan2(along.y, along.x) * 180) / Math.PI);
  const angle = degrees > 90 ? degrees - 180 : degrees <= -90 ? degrees + 180 : degrees;
  return { kind, text, ...toUnits(at), minZoom, ...(angle === 0 ? {} : { angle }) };
}
