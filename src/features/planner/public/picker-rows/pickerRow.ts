/*
 * Turns a place from the travel information into what a picker row shows. Description and icon are
 * worked out separately: the first from the place's declared types, the second also from the Dutch
 * words in its `typeDescription`. Unknown kinds end at a general text and a marker, not at an
 * error.
 */
import { capitalizeFirstLetter } from '@/app/formatting/texts';
import { hasField } from '@/app/lists/lists';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import { i18n } from '@/localisation/v2/i18n';
import type { FavoriteJourneyAdviceLocation } from '../locations/FavoriteLocation';
import { type LineTransportType, lineTransportTypes } from '../transport/transportTypes';

/** What a picker shows of a place. */
export interface PickerRow {
  /**
   * The place's own id or else its display name, so it need not be unique.
   */
  id: string;
  name: string;
  description?: string;
  icon: IconComponent;
}

/** The travel information describes the modes of a stop in Dutch words. */
const dutchWords: Record<LineTransportType, string> = {
  Bus: 'bus',
  Tram: 'tram',
  Metro: 'metro',
  Ferry: 'veer',
  Train: 'trein',
};

/**
 * Line modes and kinds of location share one map, since `mapToPickerLocation` looks up whichever
 * of the two it has chosen. Kinds that aren't listed, such as `Poi`, get the marker.
 */
const icons = new Map<string | undefined, IconComponent>([
  ...lineTransportTypes.map((type) => [type, TransportTypeIcons[type]] as const),
  ['Station', Icons.trainStation],
  ['Stop', Icons.stop],
  ['Address', Icons.landmark],
  ['LatLong', Icons.locationArrow],
]);

/**
 * A given `icon` wins over the one that follows from the place; `PickerLocationsList` uses this
 * for favourites.
 */
export function mapToPickerLocation(location: JourneyAdviceLocation, icon?: IconComponent): PickerRow {
  const transportTypes = getJourneyAdviceLocationTransportTypes(location);
  // Exactly one mode decides the icon; with none or several the type does. "Bushalte" gives `Bus`,
  // while "Bus/tramhalte" names two modes and so gives `Stop`.
  const kind = transportTypes.length === 1 ? transportTypes[0] : location.type;
  return {
    id: location.id ?? location.displayName,
    name: location.displayName,
    description: getPickerLocationDescription(location),
    icon: icon ?? getPickerLocationIcon(kind),
  };
}

/** "Tram stop | Zuid" */
export function getPickerLocationDescription(location: JourneyAdviceLocation): string {
  const place = location.placeName ? ` | ${location.placeName}` : '';
  return capitalizeFirstLetter(kindOf(location)) + place;
}

/**
 * Stops and stations are named by their `transportLocationType` where they have one, other places
 * by their type. The text of `LatLong` doubles as the general one.
 */
function kindOf({ type, transportLocationType }: JourneyAdviceLocation): string {
  const { journeyAdviceLocationType: kinds, transportLocationType: stops } = i18n.planner;
  if ((type === 'Stop' || type === 'Station') && transportLocationType) {
    // An unknown stop type goes straight to the general text, not back to the name of the stop or
    // station.
    return hasField(transportLocationType, stops) ? stops[transportLocationType] : kinds.LatLong;
  }
  return type && hasField(type, kinds) ? kinds[type] : kinds.LatLong;
}

export function getPickerLocationIcon(kind?: string): IconComponent {
  return icons.get(kind) ?? Icons.marker;
}

/** Which lines serve a stop or station. */
function getJourneyAdviceLocationTransportTypes(location: JourneyAdviceLocation): LineTransportType[] {
  // Other kinds stop here, or a mode's word that happens to be in their description would count.
  if (location.type !== 'Stop' && location.type !== 'Station') return [];
  const description = location.typeDescription?.toLowerCase() ?? '';
  // Looks for parts of words, because Dutch joins the mode to what follows, as in "tramhalte". The
  // result has the order of `lineTransportTypes`, not that of the description.
  return lineTransportTypes.filter((type) => description.includes(dutchWords[type]));
}

export function isFavoritePickerLocation(location: JourneyAdviceLocation): location is FavoriteJourneyAdviceLocation {
  // Tests whether the field is there, not its value: a place with `favoriteType` set to undefined
  // still counts as a favourite.
  return 'favoriteType' in location;
}
