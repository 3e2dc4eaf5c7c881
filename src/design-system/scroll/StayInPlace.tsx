import { Component, type ReactNode, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { scrollBy } from '@/platform/scroll/scrollBy';

interface Props {
  scrollView: RefObject<ScrollView | null>;
  /** What the traveller may have under the finger. */
  anchor: RefObject<View | null>;
  children: ReactNode;
}

interface Place {
  view: View;
  top: number;
}

/** Scrolls along when something comes in above the anchor, so that it stays where it is on the screen. */
export class StayInPlace extends Component<Props> {
  override getSnapshotBeforeUpdate(): Place | null {
    const view = this.props.anchor.current;
    return view && { view, top: topOf(view) };
  }

  override componentDidUpdate(_: Props, __: unknown, before: Place | null): void {
    const scrollView = this.props.scrollView.current;
    if (!scrollView || !before || !(before.view as unknown as Element).isConnected) return;
    const shift = topOf(before.view) - before.top;
    if (shift !== 0) scrollBy(scrollView, shift);
  }

  override render(): ReactNode {
    return this.props.children;
  }
}

function topOf(view: View): number {
  return (view as unknown as Element).getBoundingClientRect().top;
}
