import { Dimensions } from 'react-native';
import { deviceDimensions } from './deviceDimensions';

test('sorts windows by their size at each call', () => {
  const window = jest.spyOn(Dimensions, 'get');
  window.mockReturnValue({ width: 360, height: 640, scale: 2, fontScale: 1 });
  expect(deviceDimensions()).toMatchObject({ isShortDevice: true, isShorterDevice: false, isNarrowDevice: true });
  window.mockReturnValue({ width: 376, height: 721, scale: 2, fontScale: 1 });
  expect(deviceDimensions()).toMatchObject({ isShortOrNarrowDevice: false });
  expect(deviceDimensions().cmToPixels(2.5)).toBe(158);
});
