import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { create, type Font } from 'fontkit';
import type { PlainStyle, PlainView } from './PlainView';

export interface Piece {
  text: string;
  style: PlainStyle;
  width: number;
  /** Ends within a word that was too long for its line. */
  isBroken?: boolean;
}

/** One line of a text, in pieces of one style each. */
export type Line = Piece[];

export const fontFiles = ['400Regular/Nunito_400Regular.ttf', '700Bold/Nunito_700Bold.ttf'].map((file) =>
  join(__dirname, '../../../node_modules/@expo-google-fonts/nunito', file),
);
const [regular, bold] = fontFiles.map((file) => create(readFileSync(file)) as Font);
const naturalHeight = (regular!.ascent - regular!.descent + regular!.lineGap) / regular!.unitsPerEm;

/** By the text at a size of one point. */
const widths = new Map<string, number>();

export function isBold({ fontFamily, fontWeight }: PlainStyle): boolean {
  return /bold/i.test(fontFamily ?? '') || fontWeight === 'bold' || Number(fontWeight) >= 600;
}

export function sizeOf({ fontSize = 14 }: PlainStyle): number {
  return fontSize;
}

function widthOf(text: string, style: PlainStyle): number {
  const font = isBold(style) ? bold! : regular!;
  const key = `${isBold(style)}${text}`;
  if (!widths.has(key)) widths.set(key, font.layout(text).advanceWidth / font.unitsPerEm);
  return widths.get(key)! * sizeOf(style) + (style.letterSpacing ?? 0) * text.length;
}

/** An empty line is as high as the text's own style makes it. */
export function heightOf(line: Line, textStyle: PlainStyle): number {
  const styles = line.length > 0 ? line.map(({ style }) => style) : [textStyle];
  return Math.max(...styles.map((style) => style.lineHeight ?? naturalHeight * sizeOf(style)));
}

/** The spaces at which a line was broken take no room; those at a text's end do. */
export function lineWidth(line: Line, isLast: boolean): number {
  const last = line.at(-1);
  if (!last) return 0;
  const spaces = isLast ? 0 : widthOf(last.text, last.style) - widthOf(last.text.trimEnd(), last.style);
  return line.reduce((sum, { width }) => sum + width, 0) - spaces;
}

/** Makes text as large as the phone's setting and the view's limit say. */
export function scaled(style: PlainStyle, props: PlainView['props'], fontScale: number): PlainStyle {
  if (props.allowFontScaling === false) return style;
  const scale = props.maxFontSizeMultiplier >= 1 ? Math.min(fontScale, props.maxFontSizeMultiplier) : fontScale;
  return enlarged(style, scale);
}

function enlarged(style: PlainStyle, scale: number): PlainStyle {
  const larger: PlainStyle = { ...style, fontSize: sizeOf(style) * scale };
  for (const name of ['lineHeight', 'letterSpacing']) if (style[name] !== undefined) larger[name] = style[name] * scale;
  return larger;
}

/** The pieces of a text view and of those within it; each has the style that it inherits. */
export function piecesOf(
  view: PlainView,
  fontScale: number,
  outerStyle: PlainStyle = {},
  outerProps: PlainView['props'] = {},
): Piece[] {
  const style = { ...outerStyle, ...view.style };
  const props = { ...outerProps, ...view.props };
  return view.children.flatMap((child) => {
    if (typeof child !== 'string') return piecesOf(child, fontScale, style, props);
    const text = style.textTransform === 'uppercase' ? child.toUpperCase() : child;
    return [{ text, style: scaled(style, props, fontScale), width: 0 }];
  });
}

/** The lines of a text in a view of this width; some views make their text smaller until it fits. */
export function linesIn({ props }: PlainView, pieces: Piece[], room: number): Line[] {
  let lines = linesOf(pieces, room);
  if (!props.adjustsFontSizeToFit) return lines;
  const smallest = props.minimumFontScale ?? 0.3;
  for (let scale = 0.95; lines.length > props.numberOfLines && scale >= smallest; scale -= 0.05) {
    lines = linesOf(
      pieces.map((piece) => ({ ...piece, style: enlarged(piece.style, scale) })),
      room,
    );
  }
  return lines;
}

const wordEnds = /(?<=[ \u200b])(?=[^ \u200b])|(?<=[-/–])(?=\p{L})/u;

/** Breaks at spaces and behind hyphens, as both phones do; a word that is too long by itself is broken anywhere. */
function linesOf(pieces: Piece[], room: number): Line[] {
  const lines: Line[] = [[]];
  let filled = 0;
  const fits = (text: string, style: PlainStyle) => filled + widthOf(text.trimEnd(), style) <= room + 0.5;
  const newLine = () => {
    lines.push([]);
    filled = 0;
  };
  const put = (text: string, style: PlainStyle, isBroken = false) => {
    const width = widthOf(text, style);
    lines.at(-1)!.push({ text, style, width, isBroken });
    filled += width;
  };
  const putWord = (word: string, style: PlainStyle) => {
    if (filled > 0 && !fits(word, style)) newLine();
    let rest = word;
    while (rest.length > 1 && !fits(rest, style)) {
      let end = rest.length - 1;
      while (end > 1 && !fits(rest.slice(0, end), style)) end--;
      put(rest.slice(0, end), style, true);
      newLine();
      rest = rest.slice(end);
    }
    put(rest, style);
  };

  for (const { text, style } of pieces) {
    for (const part of text.split(/(\n)/)) {
      if (part === '\n') newLine();
      else for (const word of part.split(wordEnds)) putWord(word, style);
    }
  }
  return lines;
}
