import { riseAbove } from './keptClear';

const message = { top: 700, bottom: 750 };
const button = { top: 720, bottom: 766 };

test.each([
  ['nothing below it', [], 0],
  ['a button elsewhere', [{ top: 100, bottom: 146 }], 0],
  ['the main button', [button], 46],
  ['two buttons, one above the other', [{ top: 660, bottom: 706 }, button], 106],
  [
    'a keypad under the button',
    [
      { top: 400, bottom: 446 },
      { top: 460, bottom: 840 },
    ],
    366,
  ],
])('a message over %s', (_, spans, rise) => {
  expect(riseAbove(spans, message)).toBe(rise);
});
