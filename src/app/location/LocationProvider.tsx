import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { useService } from '@/app/registry/useService';
import { defaultLocation, type GeoLocation } from './geoLocation';
import { LocationService } from './LocationService';

interface LocationContextValue {
  geoLocation: GeoLocation;
  startWatching(): void;
  requestPermission(force?: boolean): Promise<void>;
}

export const LocationContext = createContext<LocationContextValue | undefined>(undefined);

export function LocationProvider({ children }: PropsWithChildren) {
  const service = useService(LocationService);
  const [geoLocation, setGeoLocation] = useState<GeoLocation>(defaultLocation);
  useEffect(() => service.addLocationListener(setGeoLocation), [service]);

  const value = {
    geoLocation,
    startWatching: () => service.startWatching(),
    requestPermission: (force?: boolean) => service.requestPermission(force),
  };
  return <LocationContext value={value}>{children}</LocationContext>;
}

export function useLocation(): LocationContextValue {
  const value = useContext(LocationContext);
  if (!value) throw new Error('location can only be used inside a LocationProvider');
  return value;
}
