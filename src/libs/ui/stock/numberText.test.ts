import { convertText2Number, createText, textAfterKey } from './numberText';

test.each([
  ['1,234', '5', '12,345'],
  ['999', '000', '999,000'],
  ['1,000', 'del', '100'],
  ['12', '.', '12.'],
  ['0', '000', '0'],
  ['0', '7', '7'],
  ['0', '.', '0.'],
  ['0.', 'del', '0'],
  ['7', 'del', '0'],
  ['12.5', 'del', '12.'],
  ['12.5', '.', '12.5'],
  ['12.34', '5', '12.34'],
  ['', '5', '0'],
  ['9,007,199,254,740,991', '1', '9,007,199,254,740,991'],
])('%s and the key %s make %s', (before, key, after) => {
  expect(textAfterKey(key, before, false, 2)).toBe(after);
});

test('whole numbers take no point and lose their decimals at once', () => {
  expect([
    textAfterKey('.', '0', true),
    textAfterKey('.', '12', true),
    textAfterKey('del', '12.5', true),
  ]).toEqual(['0', '12', '12']);
});

test('a holder is typed into; its text is read as a number', () => {
  const price = { current: '12.34' };
  createText(price, '5');
  expect(price.current).toBe('12.345');
  expect(['1,234.50', '12.', '0', ''].map(convertText2Number)).toEqual([1234.5, 12, 0, NaN]);
});
