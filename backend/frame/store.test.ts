import { createBackend, seededCustomers } from '..';
import { ask, tokenOf } from '../testing';

const BALANCE = '{ fs_withdrawable_amount { amount } }';

test('a back end that starts again knows its customers, their money and their sessions', async () => {
  const before = createBackend();
  before.control.clock.advance({ days: 40 });
  const token = await tokenOf(before, 'invested');
  const { data } = await ask(before, BALANCE, { token });

  const after = createBackend({ snapshot: before.snapshot() });
  expect(await ask(after, BALANCE, { token })).toEqual({ status: 200, data });
  expect(after.control.savings.books()).toEqual(before.control.savings.books());
});

test('what happens to a seeded customer at one back end stays there', () => {
  const [one, other] = [createBackend(), createBackend()].map(({ store }) =>
    store.customers.get(seededCustomers.verified.id),
  );
  Object.assign(one?.kyc ?? {}, { status: 'rejected' });
  Object.assign(one?.bank_info ?? {}, { verified: false });
  expect(other).toMatchObject({ kyc: { status: 'approved' }, bank_info: { verified: true } });
});
