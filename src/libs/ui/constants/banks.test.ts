import { DEEP_LINK_BANKS } from './banks';

test('each bank stands in the list once, under its own number, with the names that payments look up', () => {
  const numbers = DEEP_LINK_BANKS.map((bank) => bank.vnpt_bank_no);
  const names = DEEP_LINK_BANKS.map((bank) => bank.bank_name);
  expect(new Set(numbers).size).toBe(numbers.length);
  expect(new Set(names).size).toBe(names.length);
  expect(numbers.every((number) => number > 100_000)).toBe(true);
  expect(DEEP_LINK_BANKS).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ bank_name: 'Vietcombank', vnpt_bank_no: 970436, bank_id_no: '970436' }),
      expect.objectContaining({ bank_name: 'VPBank', vnpt_bank_no: 970432, bank_id_no: '970432' }),
    ]),
  );
});
