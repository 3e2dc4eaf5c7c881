import { SurfaceMarker, type SurfaceMarkerProps } from '../surface/SurfaceMarker';

export interface MapMarkerProps extends Omit<SurfaceMarkerProps, 'anchor' | 'title'> {
  label?: string;
  /** The point of the picture that stands on the coordinate, from 0 to 1 from its top left; its middle when absent. */
  anchor?: SurfaceMarkerProps['anchor'];
}

const middle = { x: 0.5, y: 0.5 };

/** What every marker of the app is made of. */
export function MapMarker({ testID, label, anchor = middle, tracksViewChanges = false, ...rest }: MapMarkerProps) {
  return (
    <SurfaceMarker
      testID={testID ?? `map-marker-${label}`}
      title={label}
      anchor={anchor}
      tracksViewChanges={tracksViewChanges}
      {...rest}
    />
  );
}
