import { type Point, toPoint } from '../city/geography/plane';
import type { Line } from '../city/network/line';
import { theCity } from '../city/theCity';

/** In points: as wide as the page, with room for a table below. */
const width = 495;
const height = 420;
const labelSize = 6.5;
const colors = { land: '#f4f1ea', water: '#bfe0f5', green: '#d3e8c8', street: '#ffffff', text: '#172b4d' };

/** A piece of the city, drawn where the document's text has come to. */
export class CitySheet {
  private readonly corner: Point;
  private readonly labels: (Point & { length: number })[] = [];

  constructor(
    private readonly document: PDFKit.PDFDocument,
    private readonly centre: Point,
    /** Metres from the centre to the upper and lower edge. */
    private readonly reach: number,
  ) {
    this.corner = { x: document.x, y: document.y };
    document.save().rect(this.corner.x, this.corner.y, width, height).clip().lineCap('round').lineJoin('round');
    document.rect(this.corner.x, this.corner.y, width, height).fill(colors.land);
    const { greens, waters } = theCity().ground;
    for (const { face } of greens) this.trace(face.corners).fill(colors.green);
    for (const { area } of waters) this.trace(area).fill(colors.water);
  }

  drawStreets(): void {
    for (const { points } of theCity().ground.ways) this.trace(points).lineWidth(9).stroke(colors.street);
  }

  drawLine({ routes, colour }: Line): void {
    this.trace(routes[0]!.shape.map(toPoint)).lineWidth(2).stroke(colour);
  }

  /** The name is left out where another one stands already. */
  drawStop(point: Point, name: string): void {
    const { x, y } = this.place(point);
    if (Math.abs(point.x - this.centre.x) > this.reach || Math.abs(point.y - this.centre.y) > this.reach) return;
    this.document.circle(x, y, 2).lineWidth(0.8).fillAndStroke('white', colors.text);

    const length = this.document.fontSize(labelSize).widthOfString(name) + 8;
    const isTaken = this.labels.some((at) => Math.abs(at.y - y) < 9 && at.x < x + length && x < at.x + at.length);
    if (isTaken) return;
    this.labels.push({ x, y, length });
    this.document.fillColor(colors.text).text(name, x + 4, y - labelSize / 2, { lineBreak: false });
  }

  /** Lets the text go on below the drawing. */
  finish(): void {
    Object.assign(this.document.restore(), { x: this.corner.x, y: this.corner.y + height });
  }

  private trace(points: Point[]): PDFKit.PDFDocument {
    for (const [index, { x, y }] of points.map((point) => this.place(point)).entries()) {
      if (index === 0) this.document.moveTo(x, y);
      else this.document.lineTo(x, y);
    }
    return this.document;
  }

  private place({ x, y }: Point): Point {
    const scale = height / 2 / this.reach;
    return {
      x: this.corner.x + width / 2 + (x - this.centre.x) * scale,
      y: this.corner.y + height / 2 - (y - this.centre.y) * scale,
    };
  }
}
