import type { Box } from '@/platform/app-window/measureInWindow';

export interface PopupPlace {
  isUpward: boolean;
  top: number;
  left: number;
  width: number;
}

/** Where the list of a select field opens: over the field and down from it, or up where the window ends too soon. */
export function placePopup(
  { top, left, width, height }: Box,
  maxItemsHeight: number,
  windowHeight: number,
): PopupPlace {
  const isUpward = top + height + maxItemsHeight > windowHeight;
  return { isUpward, top: isUpward ? top - maxItemsHeight : top, left, width };
}
