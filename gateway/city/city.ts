import { type CityGround, layGround } from './ground/layGround';
import { createLandTest } from './ground/waters';
import type { Conveyance } from './network/conveyance';
import type { FootPath } from './network/footPath';
import { layConveyances } from './network/layConveyances';
import { layFootPaths } from './network/layFootPaths';
import { layNetwork } from './network/layNetwork';
import type { Line } from './network/line';
import { parkSharedVehicles } from './network/parkSharedVehicles';
import { planLines } from './network/planLines';
import type { SharedVehicleLocation } from './network/sharedVehicles';
import type { Quay, Stop } from './network/stop';
import { listPlaces } from './places/listPlaces';
import { PlaceIndex } from './places/PlaceIndex';
import { Streets } from './places/Streets';
import { createRandom } from './random';
import { WalkingMap } from './walking/WalkingMap';

export interface City {
  ground: CityGround;
  walkingMap: WalkingMap;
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
  const ground = layGround(createRandom(`${seed}/ground`));
  const isDry = createLandTest(ground.waters);
  const { stops, lines } = layNetwork(planLines(ground, isDry), isDry, createRandom(`${seed}/network`));
  const streets = new Streets(ground.ways, isDry);
  const walkingMap = new WalkingMap(ground.ways);
  return {
    ground,
    walkingMap,
    stops,
    lines,
    footPaths: layFootPaths(stops, walkingMap),
    conveyances: layConveyances(stops, createRandom(`${seed}/conveyances`)),
    sharedVehicles: parkSharedVehicles(stops, streets, createRandom(`${seed}/vehicles`)),
    places: new PlaceIndex(listPlaces(ground, stops, streets), streets),
    stopByCode: new Map(stops.map((stop) => [stop.code, stop])),
    quayByCode: new Map(stops.flatMap((stop) => stop.quays).map((quay) => [quay.code, quay])),
  };
}
