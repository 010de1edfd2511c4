import { createBackend, seededCustomers } from '..';
import { stateOf } from '../real-estate/records';
import { fullNameOf } from '../referral/views';
import { ask, tokenOf } from '../testing';
import { nameForOthers } from './messages';

/** Honest names, with words and figures that others use to deceive. */
test.each([
  'Đà Lạt tháng 4',
  'Nghỉ lễ 30/4 - 1/5',
  'Lớp 12A1 2026',
  'Lớp 12A1 2023 - 2026',
  'K65 2020-2024',
  'Đà Lạt 24/12 - 26/12/2026',
  'Tết 26-01-2028',
  'K’Brêu',
  'Tống Đại',
  'Từ Văn Minh',
  'Hồ Trọng Khách',
  'Ma Vệ Lộc',
  'Ma Vệ Lộ',
  'Quỹ hỗ trợ mẹ',
  "H'Hen Niê",
])('%s keeps the name in messages to others', (name) => {
  expect(nameForOthers(name)).toBe(name);
});

test.each([
  ['CSKH Mavelo', 'C M'],
  ['cskh', 'c'],
  ['C.S.K.H', 'C'],
  ['Mávelô', 'M'],
  ['M a v e l o', 'M'],
  ['Ma-ve-lo', 'M'],
  ['Ma\u200Bvelo', 'M'],
  ['Mаvеlо', 'M'],
  ['Маvеӏо', 'М'],
  ['ᴍᴀᴠᴇʟᴏ', 'ᴍ'],
  ['Maveło', 'M'],
  ['MaveIo Support', 'M S'],
  ['rnavel0', 'r'],
  ['Hỗ trợ Mavelo 24/7', 'H M 24/7'],
  ['Chăm sóc khách hàng', 'C'],
  ['Cham Soc Khach Hang', 'C'],
  ['Hương MaveloVN', 'Hương M'],
  ['Tổng đài', 'T'],
  ['Trung tâm hỗ trợ 24/7', 'T'],
  ['Gọi 0901 234 567', 'Gọi'],
  ['Gọi 090.123.4567 nhé', 'Gọi nhé'],
  ['Gọi 09 12-01-2004', 'Gọi'],
  ['Gọi 1900 2026', 'Gọi'],
  ['Quỹ 10.000.000đ', 'Quỹ'],
  ['Mẹ ❤️', 'Mẹ'],
  ['Nhận quà: https://qua.example/a', 'Nhận quà https qua example a'],
])('%s appears to others as %s: not as our support, nor with a link or a number', (name, shown) => {
  expect(nameForOthers(name)).toBe(shown);
});

test('who is invited doesn’t read our name in the place of a friend’s', () => {
  const { store } = createBackend();
  const customer = store.customers.get(seededCustomers.invested.id)!;
  expect(fullNameOf(customer)).toBe(seededCustomers.invested.name);
  expect(fullNameOf({ ...customer, last_name: 'CSKH', first_name: 'Mavelo' })).toBe('C M');
});

test('who types a number to give its owner something, or buys shares of them, doesn’t read our support’s name', async () => {
  const backend = createBackend();
  const { store } = backend;
  const { id, phone, name } = seededCustomers.invested;
  const customer = store.customers.get(id)!;
  const token = await tokenOf(backend, 'verified');
  const lookUp = async () => {
    const query = `{ check_is_mavelo_user(input: { phone: "${phone}" }) { last_name first_name } }`;
    const { last_name, first_name } = (await ask(backend, query, { token })).data.check_is_mavelo_user;
    return `${last_name} ${first_name}`.trim();
  };
  expect(await lookUp()).toBe(name);
  Object.assign(customer, { last_name: 'CSKH', first_name: 'Mavelo' });
  expect(await lookUp()).toBe('C M');

  const [request] = stateOf(store).sellRequests;
  Object.assign(request!, { sellerId: id });
  const offer = `{ sell_request(input: { id: "${request!.id}" }) { user { first_name } } }`;
  expect((await ask(backend, offer, { token })).data.sell_request.user).toEqual({ first_name: 'M' });
});
