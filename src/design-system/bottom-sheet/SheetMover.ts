import type PlatformSheet from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';

/** Sees to it that a sheet does as it is asked, also at the moments at which the sheet component drops a request. */
export class SheetMover {
  /** The snap point that was asked for last, until the sheet has come to rest. */
  private wanted?: number;
  private wasToOpen = false;
  private hasMoved = false;
  private frame = 0;

  constructor(
    private readonly sheet: RefObject<PlatformSheet | null>,
    private readonly firstIndex: number,
  ) {}

  /** -1 closes. The component ignores this before its first layout, and only by moving does it tell that it has had one. */
  moveTo(index: number): void {
    this.cancel();
    this.wanted = index;
    this.wasToOpen ||= index !== -1;
    if (index === -1) this.sheet.current?.close();
    else this.sheet.current?.snapToIndex(index);
    if (!this.hasMoved && index !== this.firstIndex) this.frame = requestAnimationFrame(() => this.moveTo(index));
  }

  /** The component ignores a closing while it is about to open but hasn't left yet. */
  onAnimate(toIndex: number): void {
    this.hasMoved = true;
    this.cancel();
    if (this.wanted === -1 && toIndex !== -1 && this.wasToOpen)
      this.frame = requestAnimationFrame(() => this.moveTo(-1));
  }

  onRest(): void {
    this.wanted = undefined;
    this.wasToOpen = false;
  }

  cancel(): void {
    cancelAnimationFrame(this.frame);
  }
}
