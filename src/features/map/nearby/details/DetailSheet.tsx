import type { ReactNode } from 'react';
import { useRef } from 'react';
import { View } from 'react-native';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import type { BottomSheetHandle, BottomSheetProps } from '@/design-system/bottom-sheet/SheetFrame';
import { flexStyles } from '@/design-system/style/flexStyles';
import { mapBottomSheetSnapPoints, mapBottomSheetZIndex, mapSheetStyles } from '../../mapSheets';
import { useMapContext } from '../state/MapContext';
import type { MapItem } from '../state/MapItem';
import { useListener } from '../state/useListeners';
import { GoBackLink } from './GoBackLink';

interface Props extends Pick<BottomSheetProps, 'footerComponent' | 'testID' | 'children'> {
  isOfKind(item: MapItem): boolean;
  /** Absent while no item of this kind is selected. */
  header?: ReactNode;
}

/** The sheet of one kind of item: open for as long as such an item is selected. */
export function DetailSheet({ isOfKind, header, ...rest }: Props) {
  const { addItemSelectedListener, clearSelectedItem } = useMapContext();
  const sheet = useRef<BottomSheetHandle>(null);
  useListener(addItemSelectedListener, (item) =>
    item && isOfKind(item) ? sheet.current?.snapTo(1) : sheet.current?.close(),
  );

  // A sheet that closes for an item of another kind leaves that item selected.
  const endSelection = () => header && clearSelectedItem();

  return (
    <BottomSheet
      {...rest}
      ref={sheet}
      index={-1}
      snapPoints={mapBottomSheetSnapPoints}
      zIndex={mapBottomSheetZIndex}
      enablePanDownToClose
      onClose={endSelection}
      renderHeader={() => (
        <View style={[mapSheetStyles.header, flexStyles.gap8]}>
          <GoBackLink onPress={endSelection} />
          {header}
        </View>
      )}
      style={mapSheetStyles.sheet}
    />
  );
}
