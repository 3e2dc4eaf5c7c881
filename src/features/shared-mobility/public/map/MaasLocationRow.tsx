/*
 * Shows one location as a row in the list of nearby places, with the brand's coloured logo, the
 * name and a line of details.
 */
import { NearbyMapsLocation } from '@/design-system/map/nearby/NearbyMapsLocation';
import type { MaasLocation } from '../facilities/MaasLocation';
import { getMaasLogoColorIcon } from '../icons/MaasIcons';
import { getMaasDetailsString } from './getMaasDetailsString';

/**
 * `Icon` is undefined for a brand without a logo of its own.
 */
export function MaasLocationRow({ maasLocation, onPress }: { maasLocation: MaasLocation; onPress: () => void }) {
  return (
    <NearbyMapsLocation
      Icon={getMaasLogoColorIcon(maasLocation.facility.brand)}
      title={maasLocation.displayName}
      subTitle={getMaasDetailsString(maasLocation)}
      coordinate={maasLocation.markerCoordinates}
      onPress={onPress}
      testID="maas-location-row"
    />
  );
}
