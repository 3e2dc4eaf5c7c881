import type { Box } from '@/platform/app-window/measureInWindow';

export interface PopupPlace {
  isUpward: boolean;
  top: number;
  left: number;
  width: number;
  /** Of the list beside its field; longer lists scroll. */
  listHeight: number;
}

/** The part of the window that the system leaves free. */
export interface FreeWindow {
  top: number;
  bottom: number;
}

/** Where the list of a select field opens: over the field and down from it, or up from it where that has more room. */
export function placePopup({ top, left, width, height }: Box, rowsHeight: number, free: FreeWindow): PopupPlace {
  const roomAbove = Math.max(0, top - free.top);
  const roomBelow = Math.max(0, free.bottom - (top + height));
  const isUpward = rowsHeight > roomBelow && roomAbove > roomBelow;
  const listHeight = Math.min(rowsHeight, isUpward ? roomAbove : roomBelow);
  return { isUpward, top: isUpward ? top - listHeight : top, left, width, listHeight };
}
