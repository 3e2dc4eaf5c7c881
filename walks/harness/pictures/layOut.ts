import { type Config, loadYoga, type MeasureFunction, type Node, type Yoga } from 'yoga-layout/load';
import { applyStyle } from './applyStyle';
import { nativeStyle } from './nativeStyle';
import { type Box, isDrawing, type PhoneScreen, type PlainStyle, type PlainView, viewsIn } from './PlainView';
import { heightOf, type Line, linesIn, lineWidth, type Piece, piecesOf, scaled, sizeOf } from './textSize';

export interface PlacedView extends Box {
  view: PlainView;
  style: PlainStyle;
  /** Of a text: its lines as they fall, of which the first few may be shown. */
  lines?: Line[];
  shownLines: number;
  border: { left: number; top: number };
  /** With the border. */
  padding: { left: number; top: number; right: number };
  children: PlacedView[];
}

/** Answers one tree for each window: the app's, and those of open modals. */
export type LayOut = (views: PlainView[], screen: PhoneScreen) => PlacedView[];

/** Places native views as React Native does on phones, with the same engine. */
export async function createLayout(): Promise<LayOut> {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  config.setUseWebDefaults(false);
  config.setErrata(yoga.ERRATA_ALL);
  config.setPointScaleFactor(3);
  return (views, screen) => new Layout(yoga, config, screen).placeWindows(views);
}

interface Built {
  node: Node;
  read(): PlacedView;
}

class Layout {
  private readonly windows: PlainView[] = [];

  constructor(
    private readonly yoga: Yoga,
    private readonly config: Config,
    private readonly screen: PhoneScreen,
  ) {}

  placeWindows(views: PlainView[]): PlacedView[] {
    this.windows.push({ type: 'window', style: {}, props: {}, children: views });
    const placed: PlacedView[] = [];
    // Building one window finds the modals within it, which follow.
    for (const window of this.windows) placed.push(this.placeWindow(window));
    return placed;
  }

  private placeWindow(window: PlainView): PlacedView {
    const { width, height, insets } = this.screen;
    const top = this.isPageSheet(window) ? insets.top + 10 : 0;
    const { node, read } = this.build(window);
    node.setWidth(width);
    node.setHeight(height - top);
    node.calculateLayout(width, height - top, this.yoga.DIRECTION_LTR);
    const placed = { ...read(), top };
    node.freeRecursive();
    return placed;
  }

  /** An iPhone shows such a modal as a card, a little lower than the window. */
  private isPageSheet({ type, props }: PlainView): boolean {
    return type === 'Modal' && this.screen.os === 'ios' && /Sheet$/.test(props.presentationStyle);
  }

  private build(view: PlainView, parent?: PlainView): Built {
    const node = this.yoga.Node.create(this.config);
    const style = nativeStyle(view, parent, this.screen);
    applyStyle(node, style, this.yoga);

    const pieces = view.type === 'Text' ? piecesOf(view, this.screen.fontScale) : undefined;
    if (pieces) node.setMeasureFunc(this.measureText(view, style, pieces));
    else if (view.type === 'TextInput') node.setMeasureFunc(this.measureField(view, style));
    const children = pieces || isDrawing(view) ? [] : this.buildChildren(view, node);
    return { node, read: () => this.read(node, view, style, children, pieces) };
  }

  private buildChildren(view: PlainView, node: Node): Built[] {
    const isModal = ({ type }: PlainView) => type === 'Modal';
    this.windows.push(...viewsIn(view).filter(isModal));
    const within = viewsIn(view).filter((child) => !isModal(child));
    return within.map((child, index) => {
      const built = this.build(child, view);
      node.insertChild(built.node, index);
      return built;
    });
  }

  private measureText(view: PlainView, style: PlainStyle, pieces: Piece[]): MeasureFunction {
    const { MEASURE_MODE_UNDEFINED, MEASURE_MODE_EXACTLY } = this.yoga;
    return (room, mode) => {
      const lines = linesIn(view, pieces, mode === MEASURE_MODE_UNDEFINED ? Number.POSITIVE_INFINITY : room);
      const shown = lines.slice(0, view.props.numberOfLines || undefined);
      const width = Math.max(...shown.map((line, index) => lineWidth(line, index === shown.length - 1)));
      const height = shown.reduce((sum, line) => sum + heightOf(line, style), 0);
      const wholePixels = Math.ceil(width * 3) / 3;
      return { width: mode === MEASURE_MODE_EXACTLY ? room : Math.min(wholePixels, room || width), height };
    };
  }

  private measureField({ props }: PlainView, style: PlainStyle): MeasureFunction {
    const text = scaled(style, props, this.screen.fontScale);
    const height = text.lineHeight ?? sizeOf(text) * 1.364;
    return (room, mode) => ({ width: mode === this.yoga.MEASURE_MODE_UNDEFINED ? 100 : room, height });
  }

  private read(node: Node, view: PlainView, style: PlainStyle, children: Built[], pieces?: Piece[]): PlacedView {
    const { EDGE_LEFT, EDGE_TOP, EDGE_RIGHT } = this.yoga;
    const { left, top, width, height } = node.getComputedLayout();
    const [paddingLeft, paddingTop, paddingRight] = [EDGE_LEFT, EDGE_TOP, EDGE_RIGHT].map(
      (edge) => node.getComputedPadding(edge) + node.getComputedBorder(edge),
    ) as [number, number, number];
    const lines = pieces && linesIn(view, pieces, width - paddingLeft - paddingRight);
    return {
      ...{ view, style, left, top, width, height, lines },
      shownLines: Math.min(lines?.length ?? 0, view.props.numberOfLines || Number.POSITIVE_INFINITY),
      border: { left: node.getComputedBorder(EDGE_LEFT), top: node.getComputedBorder(EDGE_TOP) },
      padding: { left: paddingLeft, top: paddingTop, right: paddingRight },
      children: children.map((child) => child.read()),
    };
  }
}
