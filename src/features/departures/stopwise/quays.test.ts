/*
 * Checks how a quay's raw data is read into the domain, and how a group of quays is sorted and
 * described.
 */
import { selectLanguage } from '@/localisation/selectLanguage';
import { initialAccessibilityProfile } from '../public/stopwise/profile/AccessibilityProfile';
import { mapToQuayDomain } from '../public/stopwise/quays/mapToQuayDomain';
import type { QuayDto } from '../public/stopwise/quays/QuayDto';
import { getQuayIdentifyingDescriptionFromGroup } from '../public/stopwise/quays/quayDescriptions';
import { sortQuays } from './sortQuays';

/**
 * Each row gives just the properties it is about; the rest comes from these defaults.
 */
function quay(more: Partial<QuayDto>) {
  const dto = { id: '1', name: 'Vest', stopPlaceId: 'LV1', transportMode: 'bus', latitude: 52, longitude: 4, ...more };
  return mapToQuayDomain(dto, initialAccessibilityProfile);
}

// Modes and types are recognised in capitals, too, and a type such as 'closed' becomes 'unknown'.
// A bearing of 0 counts as no direction, though 359 is north; 22.5, halfway between north and
// north-east, goes to north-east. A passage of 0.01 is passed over, which leaves 1.2 as the
// narrowest width.
test.each<[Partial<QuayDto>, object]>([
  [
    { transportMode: 'SUBWAY', type: 'Season' },
    { transportType: 'Metro', type: 'season' },
  ],
  [
    { transportMode: 'trolleybus', type: 'closed' },
    { transportType: 'Bus', type: 'unknown' },
  ],
  [{ bearing: 0 }, { compassDirection: undefined }],
  [{ bearing: 22.5 }, { compassDirection: 'northEast' }],
  [{ bearing: -90 }, { compassDirection: 'west' }],
  [{ bearing: 359 }, { compassDirection: 'north' }],
  [
    { narrowestPassageWidth: 0.01, boardingPositionWidth: 1.4, alightingPositionWidth: 1.2 },
    { accessibility: { narrowestWidth: 1.2, narrowestBoardingAlightingWidth: 1.2 } },
  ],
  [
    { narrowestPassageWidth: 0.9, boardingPositionWidth: Number.NaN },
    { accessibility: { narrowestWidth: 0.9, narrowestBoardingAlightingWidth: undefined } },
  ],
  [{ hasLift: null, kerbHeight: null }, { accessibilityRating: { unknownRatingReason: 'noInformation' } }],
])('%j is read as %j', (dto, expected) => {
  expect(quay(dto)).toMatchObject(expected);
});

// The ferry comes before the trams although it is given last, and quays without a description
// close the list. 'Vest' and 'VEST' count as one street, so there the location has to tell the two
// apart.
test.each<[Partial<QuayDto>[], (string | undefined)[]]>([
  [
    [
      { transportMode: 'tram' },
      { transportMode: 'tram', stopSideCode: 'B' },
      { transportMode: 'ferry', stopSideCode: 'C' },
    ],
    ['Perron C', 'Tramperron B', undefined],
  ],
  [
    [{ street: 'Vest' }, {}, { street: 'Kade' }],
    ['Kade', 'Vest', undefined],
  ],
  [
    [
      { street: 'Vest', location: 'zuid' },
      { street: 'VEST', location: 'noord' },
    ],
    ['noord', 'zuid'],
  ],
])('the quays %j are listed as %j', (dtos, descriptions) => {
  // The expected texts are Dutch, so the language is set before any of them is made.
  selectLanguage('nl');
  const quays = dtos.map(quay);
  expect(sortQuays(quays).map((one) => getQuayIdentifyingDescriptionFromGroup(quays, one))).toEqual(descriptions);
});
