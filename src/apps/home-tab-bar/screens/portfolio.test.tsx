import { act, screen, waitFor, within } from '@testing-library/react-native';
import { initFundPartner } from '@/core/funds';
import { initPartners, readMissing } from '@/core/portfolio';
import { visitAgain } from '@/core/reading';
import { forgetCustomer, store } from '@/core/state';
import { updateHiddenFeatureFlag } from '@/core/state/slices/savingKafiPartner';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { buyAtFundPartner, openFundAccount } from '../../../../backend/fund-partner/testing';
import { seededCustomers } from '../../../../backend/index';
import { approveAccount, saveAtPartner } from '../../../../backend/partner-savings/testing';
import { homeTabBarRoutes } from '../routes';
import { texts } from '../texts';
import { PortfolioScreen } from './PortfolioScreen';

test('funds at the partner that could not be read have no amount, and are read again on the next visit', async () => {
  store.dispatch(forgetCustomer());
  const backend = connectBackend();
  const { id } = seededCustomers.invested;
  openFundAccount(backend, id);
  buyAtFundPartner(backend, id, 'dc-fund-dcds', 2_000_000);
  await Promise.all([texts.load(), signInAs('invested')]);
  backend.control.faults.add({ kind: 'failing', operation: 'mf_partner_user_portfolios' });
  await initFundPartner();
  await openApp({ routes: { ...homeTabBarRoutes, HomeTabBar: PortfolioScreen }, open: [['HomeTabBar']] });
  const funds = within(await screen.findByTestId('portfolio_screen.mf_product_balance_card.touch_area'));
  await funds.findByText('--');
  backend.control.faults.clear();
  await act(visitAgain);
  await funds.findByText(/^[\d,]+ đ$/);
});

test.each([
  ['is told to whoever has an account there', true],
  ['is no news to whoever has none', false],
])('that orders at the fund partner could not be read %s', async (_, hasAccount) => {
  store.dispatch(forgetCustomer());
  const backend = connectBackend();
  if (hasAccount) openFundAccount(backend, seededCustomers.invested.id);
  await Promise.all([texts.load(), signInAs('invested')]);
  const silent = hasAccount ? ['mf_partner_orders'] : ['mf_partner_orders', 'mf_partner_user_dc'];
  for (const operation of silent) backend.control.faults.add({ kind: 'failing', operation });
  await initFundPartner();
  await openApp({ routes: { ...homeTabBarRoutes, HomeTabBar: PortfolioScreen }, open: [['HomeTabBar']] });
  await waitFor(() => expect(backend.sent.some(({ body }) => body.includes('mf_partner_orders'))).toBe(true));
  await settled(backend);
  expect(screen.queryAllByText('Chưa tải được các lệnh đang chờ')).toHaveLength(hasAccount ? 1 : 0);
});

test('a total says which partner has not answered, and is whole as soon as it has', async () => {
  store.dispatch(forgetCustomer());
  store.dispatch(updateHiddenFeatureFlag(false));
  const backend = connectBackend();
  const { id } = seededCustomers.invested;
  approveAccount(backend, id);
  saveAtPartner(backend, id, 'kafi-kf-90', 20_000_000);
  await Promise.all([texts.load(), signInAs('invested')]);
  backend.control.faults.add({ kind: 'failing', operation: 'savings_account' });
  await initPartners();
  await openApp({ routes: { ...homeTabBarRoutes, HomeTabBar: PortfolioScreen }, open: [['HomeTabBar']] });
  const total = () => Number(screen.getByTestId(/balance_value/).props.children.replaceAll(/\D/g, ''));
  await screen.findByText('Chưa gồm tích luỹ Kafi, nếu có.');
  const before = total();
  backend.control.faults.clear();
  await act(readMissing);
  expect(screen.queryByText(/^Chưa gồm/)).toBeNull();
  expect(total()).toBe(before + 20_000_000);
});

test('who has nothing at a partner that is switched off sees a total at once', async () => {
  store.dispatch(forgetCustomer());
  store.dispatch(updateHiddenFeatureFlag(true));
  const backend = connectBackend();
  await Promise.all([texts.load(), signInAs('invested')]);
  backend.control.faults.add({ kind: 'failing', operation: 'savings_account' });
  await initPartners();
  await openApp({ routes: { ...homeTabBarRoutes, HomeTabBar: PortfolioScreen }, open: [['HomeTabBar']] });
  await screen.findByTestId(/balance_value/);
  expect(screen.queryByText(/^Chưa gồm/)).toBeNull();
});
