import { theCity } from '../../gateway/city/theCity';
import type { StoredRecords } from './storeBeforehand';

function place(name: string) {
  const { id, coordinate } = theCity().places.search(name)[0]!;
  return {
    id,
    coordinate,
    displayName: name,
    isVisuallyAccessible: 'Unknown',
    isPhysicalDisabledAccessible: 'Unknown',
  };
}

function stop(name: string) {
  return { stopCode: theCity().stops.find((each) => each.name === name)!.code, stopName: name };
}

/** What someone who travels every day has stored: a route, a stop, a card and a ferry, and these widgets for them. */
export function dailyTraveller(widgets: readonly string[]): StoredRecords {
  const favorite = { ...place('Lindenpark'), stopCode: stop('Lindenpark').stopCode };
  return {
    widgets: { widgets, _persist: { version: 1 } },
    routes: { routes: [{ from: place('Lindenpark'), to: place('Stadion Zuiderkruis') }], _persist: { version: 2 } },
    locations: { favorites: [favorite], recent: [], _persist: { version: 2 } },
    settings: { OVChipcardNumber: '3528041277903165', _persist: { version: 4 } },
    ferry: { departureStop: stop('Waterpoort'), line: null, _persist: { version: 2 } },
  };
}
