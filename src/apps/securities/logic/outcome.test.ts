import { extractErrorParams, outcomeOf } from './outcome';

test('an address tells how the work on a page has ended', () => {
  expect(outcomeOf('https://partner.example/order/abc')).toBeUndefined();
  expect(outcomeOf('https://partner.example/flow/pending')).toBe('pending');
  expect(outcomeOf('https://partner.example/flow/failed?next=/flow/success')).toBe('failed');
  expect(outcomeOf('https://partner.example/app/#/flow/success')).toBe('success');
});

test.each([
  ['https://a.example/flow/failed', '', ''],
  ['https://a.example/flow/failed?message=no%20money&stack=a=b&x=1', 'no money', 'a'],
  ['https://a.example/flow/failed?message=a+b&message=c+d', 'c+d', ''],
  ['https://a.example/flow/failed?message=fine&stack=%E0%A4%A', '', ''],
])('%s tells why', (address, message, stack) => {
  expect(extractErrorParams(address)).toEqual({ message, stack });
});
