import { placePopup } from './placePopup';

const field = { top: 400, left: 16, width: 358, height: 58 };

test.each([
  { name: 'down over the field', rowsHeight: 300, bottom: 758, expected: { isUpward: false, top: 400 } },
  { name: 'up where there is no room below', rowsHeight: 300, bottom: 757, expected: { isUpward: true, top: 100 } },
  { name: 'a short list up, against its field', rowsHeight: 60, bottom: 500, expected: { isUpward: true, top: 340 } },
  {
    name: 'a list too long for both sides up, and scrolls it',
    rowsHeight: 500,
    bottom: 600,
    expected: { isUpward: true, top: 20, listHeight: 380 },
  },
  {
    name: 'a list too long for both sides down, and scrolls it',
    rowsHeight: 500,
    bottom: 900,
    expected: { isUpward: false, top: 400, listHeight: 442 },
  },
])('opens $name', ({ rowsHeight, bottom, expected }) => {
  const place = placePopup(field, rowsHeight, { top: 20, bottom });
  expect(place).toEqual({ left: 16, width: 358, listHeight: rowsHeight, ...expected });
});
