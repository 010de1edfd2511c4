import { texts } from '../texts';
import { getTierAhaBenefits, getTierBenefits } from './benefits';
import { getGiftExpiredStatus } from './expiry';
import { convertUrBoxContentToString, convertUrBoxNoteToString, readMarks } from './notes';
import { getAvailableRanks, isItemMatchedRank } from './ranks';
import { findStore, readStores } from './stores';

beforeAll(() => texts.load());

const offer = (id?: string) => ({ tierBenefit: { fsProductOffer: { id }, tsProductOffers: [] } }) as never;

test('unlocked benefits come first in their order; an offer without an id is only announced', () => {
  const names = (tier: never) =>
    getTierBenefits(tier)
      .filter(({ isUnlocked }) => isUnlocked)
      .map(({ benefit }) => benefit.name);
  const tier = {
    tierBenefit: { pointSystemEnabled: true, autoWithdrawalEnabled: true, fsProductOffer: { id: 'offer' } },
  } as never;
  expect(names(tier)).toEqual(['claim_gift', 'saving', 'withdraw']);
  expect(getTierBenefits(null)).toHaveLength(6);
  expect(names(offer())).toEqual([]);
  expect(getTierAhaBenefits(offer()).map(({ label }) => label)).toEqual(['saving_interest']);
});

test('a gift is open from its rank upwards, and a missing rank is the regular one', () => {
  expect(isItemMatchedRank('gold', 'silver')).toBe(true);
  expect(isItemMatchedRank('silver', 'gold')).toBe(false);
  expect(isItemMatchedRank(undefined, undefined)).toBe(true);
  expect(getAvailableRanks('gold').map(({ id }) => id)).toEqual(['gold', 'diamond']);
});

test.each([
  [undefined, true],
  [50_000, true],
  [-7_200_000, true],
  [61_000, false],
  [23.7 * 3_600_000, false],
])('a voucher with %s ms left has expired: %s', (left, isExpired) => {
  const expiry = left === undefined ? undefined : new Date(Date.now() + left).toISOString();
  expect(getGiftExpiredStatus(expiry).isExpired).toBe(isExpired);
});

test.each([
  [90.99, 'Còn 90 ngày'],
  [90.6, 'Còn 90 ngày'],
  [90, 'Còn 90 ngày'],
  [89.4, 'Còn 89 ngày'],
  [23.7 / 24, 'Còn 1 ngày'],
  [0.5, 'Còn 12 giờ'],
])('a voucher that is good for %s more days says "%s"', (left, label) => {
  const expiry = new Date(Date.now() + left * 24 * 3_600_000).toISOString();
  expect(getGiftExpiredStatus(expiry).label).toBe(label);
});

test('conditions keep what counts, and web addresses open as they are', () => {
  const text = convertUrBoxNoteToString(
    '<p>x</p><ul><li class="a">Dùng <i>một lần</i> (tại quầy)</li><li> </li><li>Gọi 0901 234 567</li>' +
      '<li>Xem (https://shop.example/0901234567) hay https://shop.example/help.</li></ul>',
  );
  expect(text.split('\n\n')).toEqual([
    '● Dùng một lần <b>tại quầy</b>',
    '● Gọi <b>0901 234 567</b>',
    '● Xem <b><l>https://shop.example/0901234567</l></b> hay <l>https://shop.example/help</l>.',
  ]);
  expect(readMarks('a <b>b <l>c</l></b>')).toEqual([
    { text: 'a ', isBold: false, isLink: false },
    { text: 'b ', isBold: true, isLink: false },
    { text: 'c', isBold: true, isLink: true },
  ]);
});

test('a content is told in plain paragraphs', () => {
  expect(convertUrBoxContentToString('x<p class="a">- Một <b>ly</b></p> <div>Hai</div><br>')).toBe(
    '● Một ly\n\nHai',
  );
  expect(convertUrBoxContentToString('Không có thẻ')).toBe('');
});

test('shops are found without accents, by any word', () => {
  const stores = readStores('[{"address":"12 Lý Tự Trọng"},{"address":"7 Bạch Đằng"},{}]');
  expect(findStore('ly bach', stores)).toHaveLength(2);
  expect(findStore('dang', stores)).toEqual([]);
  expect(readStores('{')).toEqual([]);
});
