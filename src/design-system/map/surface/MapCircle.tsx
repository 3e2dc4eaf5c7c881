import type { ReactElement } from 'react';
import { Circle } from 'react-native-maps';
import type { Coordinate } from '@/app/travel-information/location';

interface MapCircleProps {
  center: Coordinate;
  /** Metres. */
  radius: number;
  strokeColor?: string;
  fillColor?: string;
}

export function MapCircle(props: MapCircleProps): ReactElement | null {
  return <Circle {...props} />;
}
