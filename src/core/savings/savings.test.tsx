import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { store, updateUserInfo } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { settled } from '@/testing/turns';
import { formattedOfferToProductSaving, loadSavingProducts, SavingContractStep, useSavingContract } from '.';

const StoreProvider = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

const backend = connectBackend();
const { sent } = backend;
beforeAll(() => signInAs('verified'));

test('the flexible offer stands first, special products in a list of their own; one load at a time', async () => {
  await Promise.all([loadSavingProducts(), loadSavingProducts()]);
  const { listProducts, listNormalProducts, listSpecialProducts, loading } = store.getState().ts;
  expect(listProducts[0]).toMatchObject({ type: 'fs', name: 'common.flexible_saving', duration: 365 });
  expect(listProducts.length).toBe(listNormalProducts.length + listSpecialProducts.length);
  expect(listNormalProducts.some((product) => product.specialProduct)).toBe(false);
  expect(listNormalProducts.length).toBeGreaterThan(1);
  expect(loading).toBe(false);
  expect(sent.filter(({ body }) => body.includes('ts_products')).length).toBe(1);
});

test('no product moves up when the flexible offer can’t be read once', async () => {
  const pids = () => store.getState().ts.listProducts.map(({ pid }) => pid);
  await loadSavingProducts();
  const before = pids();
  backend.control.faults.add({ kind: 'failing', operation: 'offers', times: 1 });
  await loadSavingProducts();
  expect(pids()).toEqual(before);
});

test('an offer without amounts cannot be bought, no offer is no product', () => {
  expect(formattedOfferToProductSaving({ id: 'a', interest_rate: 0.06 })).toMatchObject({
    maxDepositAmount: 0,
    minDepositAmount: 200_000,
    matureInterestRate: { interestRate: 0.06 },
  });
  expect(formattedOfferToProductSaving(undefined)).toBeUndefined();
  // Without a ceiling the room is the most.
  const amounts = { limit_savings_amount: 0, remaining_amount: 5_000_000 };
  expect(formattedOfferToProductSaving({ id: 'a' }, amounts)).toMatchObject({ maxDepositAmount: 5_000_000 });
});

test.each([
  [true, null, SavingContractStep.DONE],
  [false, 'pending', SavingContractStep.NEED_CONTRACT],
  [false, 'approved', SavingContractStep.NEED_CONTRACT],
  [false, 'rejected', SavingContractStep.NEED_KYC],
  [false, null, SavingContractStep.NEED_KYC],
])('contract signed %s with identity check "%s": %s', async (confirm_contract, status, step) => {
  store.dispatch(updateUserInfo({ confirm_contract, kyc: { status } }));
  sent.length = 0;
  const { result } = await renderHook(() => useSavingContract(), { wrapper: StoreProvider });
  await settled(backend);
  expect(result.current).toMatchObject({ step, loading: false });
  // Whoever has signed is asked about nothing, and so is the server.
  expect(sent.length).toBe(confirm_contract ? 0 : 1);
});
