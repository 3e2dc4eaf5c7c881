import { Map } from '@/design-system/map/Map';

export function FollowSample() {
  return <Map showWalkingCircles />;
}
