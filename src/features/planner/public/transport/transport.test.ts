/*
 * Checks the names of transport types, the groups they belong to and the order in which lines are
 * listed.
 */
import { getOrderedGroupLines, mapToPublicModeOfTransport, type PublicModeOfTransport } from './modes';
import {
  acceptsVelunoTicket,
  getTransportTypeString,
  isMaasTransportType,
  isPublicTransportType,
} from './transportTypes';

test('a means of transport has a name, where the table names it', () => {
  // 'Walk' falls back to the text for unknown, because the options table has no name for it.
  expect(['PublicMoped', 'Walk', 'Unknown'].map((type) => getTransportTypeString(type as 'Walk'))).toEqual([
    'Rental scooter',
    'Unknown',
    'Unknown',
  ]);
});

// A ferry is public transport but takes no Veluno ticket. 'publicBicycle' is a mode and not a
// transport type, since types start with a capital.
test('types are grouped by their exact names', () => {
  expect([isPublicTransportType('Ferry'), acceptsVelunoTicket('Ferry'), isMaasTransportType('publicBicycle')]).toEqual([
    true,
    false,
    false,
  ]);
  // Capitals do not matter for modes, but the whole name must match.
  expect([mapToPublicModeOfTransport('VeerBoot'), mapToPublicModeOfTransport('metrolijn')]).toEqual([
    'ferry',
    'unknown',
  ]);
});

test('lines stand by mode: others first, then metro, tram, bus, ferry', () => {
  const line = (name: string, ...modesOfTransport: PublicModeOfTransport[]) => ({ name, modesOfTransport });
  const groups = getOrderedGroupLines([
    line('15', 'bus'),
    line('IC', 'train'),
    line('52', 'subway', 'bus'),
    line('22', 'bus'),
  ]);
  expect(Object.entries(groups).map(([mode, lines]) => [mode, lines.map(({ name }) => name)])).toEqual([
    ['train', ['IC']],
    ['subway', ['52']],
    ['bus', ['15', '22']],
  ]);
});
