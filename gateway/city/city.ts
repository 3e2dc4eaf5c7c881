import type { Conveyance } from './network/conveyance';
import { firstLines } from './network/firstLines';
import type { FootPath } from './network/footPath';
import { layFootPaths } from './network/layFootPaths';
import { layNetwork } from './network/layNetwork';
import type { Line } from './network/line';
import type { SharedVehicleLocation } from './network/sharedVehicles';
import type { Quay, Stop } from './network/stop';
import { PlaceIndex } from './places/PlaceIndex';
import { placeOfStop } from './places/stopPlace';
import { createRandom } from './random';

export interface City {
  name: string;
  stops: Stop[];
  lines: Line[];
  footPaths: FootPath[];
  conveyances: Conveyance[];
  sharedVehicles: SharedVehicleLocation[];
  places: PlaceIndex;
  stopByCode: ReadonlyMap<string, Stop>;
  quayByCode: ReadonlyMap<string, Quay>;
}

/** The invented city: the same for the same seed, with nothing stored. */
export function createCity(seed = 'lindervoort'): City {
  const { stops, lines } = layNetwork(firstLines(), createRandom(`${seed}/network`));
  return {
    name: 'Lindervoort',
    stops,
    lines,
    footPaths: layFootPaths(stops),
    conveyances: [],
    sharedVehicles: [],
    places: new PlaceIndex(stops.map(placeOfStop)),
    stopByCode: new Map(stops.map((stop) => [stop.code, stop])),
    quayByCode: new Map(stops.flatMap((stop) => stop.quays).map((quay) => [quay.code, quay])),
  };
}
