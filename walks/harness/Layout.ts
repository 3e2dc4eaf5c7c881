import { act, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import type { NativeView } from './nativeViews';
import { phoneScreen } from './phoneScreen';
import type { LayOut, PlacedView } from './pictures/layOut';
import type { Box } from './pictures/PlainView';
import { plainViews, type SourcedView } from './plainViews';

declare const surroundings: { layOut: LayOut };

const nowhere: Box = { left: 0, top: 0, width: 0, height: 0 };

/** Lays the app out as a phone does, and tells its views where they lie. */
export class Layout {
  private readonly told = new WeakMap<NativeView, { place?: string; length?: string }>();
  private hasNews = false;
  /** Where the components lie in the window, for as long as React draws nothing new. */
  private boxes?: Map<unknown, Box>;

  constructor() {
    const boxOf = (component: unknown) => this.boxOf(component);
    Object.assign(View.prototype, {
      getBoundingClientRect() {
        const { left, top, width, height } = boxOf(this);
        return { x: left, y: top, left, top, width, height };
      },
      measureInWindow(tell: (...box: number[]) => void) {
        const { left, top, width, height } = boxOf(this);
        tell(left, top, width, height);
      },
      measure(tell: (...box: number[]) => void) {
        const { left, top, width, height } = boxOf(this);
        tell(0, 0, width, height, left, top);
      },
    });
  }

  /** The app's window and those of open modals, with each view in its place. */
  windows(): PlacedView[] {
    return surroundings.layOut(plainViews(), phoneScreen());
  }

  /** Tells each view its place and each list its length, as far as they are new; answers whether any was. */
  announce(): boolean {
    this.hasNews = false;
    act(() => {
      for (const window of this.windows()) this.announceWithin(window);
    });
    return this.hasNews;
  }

  private announceWithin({ view, left, top, width, height, children }: PlacedView): void {
    const { source } = view as SourcedView;
    const { onLayout, onContentSizeChange } = view.props;
    const layout = { x: left, y: top, width, height };
    if (onLayout) this.tellNews(source, 'place', layout, () => onLayout({ nativeEvent: { layout }, persist() {} }));

    const content = children.at(-1);
    if (onContentSizeChange && content) {
      const size = [content.width, content.height];
      this.tellNews(source, 'length', size, () => onContentSizeChange(...size));
    }
    for (const child of children) this.announceWithin(child);
  }

  private tellNews(view: NativeView, kind: 'place' | 'length', news: object, tell: () => void): void {
    const told = this.told.get(view);
    const text = JSON.stringify(news);
    if (told?.[kind] === text) return;
    this.told.set(view, { ...told, [kind]: text });
    this.hasNews = true;
    tell();
  }

  /** What asks while React draws already sees the new views. */
  private boxOf(component: unknown): Box {
    if (!this.boxes) {
      this.boxes = this.readBoxes();
      queueMicrotask(() => {
        this.boxes = undefined;
      });
    }
    return this.boxes.get(component) ?? nowhere;
  }

  private readBoxes(): Map<unknown, Box> {
    const boxes = new Map<unknown, Box>();
    if (!isDrawn()) return boxes;
    const read = ({ view, left, top, width, height, children }: PlacedView, outer: Box) => {
      const box = { left: outer.left + left, top: outer.top + top, width, height };
      const component = (view as SourcedView).source?.parent?.instance;
      if (component) boxes.set(component, box);
      for (const child of children) read(child, box);
    };
    for (const window of this.windows()) read(window, nowhere);
    return boxes;
  }
}

/** The very first views are measured before the test can see them. */
function isDrawn(): boolean {
  try {
    return Boolean(screen.UNSAFE_root);
  } catch {
    return false;
  }
}
