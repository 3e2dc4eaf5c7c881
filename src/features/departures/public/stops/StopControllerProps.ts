/*
 * Narrows a fetched stop to the few fields that a card needs.
 */
import type { Coordinate } from '@/app/travel-information/location';
import type { Stop } from '@/app/travel-information/stop';

/** A stop as its card shows it. */
export interface StopControllerProps {
  stopCode: string;
  stopName: string;
  stopTown: string;
  stopCoordinate: Coordinate;
}

/**
 * Only `place` and `coordinate` change name; whatever else the stop holds is dropped here.
 */
export function mapToStopControllerProps({ stopCode, stopName, place, coordinate }: Stop): StopControllerProps {
  return { stopCode, stopName, stopTown: place, stopCoordinate: coordinate };
}
