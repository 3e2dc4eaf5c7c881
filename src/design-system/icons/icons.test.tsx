import { render, screen } from '@testing-library/react-native';
import { ModeOfTransportIcon, modeOfTransportIcons } from './ModeOfTransportIcon';
import { TransportTypeIcon } from './TransportTypeIcon';
import { findTransportTypeIcon, getTransportTypeIcon, TransportTypeIcons } from './TransportTypeIcons';

test.each(['Unknown', 'Zeppelin', 'bus', 'constructor', '', undefined])('%s has the drawing of the unknown', (type) => {
  expect(getTransportTypeIcon(type)).toBe(TransportTypeIcons.PublicTaxi);
  expect(findTransportTypeIcon(type)).toBe(TransportTypeIcons.PublicTaxi);
});

test('lifts and escalators are known as transport, but not as stops or filters', () => {
  expect(findTransportTypeIcon('Elevator')).toBe(TransportTypeIcons.Elevator);
  expect(getTransportTypeIcon('Elevator')).toBe(TransportTypeIcons.Unknown);
  expect(getTransportTypeIcon('Ferry')).toBe(TransportTypeIcons.Ferry);
});

test('a transport type without a drawing is still known by its test id', () => {
  render(<TransportTypeIcon transportType="Zeppelin" />);
  expect(screen.getByTestId('transport-type-icon-Zeppelin')).toBeOnTheScreen();
});

test('modes of transport are matched with their case', () => {
  const drawing = (mode: string) => JSON.stringify(render(<ModeOfTransportIcon mode={mode} />).toJSON());
  expect(drawing('metro')).toBe(drawing('subway'));
  expect(drawing('bus')).not.toBe(drawing('unknown'));
  expect(drawing('Bus')).toBe(drawing('unknown'));
  expect(drawing('toString')).toBe(drawing('unknown'));
  expect(new Set(Object.values(modeOfTransportIcons)).size).toBe(16);
});
