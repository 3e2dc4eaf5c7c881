import type { Point } from '../city/geography/plane';

/** Where a name would stand: its middle on the ground, its direction (a unit vector) and its size in pixels. */
export interface Lettering {
  text: string;
  at: Point;
  along: Point;
  width: number;
  height: number;
}

interface Disc {
  x: number;
  y: number;
  reach: number;
}

/** The same name stands on a long street again after so many pixels. */
const betweenRepeats = 420;
const cellSize = 40;

/** What is left of the map at one zoom; names cover it with rows of discs, in pixels. */
export class LabelRoom {
  private readonly cells = new Map<number, Disc[]>();
  private readonly texts = new Map<string, Point[]>();

  constructor(private readonly pixelsPerMetre: number) {}

  isFree(lettering: Lettering): boolean {
    const same = this.texts.get(lettering.text) ?? [];
    return (
      !same.some((at) => this.isNear(at, lettering.at)) &&
      this.discsOf(lettering).every((disc) => this.isDiscFree(disc))
    );
  }

  take(lettering: Lettering) {
    for (const disc of this.discsOf(lettering)) {
      const key = cellKey(disc.x, disc.y);
      const here = this.cells.get(key);
      if (here) here.push(disc);
      else this.cells.set(key, [disc]);
    }
    const same = this.texts.get(lettering.text);
    if (same) same.push(lettering.at);
    else this.texts.set(lettering.text, [lettering.at]);
  }

  private isNear(a: Point, b: Point): boolean {
    return Math.hypot(a.x - b.x, a.y - b.y) * this.pixelsPerMetre < betweenRepeats;
  }

  private isDiscFree({ x, y, reach }: Disc): boolean {
    for (let i = -1; i <= 1; i++) {
      for (let j = -1; j <= 1; j++) {
        const near = this.cells.get(cellKey(x + i * cellSize, y + j * cellSize));
        if (near?.some((other) => (other.x - x) ** 2 + (other.y - y) ** 2 < (other.reach + reach) ** 2)) return false;
      }
    }
    return true;
  }

  private discsOf({ at, along, width, height }: Lettering): Disc[] {
    const reach = height * 0.8;
    const count = Math.max(1, Math.ceil(width / (reach * 1.5)));
    return Array.from({ length: count }, (_, i) => {
      const shift = ((i + 0.5) / count - 0.5) * width;
      return {
        x: at.x * this.pixelsPerMetre + along.x * shift,
        y: at.y * this.pixelsPerMetre + along.y * shift,
        reach,
      };
    });
  }
}

function cellKey(x: number, y: number): number {
  return Math.floor(x / cellSize) * 1_000_003 + Math.floor(y / cellSize);
}
