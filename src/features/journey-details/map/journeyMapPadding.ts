import { DefaultBottomSheetHeight } from '@/design-system/bottom-sheet/DefaultBottomSheetHeight';

/** Leaves the sheet free at its middle height. */
export const journeyMapPadding = { top: 50, right: 40, bottom: 40 + DefaultBottomSheetHeight, left: 40 };
