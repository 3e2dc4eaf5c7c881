/*
 * Shows either the list of pickup locations or the details of the selected one, with a button to
 * accept it. The parent owns the selection: a pressed row goes up through onSelect, comes back as
 * selected, and turns header, content and footer over together. Going back calls onDeselect, which
 * brings the list back. Accepting passes the id of the location to the navigator's pickup picker.
 */
import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { type BottomSheetHandle, SheetFrame } from '@/design-system/bottom-sheet/SheetFrame';
import { SheetScrollView } from '@/design-system/bottom-sheet/SheetScrollView';
import { NearbyLocation } from '@/design-system/map/nearby/NearbyLocation';
import { styleConsts } from '@/design-system/style/styleConsts';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { MaasDetailsContent } from '../public/details/MaasDetailsContent';
import { MaasDetailsFooter } from '../public/details/MaasDetailsFooter';
import { MaasHeader } from '../public/details/MaasHeader';
import type { MaasLocation } from '../public/facilities/MaasLocation';
import { getMaasModalityIcon } from '../public/icons/MaasIcons';
import { map_MaasTransport_to_MaasTransportType } from '../public/providers/modalities';
import { MaasListContent } from './MaasListContent';

interface Props {
  placeName: string;
  locationsQuery: UseQueryResult<MaasLocation[]>;
  /**
   * Undefined means that the list is shown.
   */
  selected?: MaasLocation;
  onSelect(maasLocation: MaasLocation): void;
  onDeselect(): void;
}

/** The second of the sheet's snap points. */
const middle = 1;

/** The list of what stands near, or the details of the one that is selected. */
export function PickupSheet({ placeName, locationsQuery, selected, onSelect, onDeselect }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  // The effect below watches the id and not the object, so a new object for the same location
  // doesn't pull the sheet back to the middle after the traveller has moved it.
  const selectedId = selected?.id;

  // A sheet that was pulled down to see the map would hide the button that takes the vehicle.
  useEffect(() => {
    // Deselecting leaves the sheet at the height where it stands.
    if (selectedId) sheet.current?.snapTo(middle);
  }, [selectedId]);

  // The footer exists only with a selection, as the list has nothing to accept. The scroll view is
  // keyed by the selected id, so it mounts anew at each change and details don't open at the
  // scroll position of the list.
  return (
    <SheetFrame
      ref={sheet}
      footerComponent={selected && ((footer) => <AcceptFooter {...footer} maasLocation={selected} />)}
      testID="maas-location-picker-bottom-sheet"
    >
      <View style={styles.header}>
        {selected ? (
          <MaasHeader maasLocation={selected} onBackPress={onDeselect} />
        ) : (
          <NearbyLocation displayName={placeName || undefined} />
        )}
      </View>
      <SheetScrollView key={selected?.id}>
        {selected ? (
          <MaasDetailsContent maasLocation={selected} />
        ) : (
          <MaasListContent locationsQuery={locationsQuery} onLocationSelect={onSelect} />
        )}
      </SheetScrollView>
    </SheetFrame>
  );
}

/**
 * Takes out its own prop and passes the rest on untouched, because the sheet library positions the
 * footer through them.
 */
function AcceptFooter({ maasLocation, ...footer }: BottomSheetFooterProps & { maasLocation: MaasLocation }) {
  const { maasPickupLocationPicker } = useAppNavigator();
  // Where several kinds are available the first one names the button and gives its icon.
  const modality = maasLocation.modalities?.[0];
  // A location without modalities, or a kind without a transport type, gets the generic word.
  // Lower case, since the word is filled into a longer button text.
  const vehicle =
    i18n.transportType[map_MaasTransport_to_MaasTransportType(modality) ?? 'genericVehicle'].toLowerCase();
  return (
    <MaasDetailsFooter
      {...footer}
      buttonText={formatString(i18n.planner.modals.maasPickupLocationPicker.accept, { vehicle })}
      buttonIconLeft={getMaasModalityIcon(modality)}
      onButtonPress={() => maasPickupLocationPicker.resolvePickMaaPickupLocation({ maasLocationId: maasLocation.id })}
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: styleConsts.spacing8, paddingHorizontal: styleConsts.spacing16 },
});
