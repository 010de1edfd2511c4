import { act, screen, within } from '@testing-library/react-native';
import { initFundPartner } from '@/core/funds';
import { visitAgain } from '@/core/reading';
import { forgetCustomer, store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { buyAtFundPartner, openFundAccount } from '../../../../backend/fund-partner/testing';
import { seededCustomers } from '../../../../backend/index';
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
