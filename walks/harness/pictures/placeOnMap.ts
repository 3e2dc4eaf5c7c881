import type { PlacedView } from './layOut';

interface Coordinate {
  latitude: number;
  longitude: number;
}

/** Markers and lines lie where the map's region puts them, or else round their own middle. */
export function placeOnMap({ view, width, height, children }: PlacedView): PlacedView[] {
  const coordinates = children.map((child) => child.view.props.coordinate as Coordinate | undefined);
  const { latitude, longitude, latitudeDelta, longitudeDelta } =
    view.props.region ?? view.props.initialRegion ?? regionOf(coordinates.filter((one) => one !== undefined));
  return children.map((child, index) => {
    const coordinate = coordinates[index];
    if (!coordinate) return child;
    const x = width * (0.5 + (coordinate.longitude - longitude) / longitudeDelta);
    const y = height * (0.5 - (coordinate.latitude - latitude) / latitudeDelta);
    const { anchor } = child.view.props;
    return { ...child, left: x - child.width * (anchor?.x ?? 0.5), top: y - child.height * (anchor?.y ?? 1) };
  });
}

function regionOf(coordinates: Coordinate[]) {
  const span = (values: number[]) => {
    const [from, to] = [Math.min(...values), Math.max(...values)];
    return { middle: (from + to) / 2, delta: (to - from) * 1.5 || 0.01 };
  };
  const north = span(coordinates.map(({ latitude }) => latitude));
  const east = span(coordinates.map(({ longitude }) => longitude));
  return {
    latitude: north.middle,
    longitude: east.middle,
    latitudeDelta: north.delta,
    longitudeDelta: east.delta,
  };
}
