/*
 * Draws a location on the map as a bubble in the brand's colour with the icon of its modality. The
 * ordinary and the selected marker share their looks through bubbleOf and differ in what they add
 * to it.
 */
import { BubbleMarker } from '@/design-system/map/markers/BubbleMarker';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import type { MaasLocation } from '../facilities/MaasLocation';
import { getMaasModalityIcon } from '../icons/MaasIcons';
import { maasBrandPrimaryColor } from '../providers/brands';

export function MaasMarker({ maasLocation, onPress }: { maasLocation: MaasLocation; onPress: () => void }) {
  return <BubbleMarker {...bubbleOf(maasLocation)} onPress={onPress} testID={`maas-marker-${maasLocation.id}`} />;
}

/** The selected one: with its name, above all others. */
export function CurrentMaasMarker({ maasLocation }: { maasLocation: MaasLocation }) {
  // With the id as key, React mounts a new marker when the selection moves, so the old picture
  // can't linger.
  return (
    <BubbleMarker
      // A phone's map draws a marker's picture once.
      key={maasLocation.id}
      {...bubbleOf(maasLocation)}
      text={maasLocation.displayName}
      zIndex={9999}
      cluster={false}
      testID="current-maas-marker"
    />
  );
}

/**
 * One icon has to do for a mixed station, so the first modality decides; without any it is the
 * bicycle.
 */
function bubbleOf(maasLocation: MaasLocation) {
  return {
    coordinate: maasLocation.markerCoordinates,
    icon: getMaasModalityIcon(maasLocation.modalities?.[0]),
    iconStyle: iconSizeStyles.extraLarge,
    bubbleColor: maasBrandPrimaryColor(maasLocation),
    accessibilityLabel: maasLocation.displayName,
  };
}
