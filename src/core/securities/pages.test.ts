import { act, renderHook, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { goBack, navigationRef } from '@/core/navigation';
import { forgetCustomer, store } from '@/core/state';
import { setRodizoLoginLink } from '@/core/state/slices/stock';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { seededCustomers } from '../../../backend/index';
import { useStockAccountStatus } from '../stock';
import { useRodizoRequestBank } from './pages';

beforeEach(() => void store.dispatch(forgetCustomer()));

test('the login that opens by itself has an address of now, not of the sign-in', async () => {
  const { control } = connectBackend();
  await signInAs('investor');
  await (await renderHook(useStockAccountStatus)).result.current.fetchRodizo();
  store.dispatch(setRodizoLoginLink('https://partner.example/ended'));
  control.partnerPages.endLogin({ customerId: seededCustomers.investor.id });
  await openApp({ routes: {}, open: [['STPortfolioScreen']], others: ['STRodizoWebview'] });
  const { result } = await renderHook(useRodizoRequestBank);
  await act(() => result.current.requestUrl());
  await waitFor(() => expect(openScreens()).toContain('STRodizoWebview'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    url: expect.stringContaining('/securities/vi/login/'),
  });
});

test('a login at the partner that has run out says so and opens, each time', async () => {
  const { control } = connectBackend();
  await signInAs('investor');
  await (await renderHook(useStockAccountStatus)).result.current.fetchRodizo();
  control.partnerPages.endLogin({ customerId: seededCustomers.investor.id });
  const show = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  await openApp({ routes: {}, open: [['STPortfolioScreen']], others: ['STRodizoWebview'] });
  const { result } = await renderHook(useRodizoRequestBank);
  for (const time of [1, 2]) {
    await act(() => result.current.requestUrl());
    await waitFor(() => expect(openScreens()).toEqual(['STPortfolioScreen', 'STRodizoWebview']));
    expect(show).toHaveBeenCalledTimes(time);
    await act(() => goBack());
  }
  expect(store.getState().stock.rodizoAccount?.tokenExpired).toBe(true);
});

test('the login opens above the page of an order, which has yet to tell its end', async () => {
  const { control } = connectBackend();
  await signInAs('investor');
  await (await renderHook(useStockAccountStatus)).result.current.fetchRodizo();
  control.partnerPages.endLogin({ customerId: seededCustomers.investor.id });
  jest.spyOn(Toast, 'show').mockImplementation(() => {});
  await openApp({
    routes: {},
    open: [
      ['HomeTabBar'],
      ['STRodizoWebview', { url: 'https://partner.example/order', variant: 'ORDER' }],
      ['StockApp'],
    ],
  });
  const { result } = await renderHook(useRodizoRequestBank);
  await act(() => result.current.requestUrl());
  await waitFor(() =>
    expect(openScreens()).toEqual(['HomeTabBar', 'STRodizoWebview', 'StockApp', 'STRodizoWebview']),
  );
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ variant: 'LOGIN' });
});
