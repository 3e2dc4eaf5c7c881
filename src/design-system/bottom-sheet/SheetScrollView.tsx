import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';

/** Scrolls what a sheet holds once the sheet is as high as it gets; until then the same movement raises the sheet. */
export function SheetScrollView({ children }: PropsWithChildren) {
  return <BottomSheetScrollView>{children}</BottomSheetScrollView>;
}
