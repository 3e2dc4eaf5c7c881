import type { ReactElement } from 'react';
import { Polyline } from 'react-native-maps';
import type { Coordinate } from '@/app/travel-information/location';

interface MapPolylineProps {
  coordinates: Coordinate[];
  strokeColor: string;
  strokeWidth: number;
  zIndex?: number;
  testID?: string;
}

export function MapPolyline(props: MapPolylineProps): ReactElement | null {
  return <Polyline lineCap="round" lineJoin="round" {...props} />;
}
