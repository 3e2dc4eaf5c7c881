import type { AcquiredGeoLocation } from '@/app/location/geoLocation';
import { Colors } from '@/design-system/colors/Colors';
import { MapCircle } from './MapCircle.web';
import { SurfaceMarker } from './SurfaceMarker.web';
import { useGlide } from './useGlide.web';

/** The traveller on the map, in a disc as wide as the position is uncertain. */
export function UserPosition({ location }: { location: AcquiredGeoLocation }) {
  const coordinate = useGlide(location);
  return (
    <>
      <MapCircle
        center={coordinate}
        radius={location.accuracy}
        fillColor={`${Colors.royalBlue}1f`}
        strokeColor={`${Colors.royalBlue}40`}
      />
      <SurfaceMarker
        coordinate={coordinate}
        anchor={{ x: 0.5, y: 0.5 }}
        cluster={false}
        zIndex={-1}
        testID="user-position"
      >
        <div style={dotStyle} />
      </SurfaceMarker>
    </>
  );
}

const dotStyle = {
  width: 16,
  height: 16,
  borderRadius: 11,
  border: `3px solid ${Colors.white}`,
  background: Colors.royalBlue,
  boxShadow: '0 1px 4px #172b4d80',
};
