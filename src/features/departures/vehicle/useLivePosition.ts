import { focusManager, keepPreviousData, useQuery } from '@tanstack/react-query';
import { DateTime } from 'luxon';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Coordinate } from '@/app/travel-information/location';
import { getVehiclePosition } from '@/app/travel-information/travelInformation';
import type { GetVehiclePositionRequest, VehiclePosition } from '@/app/travel-information/trip';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { advance, type LiveState, type Prediction, readPositions } from './liveState';
import { convertRouteToSegments, findRoutePart } from './routeSegments';
import { UpdateTimer } from './UpdateTimer';

const stepMillis = 50;

/** Follows a vehicle along its route, twenty steps a second. Only the marker itself should use it. */
export function useLivePosition(
  request: GetVehiclePositionRequest,
  route: Coordinate[],
  initialPosition?: Coordinate,
): LiveState {
  const prediction = usePrediction(request, route, initialPosition);
  const [state, setState] = useState<LiveState>({ position: initialPosition, isLive: false });

  useEffect(() => {
    const timer = setInterval(() => {
      const now = DateTime.now().toMillis();
      setState((former) => advance(former, prediction.current, now));
    }, stepMillis);
    return () => clearInterval(timer);
  }, [prediction]);

  return state;
}

/** Asks where the vehicle will be, and again each time that it should have got there. */
function usePrediction(request: GetVehiclePositionRequest, route: Coordinate[], initialPosition?: Coordinate) {
  const { data: answer, refetch } = useVehiclePositionQuery(request);
  const segments = convertRouteToSegments(route);
  const [timer] = useState(() => new UpdateTimer(() => focusManager.isFocused() && refetch()));
  const [start] = useState(
    () => initialPosition && { coordinate: initialPosition, timestamp: DateTime.now().toMillis() },
  );
  /** Stands in where an answer doesn't say where the vehicle was. */
  const predictedBefore = useRef(start);
  const prediction = useRef<Prediction>(undefined);

  const accept = useEffectEvent((position: VehiclePosition) => {
    const { last: reported, future } = readPositions(position);
    const last = reported ?? predictedBefore.current;
    if (future) predictedBefore.current = future;
    prediction.current = undefined;
    if (!last || !future) return;
    prediction.current = { last, future, routePart: findRoutePart(segments, last.coordinate, future.coordinate) };
    timer.schedule(future.timestamp - DateTime.now().toMillis());
  });

  useEffect(() => {
    timer.schedule();
    return () => timer.cancel();
  }, [timer]);

  useEffect(() => {
    if (answer) accept(answer);
  }, [answer]);

  return prediction;
}

function useVehiclePositionQuery(request: GetVehiclePositionRequest) {
  return useQuery({
    queryKey: ['getVehiclePosition', request],
    queryFn: () => getVehiclePosition(request),
    enabled: useIsScreenInFront(),
    placeholderData: keepPreviousData,
    staleTime: 0,
    gcTime: 0,
    // The timer tries again soon enough.
    retry: false,
    refetchInterval: false,
  });
}
