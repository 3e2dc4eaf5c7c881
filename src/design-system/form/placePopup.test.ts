import { placePopup } from './placePopup';

const field = { top: 400, left: 16, width: 358, height: 58 };

test.each([
  { name: 'downward over the field', maxItemsHeight: 300, windowHeight: 758, expected: { isUpward: false, top: 400 } },
  {
    name: 'upward one point short of room',
    maxItemsHeight: 300,
    windowHeight: 757,
    expected: { isUpward: true, top: 100 },
  },
  {
    name: 'downward with a lower list',
    maxItemsHeight: 100,
    windowHeight: 757,
    expected: { isUpward: false, top: 400 },
  },
])('opens $name', ({ maxItemsHeight, windowHeight, expected }) => {
  expect(placePopup(field, maxItemsHeight, windowHeight)).toEqual({ ...expected, left: 16, width: 358 });
});
