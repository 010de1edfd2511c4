import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { forgetCustomer, store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { updateKafiAccount } from '../state/slices/savingKafiPartner';
import { clearStockSlice, setFRSAccountStatus } from '../state/slices/stock';
import { useCheckFRSEnabled, useKafiEnabled, useStockDisableFeature } from '.';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

let control: ReturnType<typeof connectBackend>['control'];
beforeEach(() => {
  ({ control } = connectBackend());
});
const configure = (name: string, value: object) =>
  control.documents.replace({ path: `documents/configs/${name}`, value: value as never });

afterEach(() => jest.restoreAllMocks());

const ORDERS = { disableMPOrder: true, hideStockInOnboarding: true };

test.each<[Platform['OS'], object, boolean, object, string[]]>([
  ['ios', {}, false, { hideWalkthrough: true, disableFRSBuy: false }, ['disableMPOrder', 'hideMPOrder']],
  ['ios', { disable_frs_buy: true }, false, { disableFRSBuy: true }, ['disableMPOrder']],
  ['ios', { frs_trading_level: 1 }, true, { ...ORDERS, displayWarningNotSupport: false }, ['hideMPOrder']],
  ['android', { frs_trading_level: 4 }, true, {}, ['disableMPOrder', 'hideStockInHomeScreen']],
  [
    'android',
    { frs_trading_level: 4, disable_frs_trading_by_user_level: 1 },
    true,
    { ...ORDERS, displayWarningNotSupport: true, hideBuySellButton: true, hideStockInHomeScreen: true },
    ['disableWSOrder'],
  ],
  [
    'android',
    { disable_frs_trading_by_user_level: 1 },
    false,
    { ...ORDERS, hideMPOrder: true },
    ['hideBuySellButton'],
  ],
])('on %s, stocks under %j, own account %s', async (os, switches, hasAccount, on, off) => {
  jest.replaceProperty(Platform, 'OS', os);
  configure('stock_disable_features', switches);
  store.dispatch(setFRSAccountStatus({ status: hasAccount ? 'APPROVED' : 'NEW' }));
  const { result } = await renderHook(useStockDisableFeature, { wrapper });
  await waitFor(() => expect(result.current.disabledFeatures).toMatchObject(on));
  for (const feature of off) expect(result.current.disabledFeatures).not.toHaveProperty(feature);
});

test('whoever may only trade with shares can do so once they have been read, however late', async () => {
  await signInAs('firstShares');
  control.faults.add({ kind: 'lost', operation: 'get_frs_stock_account', times: 1 });
  configure('stock_disable_features', { disable_frs_trading_by_user_level: 2 });
  store.dispatch(setFRSAccountStatus({ status: 'APPROVED' }));
  const { result } = await renderHook(useStockDisableFeature, { wrapper });
  await waitFor(() => expect(result.current.disabledFeatures).toHaveProperty('disableMPOrder'));
  await waitFor(() => expect(result.current.disabledFeatures).not.toHaveProperty('disableMPOrder'), {
    timeout: 9000,
  });
}, 15_000);

test('who has an account keeps it until the configuration says no, and what it offers stays for the next customer', async () => {
  const change = (name: string, fields: Record<string, boolean>) =>
    control.documents.change({ path: `documents/configs/${name}`, fields });
  const offered = () => {
    const { savingKafiPartner, stock } = store.getState();
    return [!savingKafiPartner.hiddenFeatureFlag, stock.isEnabledFRS];
  };
  store.dispatch(clearStockSlice());
  expect(offered()).toEqual([false, false]);
  store.dispatch(updateKafiAccount({ kafiAccount: { id: 'a', status: 'APPROVED' } }));
  store.dispatch(setFRSAccountStatus({ status: 'APPROVED' }));
  expect(offered()).toEqual([true, true]);
  store.dispatch(forgetCustomer());
  expect(offered()).toEqual([false, false]);

  // The screen that has asked is gone when the answer comes.
  const { unmount } = await renderHook(() => [useKafiEnabled(), useCheckFRSEnabled()], { wrapper });
  await unmount();
  await waitFor(() => expect(offered()).toEqual([true, true]));
  store.dispatch(forgetCustomer());
  expect(offered()).toEqual([true, true]);
  change('kafi', { enabled: false });
  change('stock_fractional_share_config', { enabled_feature: false });
  await waitFor(() => expect(offered()).toEqual([false, false]));
  store.dispatch(updateKafiAccount({ kafiAccount: { id: 'a', status: 'APPROVED' } }));
  store.dispatch(setFRSAccountStatus({ status: 'APPROVED' }));
  expect(offered()).toEqual([false, false]);
});
