import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { useLocation } from '@/app/location/LocationProvider';
import { hasLocationPermission } from '@/app/location/locationPermission';
import { toTravelOptions } from '@/app/settings/travelOptions';
import { useAppSelector } from '@/app/store/useAppSelector';
import { useDeepCompareEffect } from '@/design-system/hooks/useDeepCompareEffect';
import { useEffectOnViewActive } from '@/design-system/hooks/useEffectOnViewActive';
import { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import { isMaasTransportType } from '../transport/transportTypes';
import { JourneyDateTime } from './JourneyDateTime';
import type { JourneyOptions, TimeOptions } from './JourneyOptions';
import { PlannerContext, type PlannerContextValue, type SelectedJourney } from './PlannerContext';

export function PlannerProvider({ children }: PropsWithChildren) {
  const storedOptions = toTravelOptions(useAppSelector((state) => state.settings));
  const [locationFrom, setFrom] = useState<PlanJourneyLocation>();
  const [locationTo, setLocationTo] = useState<PlanJourneyLocation>();
  const [journeyOptions, setJourneyOptions] = useState<JourneyOptions>(storedOptions);
  const [timeOptions, setTimeOptions] = useState<TimeOptions>({
    dateTime: JourneyDateTime.Now,
    direction: 'Departure',
  });
  const [selectedJourney, setSelectedJourney] = useState<SelectedJourney>();

  useDeepCompareEffect(() => setJourneyOptions(storedOptions), [storedOptions]);
  useCurrentPositionAsFirstOrigin(locationFrom, setFrom);

  function setLocationFrom(location?: PlanJourneyLocation) {
    // A shared vehicle was chosen near the old origin.
    setJourneyOptions((options) =>
      isMaasTransportType(options.firstMile)
        ? { ...options, firstMile: storedOptions.firstMile, firstMileMaasLocationId: undefined }
        : options,
    );
    setFrom(location);
  }

  useEffectOnViewActive(async () => {
    if (!locationFrom?.isCurrentLocation && !locationTo?.isCurrentLocation) return;
    if (await hasLocationPermission()) return;
    if (locationFrom?.isCurrentLocation) setLocationFrom(undefined);
    if (locationTo?.isCurrentLocation) setLocationTo(undefined);
  }, [locationFrom, locationTo]);

  const planner: PlannerContextValue = {
    locationFrom,
    locationTo,
    locationVia: journeyOptions.via,
    timeOptions,
    setLocationFrom,
    setLocationTo,
    setLocationVia: (via) => setJourneyOptions((options) => ({ ...options, via })),
    setTimeOptions,
    setTime: (dateTime) => setTimeOptions((options) => ({ ...options, dateTime })),
    isValidJourney: Boolean(locationFrom && locationTo),
    journeyOptions,
    setJourneyOptions,
    swapToAndFrom() {
      setLocationFrom(locationTo);
      setLocationTo(locationFrom);
    },
    selectedJourney,
    setSelectedJourney,
    fixTime: () => setTimeOptions((options) => ({ ...options, dateTime: options.dateTime.fix() })),
  };
  return <PlannerContext value={planner}>{children}</PlannerContext>;
}

/** Only the first position counts: a traveller who clears the origin later wants it empty. */
function useCurrentPositionAsFirstOrigin(
  origin: PlanJourneyLocation | undefined,
  setOrigin: (location: PlanJourneyLocation) => void,
): void {
  const hasSeenPosition = useRef(false);
  const { status } = useLocation().geoLocation;
  useEffect(() => {
    if (hasSeenPosition.current || status !== 'acquired') return;
    hasSeenPosition.current = true;
    if (!origin) setOrigin(PlanJourneyLocation.CurrentLocation);
  }, [status, origin, setOrigin]);
}
