/*
 * Holds the state of one planning and hands it to the views below through PlannerContext. Places,
 * time and options live in one object, and its updates go through change, so that a new origin and
 * the options that depend on it land together. Stored settings seed the options and replace them
 * when their content changes. Two effects tend the current position: one offers it as the first
 * origin, the other removes it when permission is gone.
 */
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

interface Planning {
  locationFrom?: PlanJourneyLocation;
  locationTo?: PlanJourneyLocation;
  timeOptions: TimeOptions;
  journeyOptions: JourneyOptions;
}

export function PlannerProvider({ children }: PropsWithChildren) {
  const storedOptions = toTravelOptions(useAppSelector((state) => state.settings));
  const [planning, setPlanning] = useState<Planning>({
    timeOptions: { dateTime: JourneyDateTime.Now, direction: 'Departure' },
    journeyOptions: storedOptions,
  });
  const [selectedJourney, setSelectedJourney] = useState<SelectedJourney>();
  const { locationFrom, locationTo, journeyOptions } = planning;

  // Merges into the latest state, not that of this render, so two calls in one event, such as a
  // new origin followed by renewTime, both take effect.
  function change(how: (latest: Planning) => Partial<Planning>) {
    setPlanning((latest) => ({ ...latest, ...how(latest) }));
  }

  function renewTime() {
    // A moment frozen by fix() at 08:15 becomes now again; a chosen 20:00 lacks the mark and
    // stays.
    if (planning.timeOptions.dateTime.isOfOneSearch) setTime(JourneyDateTime.Now);
  }

  function setTime(dateTime: JourneyDateTime) {
    change(({ timeOptions }) => ({ timeOptions: { ...timeOptions, dateTime } }));
  }

  function setLocationFrom(location?: PlanJourneyLocation) {
    change(({ journeyOptions: options }) => ({
      locationFrom: location,
      journeyOptions: withoutPickup(options, storedOptions),
    }));
    renewTime();
  }

  function setLocationTo(location?: PlanJourneyLocation) {
    change(() => ({ locationTo: location }));
    renewTime();
  }

  // Replaces the options as a whole, so a caller who wants to keep the via must pass it along.
  const setJourneyOptions = (options: JourneyOptions) => change(() => ({ journeyOptions: options }));

  // Compares by content: a settings change that leaves the travel options equal must not wipe
  // choices made for this planning.
  useDeepCompareEffect(() => setJourneyOptions(storedOptions), [storedOptions]);
  // Goes past setLocationFrom on purpose: filling in the first origin leaves the first mile and
  // the moment as they are.
  useCurrentPositionAsFirstOrigin(locationFrom, (position) => change(() => ({ locationFrom: position })));

  // Checks again when either place changes. Each side is cleared on its own, so a chosen place on
  // the other side survives.
  useEffectOnViewActive(async () => {
    if (!locationFrom?.isCurrentLocation && !locationTo?.isCurrentLocation) return;
    if (await hasLocationPermission()) return;
    if (locationFrom?.isCurrentLocation) setLocationFrom(undefined);
    if (locationTo?.isCurrentLocation) setLocationTo(undefined);
  }, [locationFrom, locationTo]);

  const planner: PlannerContextValue = {
    ...planning,
    locationVia: journeyOptions.via,
    setLocationFrom,
    setLocationTo,
    setLocationVia: (via) => change((latest) => ({ journeyOptions: { ...latest.journeyOptions, via } })),
    setTimeOptions: (timeOptions) => change(() => ({ timeOptions })),
    setTime,
    isValidJourney: Boolean(locationFrom && locationTo),
    setJourneyOptions,
    // Both places are read from the same latest state, so neither overwrites the other. The via
    // and the moment stay.
    swapToAndFrom: () =>
      change((latest) => ({
        locationFrom: latest.locationTo,
        locationTo: latest.locationFrom,
        journeyOptions: withoutPickup(latest.journeyOptions, storedOptions),
      })),
    selectedJourney,
    setSelectedJourney,
    fixTime: () => setTime(planning.timeOptions.dateTime.fix()),
    renewTime,
  };
  return <PlannerContext value={planner}>{children}</PlannerContext>;
}

/** A shared vehicle was chosen near the old origin. */
function withoutPickup(options: JourneyOptions, { firstMile }: JourneyOptions): JourneyOptions {
  // With Walk stored, PublicBicycle at a rack becomes Walk without a pickup place. Other first
  // miles come back as the same object.
  return isMaasTransportType(options.firstMile)
    ? { ...options, firstMile, firstMileMaasLocationId: undefined }
    : options;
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
    // Marked before the origin is looked at, so a position that arrives beside a chosen origin is
    // used up too.
    hasSeenPosition.current = true;
    if (!origin) setOrigin(PlanJourneyLocation.CurrentLocation);
  }, [status, origin, setOrigin]);
}
