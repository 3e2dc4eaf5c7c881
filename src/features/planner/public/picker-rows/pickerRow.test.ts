/*
 * Checks the description and icon that `mapToPickerLocation` gives to places. Each case holds the
 * fields to lay over a common base place, the expected description and the expected icon.
 */
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import { mapToPickerLocation } from './pickerRow';

// The first two cases tell one mode from several. "Busmuseum" contains "bus" but belongs to a
// `Poi`, so it must not get the bus icon. Plain objects inherit `constructor`, which must still
// count as an unknown kind, and an empty `placeName` must leave no separator.
test.each<[Partial<JourneyAdviceLocation>, string, unknown]>([
  [
    { type: 'Stop', transportLocationType: 'TramStop', typeDescription: 'Tramhalte', placeName: 'Zuid' },
    'Tram stop | Zuid',
    TransportTypeIcons.Tram,
  ],
  [
    { type: 'Stop', transportLocationType: 'MetroTramStop', typeDescription: 'Metro/tramhalte' },
    'Metro/tram stop',
    Icons.stop,
  ],
  [{ type: 'Station', placeName: 'Zuid' }, 'Station | Zuid', Icons.trainStation],
  [{ type: 'Poi', typeDescription: 'Busmuseum' }, 'Central point', Icons.marker],
  [{ type: 'constructor' as 'Poi', placeName: '' }, 'Location', Icons.marker],
])('%j shows as "%s"', (location, description, icon) => {
  const coordinate = { latitude: 52, longitude: 4 };
  const accessibility = { isVisuallyAccessible: 'Unknown', isPhysicalDisabledAccessible: 'Unknown' };
  const row = mapToPickerLocation({ displayName: 'Waterpoort', coordinate, ...accessibility, ...location });
  // None of the places has an id, so the display name takes its place.
  expect(row).toMatchObject({ id: 'Waterpoort', name: 'Waterpoort', description });
  expect(row.icon).toBe(icon);
});
