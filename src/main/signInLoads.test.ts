import { waitFor } from '@testing-library/react-native';
import { initMaveloLocalProducts, initMaveloProducts } from '@/core/portfolio';
import { initFS, initGetTsProductEnableFlag } from '@/core/savings';
import { store } from '@/core/state';
import { initCustomerTier, initGetCustomerTieringEnableFlag } from '@/core/tier';
import { connectBackend, signInAs } from '@/testing/backend';
import { settled } from '@/testing/turns';

let backend: ReturnType<typeof connectBackend>;
beforeAll(async () => {
  backend = connectBackend();
  await signInAs('premium');
});
const state = () => store.getState();

test('rates are shown without the fee, and a failed load leaves the last ones', async () => {
  const loaded = await initFS();
  expect(loaded?.latestFSOffer).toMatchObject({ interest_rate: expect.any(Number), management_fee: 0 });
  expect(loaded?.fsRemainingAmount.remaining_amount).toBeGreaterThan(0);
  expect(state().fs.latestOffer).toEqual(loaded?.latestFSOffer);

  backend.control.faults.add({ kind: 'failing', operation: 'offers', times: 1 });
  expect(await initFS()).toBeNull();
  expect(state().fs.latestOffer).toEqual(loaded?.latestFSOffer);
});

test('the tier comes with the points, and a failed load takes neither away', async () => {
  const tier = { tier: { name: 'diamond', type: 'premium' }, pointAccount: { balance: 86_400 } };
  expect(await initCustomerTier()).toMatchObject(tier);
  backend.control.faults.add({ kind: 'failing', operation: 'vo_user_tier', times: 1 });
  expect(await initCustomerTier()).toBeUndefined();
  expect(state().userTier).toMatchObject({ ...tier, isVipEligibility: true });
});

test('switches and products follow the configuration', async () => {
  initMaveloProducts();
  initMaveloLocalProducts();
  initGetTsProductEnableFlag();
  initGetCustomerTieringEnableFlag();
  await waitFor(() => {
    expect(state().maveloProduct.mavelo_products[0]).toMatchObject({ type: 'sa', order: 1 });
    expect(state().maveloProduct.mavelo_local_products.gf).toMatchObject({ enabled: true });
    expect(state().userTier.customerTieringEnableFlag).toBe(true);
  });

  const change = (fields: object) =>
    backend.control.documents.replace({ path: 'documents/configs/ts', value: fields as never });
  change({ ts_product_enable_flag: false });
  await waitFor(() => expect(state().ts.tsProductEnableFlag).toBe(false));
  change({ other: 1 });
  await settled(backend);
  expect(state().ts.tsProductEnableFlag).toBe(false);
});
