import { useRef } from 'react';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import type { BottomSheetHandle } from '@/design-system/bottom-sheet/SheetFrame';
import { mapBottomSheetSnapPoints, mapBottomSheetZIndex, mapSheetStyles } from '../../mapSheets';
import { useMapContext } from '../state/MapContext';
import { useListener } from '../state/useListeners';
import { MaasTab } from './MaasTab';
import { MapTabSelector } from './MapTabSelector';
import { PublicTransportTab } from './PublicTransportTab';
import { ServicePointsTab } from './ServicePointsTab';

const snapPoints = [40, ...mapBottomSheetSnapPoints];

/** The list of what is near. It makes way for the sheet of a selected item, and comes back at that sheet's height. */
export function MapBottomSheet() {
  const { activeTab, addItemSelectedListener } = useMapContext();
  const sheet = useRef<BottomSheetHandle>(null);
  useListener(addItemSelectedListener, (item) => (item ? sheet.current?.close() : sheet.current?.snapTo(2)));

  return (
    <BottomSheet
      ref={sheet}
      snapPoints={snapPoints}
      zIndex={mapBottomSheetZIndex}
      renderHeader={() => <MapTabSelector />}
      style={mapSheetStyles.sheet}
      testID="map-bottom-sheet"
    >
      {activeTab === 'publicTransport' && <PublicTransportTab />}
      {activeTab === 'maas' && <MaasTab />}
      {activeTab === 'servicePoints' && <ServicePointsTab />}
    </BottomSheet>
  );
}
