import { Map } from '@/design-system/map/Map';
import { Screen } from '@/design-system/screens/Screen';

export function MapScreen() {
  return (
    <Screen>
      <Map minZoomLevel={1} showWalkingCircles />
    </Screen>
  );
}
