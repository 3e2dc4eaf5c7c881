import type PlatformSheet from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';

/**
 * Knows where a sheet stands, and sees to it that the sheet does as it is asked, also at the moments at which the sheet
 * component drops a request. Places are indices of the snap points; -1 is closed.
 */
export class SheetMover {
  /** Where it lies, or lay before it began to move. */
  restsAt: number;
  /** Ahead of `restsAt` while the sheet is on its way: steps that come faster than it moves add up. */
  headsFor: number;
  /** What was asked for last, until the sheet has come to rest: the component may be heading elsewhere. */
  private wanted?: number;
  private wasToOpen = false;
  private hasMoved = false;
  private frame = 0;

  constructor(
    private readonly sheet: RefObject<PlatformSheet | null>,
    private readonly firstIndex: number,
  ) {
    this.restsAt = firstIndex;
    this.headsFor = firstIndex;
  }

  /** The component ignores this before its first layout, and only by moving does it tell that it has had one. */
  moveTo(index: number): void {
    this.cancel();
    this.headsFor = index;
    this.wanted = index;
    this.wasToOpen ||= index !== -1;
    if (index === -1) this.sheet.current?.close();
    else this.sheet.current?.snapToIndex(index);
    if (!this.hasMoved && index !== this.firstIndex) this.frame = requestAnimationFrame(() => this.moveTo(index));
  }

  /** The component ignores a closing while it is about to open but hasn't left yet. */
  onAnimate(toIndex: number): void {
    this.headsFor = toIndex;
    this.hasMoved = true;
    this.cancel();
    if (this.wanted === -1 && toIndex !== -1 && this.wasToOpen)
      this.frame = requestAnimationFrame(() => this.moveTo(-1));
  }

  onRest(index: number): void {
    this.restsAt = index;
    this.headsFor = index;
    this.wanted = undefined;
    this.wasToOpen = false;
  }

  cancel(): void {
    cancelAnimationFrame(this.frame);
  }
}
