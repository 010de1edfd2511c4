/*
 * Checks the helpers that the folder's index exports, mostly as tables of input and expected text:
 * numbers, versions, masks, links, dates, amounts, phone numbers and mail addresses. Some tests
 * need a state of their own: the rounding test loads the number module anew under a changed
 * `Intl`, the community test writes to the shared store, and the withdrawal test sets the clock.
 */
import { Config } from '@/core/config';
import { setAbTest, store } from '@/core/state';
import { updateEnabled } from '../state/slices/community';
import {
  appendParamToUrl,
  checkEnabledCommunity,
  compareVersion,
  dayjs,
  formatDate,
  formatEmail,
  formatLastDay,
  formatNumber,
  formatNumber2VietnameseString,
  formatPhone,
  formatRemainingTime,
  fromCDN,
  fromDiscourseCDN,
  generateQRCodeContent,
  getData,
  getError,
  getResizedLink,
  getSuggestion,
  getTimeReconciliation,
  isEmail,
  isSystemMaintenanceFSWithdrawal,
  normalizeDate,
  readPhoneNumber,
  toTitleCase,
  type NumberOptions,
} from '.';

// Rounding works on the size without its sign, so -2500.5 becomes -2,501 just as 2500.5 becomes
// 2,501. A `maxDecimalCount` of 0 counts as not given, which leaves the usual two digits. `null`
// turns into 0, but `undefined` is no number.
test.each<[number | string | null | undefined, NumberOptions | undefined, string]>([
  [1234567.891, undefined, '1,234,567.89'],
  [1234567.891, { showCurrency: true }, '1,234,568 đ'],
  [2500.5, { showCurrency: true }, '2,501 đ'],
  [-2500.5, { showCurrency: true }, '-2,501 đ'],
  [6.5, { decimalCount: 2 }, '6.50'],
  [0.1 + 0.2, undefined, '0.3'],
  [1234.5678, { maxDecimalCount: 0 }, '1,234.57'],
  [5, { showSign: 'only-positive' }, '+5'],
  [-5, { showSign: 'only-positive' }, '5'],
  [-5, { showSign: 'never' }, '5'],
  [0, { showSign: 'always', signOnZero: 'positive' }, '+0'],
  [0, { showSign: 'always' }, '0'],
  ['2500', undefined, '2,500'],
  [null, undefined, '0'],
  [undefined, undefined, 'NaN'],
  ['abc', undefined, 'NaN'],
])('the number %p with %p reads %p', (value, options, text) => {
  expect(formatNumber(value, options)).toBe(text);
});

test('iPhones round as all others do', () => {
  // Taken before the spy is set; the mock would otherwise call itself without end.
  const { NumberFormat } = Intl;
  // An iPhone's own format takes a half to the even figure.
  jest
    .spyOn(Intl, 'NumberFormat')
    .mockImplementation(
      (locale, options) => new NumberFormat(locale, { ...options, roundingMode: 'halfEven' }),
    );
  // The module keeps its formats in a map and makes the first one on loading, so only a fresh copy
  // uses the mocked `NumberFormat`.
  jest.isolateModules(() => {
    const { formatNumber: onIphone } = jest.requireActual<typeof import('./numbers')>('./numbers');
    // 34.625 becomes 3462.5, then 3463, then 34.63 before the format sees it. The point is moved
    // in the number's text, because 1.005 * 100 falls just short of 100.5 and would round down.
    expect([34.625, 1.005, 0.125, 2.5e-7].map((value) => onIphone(value))).toEqual([
      '34.63',
      '1.01',
      '0.13',
      '0',
    ]);
    expect(onIphone(2500.5, { showCurrency: true })).toBe('2,501 đ');
    // A number this large is written "1e+21", so its exponent has to be read and added to.
    expect(onIphone(1e21, { showCurrency: true })).toBe('1,000,000,000,000,000,000,000 đ');
  });
  jest.restoreAllMocks();
});

// The unit is chosen before rounding: 999,999,999 is below a billion, so it stays in millions and
// rounds to 1000 of them.
test.each([
  [2_500_000_000, '3 tỷ'],
  [999_999_999, '1000 triệu'],
  [400, '0 nghìn'],
])('%p dong in words: %p', (amount, words) => {
  expect(formatNumber2VietnameseString(amount)).toBe(words);
});

test.each([
  ['3.12.0', '3.9.9', 1],
  ['3.2', '3.2.0', 0],
  ['3.2', '3.2.1', -1],
  ['10.0.0', '9.9.9', 1],
  ['3.2.0', '', 0],
  ['3.2.0', 'soon', 0],
])('version %p against %p', (installed, wanted, order) => {
  // The result is the first difference between parts, 3 for 12 against 9, so only its sign is
  // compared. Missing parts count as 0.
  expect(Math.sign(compareVersion(installed, wanted))).toBe(order);
});

test('masks keep enough to recognise and no more', () => {
  expect(formatPhone('0901234567')).toBe('090****567');
  expect(formatPhone('09012')).toBe('090****');
  expect(formatEmail('thuha@tamberlow.example')).toBe('th****@tamberlow.example');
  expect(toTitleCase('ĐẶNG ngọc  lan')).toBe('Đặng Ngọc  Lan');
});

test('links to pictures', () => {
  expect(fromCDN('/static//a.png')).toBe('http://localhost:4000/static/a.png');
  expect(getResizedLink(fromCDN('static/a.png'), 150.9)).toBe(
    `${Config.RN_IMAGE_CDN}fit-in/150x0/static/a.png`,
  );
  expect(getResizedLink(fromCDN('static/a.PNG'), 150)).toBe(fromCDN('static/a.PNG'));
  expect(fromDiscourseCDN('/letter/{size}.png')).toBe('/letter/144.png');
  expect(fromDiscourseCDN('/user/{size}.png')).toBe(`${Config.DISCOURSE_CDN}/user/144.png`);
  expect(appendParamToUrl('https://a.example/b?c=1#top', 'webview', '1')).toBe(
    'https://a.example/b?c=1&webview=1#top',
  );
});

test('a date is day first, and a missing one is no date', () => {
  expect(formatDate('2024-03-12T05:00:00')).toBe('12/03/2024');
  expect(formatDate('2024-03-12T05:00:00', { format: 'DD/MM' })).toBe('12/03');
  expect([formatDate(undefined), formatDate(null), formatDate('soon')]).toEqual(['', '', '']);
  // Months count from 0 here, so 2 is March. The form without a zone must be read as UTC: 5:00
  // there is 12:00 at +07:00.
  const moment = Date.UTC(2024, 2, 12, 5);
  for (const form of [
    '2024-03-12T05:00:00',
    '2024-03-12T12:00:00+07:00',
    '2024-03-12T05:00:00Z',
    `${moment}`,
  ]) {
    expect(normalizeDate(form).valueOf()).toBe(moment);
  }
});

test("a partner's answer is a record or an error", () => {
  const found = { id: '1' };
  const missing = { error_message: 'not_found' };
  expect([getData(found), getError(found)]).toEqual([found, null]);
  expect([getData(missing), getError(missing)]).toEqual([null, missing]);
  expect([getData(undefined), getError(null)]).toEqual([null, null]);
});

test('the community is on by its own switch, unless an A/B value says otherwise', () => {
  store.dispatch(updateEnabled(true));
  expect(checkEnabledCommunity()).toBe(true);
  // The switch is still on from above, so only the A/B value, the text "false", can turn the
  // community off.
  store.dispatch(setAbTest({ abTest: { abtest_ai_news_release: 'false' } }));
  expect(checkEnabledCommunity()).toBe(false);
});

test.each([
  ['23:30', true],
  ['00:59', true],
  ['01:00', false],
  ['22:59', false],
])('a nightly window from 23:00 to 1:00 suspends withdrawals at %s: %p', (time, isSuspended) => {
  jest.useFakeTimers({ now: dayjs(`2024-03-12T${time}:00+07:00`).valueOf() });
  // `to` lies on the next day, so 00:59 belongs to the window that began the evening before. The
  // end itself, 1:00, is outside.
  const night = { status: 'active', from: { hours: 23 }, to: { days: 1, hours: 1 } };
  expect(isSystemMaintenanceFSWithdrawal(night)).toBe(isSuspended);
  expect(isSystemMaintenanceFSWithdrawal({ ...night, status: 'inactive' })).toBe(false);
  expect(isSystemMaintenanceFSWithdrawal(undefined)).toBe(false);
  jest.useRealTimers();
});

test('a keypad offers amounts within the limits', () => {
  const base = [500_000, 2_000_000, 10_000_000, 50_000_000, 600_000_000];
  expect(getSuggestion(0, 1, 200_000, 500_000_000, base)).toEqual(base.slice(0, 4));
  // What was typed is continued with zeros: 120,000 is below the lower limit and 1,200,000,000
  // above the upper one, which leaves three. With 0 typed, the base amounts within the limits are
  // offered.
  expect(getSuggestion(12, 1, 200_000, 500_000_000, base)).toEqual([1_200_000, 12_000_000, 120_000_000]);
  expect(getSuggestion(499_999_999, 1, 200_000, 500_000_000, base)).toEqual([]);
});

test('a transfer code names account, amount and purpose, and there is none without a bank', () => {
  const transfer = {
    bankAccountNumber: '0071001234567',
    bankCode: '970436',
    amount: 500_000,
    description: 'TS12345',
  };
  const code = generateQRCodeContent(transfer);
  // In "5406500000" the amount's field is 54, its length 06 and its value 500000.
  for (const part of ['970436', '0071001234567', '5406500000', 'TS12345']) expect(code).toContain(part);
  expect(generateQRCodeContent({ ...transfer, bankCode: '0' })).toBe('');
  // The currency, and no amount after it: one of 0 could not be sent.
  expect(generateQRCodeContent({ ...transfer, amount: 0 })).toContain('53037045802VN');
});

test('a last day is that of Vietnam', () => {
  // 17:00 UTC is midnight in Vietnam, so the first two are the first and the last second of the
  // same day there.
  const ends = ['2027-03-08T17:00:00.000Z', '2027-03-09T16:59:59.000Z', '2027-03-09', undefined];
  expect(ends.map((end) => formatLastDay(end))).toEqual(['09/03/2027', '09/03/2027', '09/03/2027', '']);
});

test('times that are left, and working days', () => {
  // 3661 seconds are 1 hour, 1 minute and 1 second; the begun minute counts as a whole one.
  expect(formatRemainingTime(3661)).toEqual({ hours: 1, minutes: 2 });
  // In Vietnam this is Friday already.
  expect(getTimeReconciliation('partner', '2024-03-14T18:00:00Z')).toBe('18/03/2024');
});

// A leading 84 is the country code only when enough digits follow: eleven digits lose it and gain
// a 0, while the nine of "849123456" stay as they are.
test.each([
  ['0912345678', '0912345678'],
  ['912345678', '912345678'],
  ['+84 912 345 678', '0912345678'],
  ['84912345678', '0912345678'],
  ['849123456', '849123456'],
  ['0912-345.678', '0912345678'],
  ['\u202d(091) 234-5678\u202c', '0912345678'],
  ['+1 912 345 678', ''],
  ['0112345678', ''],
])('the phone number in "%s" is "%s"', (text, number) => expect(readPhoneNumber(text)).toBe(number));

test.each([
  ['nguyen.van+a@mail.com.vn', true],
  ["o'brien_1@sub.example.io", true],
  ['nguyễnvana@gmail.com', false],
  ['vana@gmail.com,', false],
  ['<vana@gmail.com>', false],
  ['vana@gmail.com.', false],
  ['vana@gmail', false],
])('whether a letter to %s can arrive: %s', (text, isRight) => expect(isEmail(text)).toBe(isRight));
