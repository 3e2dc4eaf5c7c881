import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';

type ScrollViewProps = ComponentProps<typeof BottomSheetScrollView>;
type Props = Pick<
  ScrollViewProps,
  'children' | 'contentContainerStyle' | 'keyboardShouldPersistTaps' | 'stickyHeaderIndices'
>;

/** Scrolls what a sheet holds once the sheet is as high as it gets; until then the same movement raises the sheet. */
export function SheetScrollView(props: Props) {
  return <BottomSheetScrollView {...props} />;
}
