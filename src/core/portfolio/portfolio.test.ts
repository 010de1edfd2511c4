import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { updateKafiAccount } from '../state/slices/savingKafiPartner';
import { updateDCPortfolios } from '../state/slices/dcAccount';
import { updatePortfolio } from '../state/slices/portfolio';
import { updateGSProductEnableFlag } from '../state/slices/gs';
import { client } from '../graphql';
import { getPortfolioInterestRate, initPortfolio } from '.';
import { portfolioBalance, portfolioInterest } from './totals';

const backend = connectBackend();
const state = () => store.getState();

test('the total holds every product, the partners and the reward; groups unless they are switched off', () => {
  store.dispatch(forgetCustomer());
  expect([portfolioBalance(state()), portfolioInterest(state())]).toEqual([0, 0]);

  store.dispatch(updateUserInfo({ user_credits: [{ reward_balance: 7 }] }));
  store.dispatch(
    updatePortfolio({
      savings_balance: 1_000,
      savings_temp_interest: 10,
      term_savings_balance: null,
      stock_total_balance: 2_000,
      stock_total_growth: -50,
      group_savings_balance: 40_000,
      group_savings_interest: 400,
    }),
  );
  const pending = { total_pending_subscription_amount: 200, total_pending_redemption_amount: 100 };
  const holding = { available_quantity: 2, nav: 150, ...pending, profit: 5 };
  store.dispatch(updateDCPortfolios({ portfolios: [holding] }));
  store.dispatch(
    updateKafiAccount({ kafiAccount: { portfolio: { total_amount: 90_000, total_profit: 9 } } }),
  );
  expect([portfolioBalance(state()), portfolioInterest(state())]).toEqual([133_507, 374]);

  store.dispatch(updateGSProductEnableFlag(false));
  expect([portfolioBalance(state()), portfolioInterest(state())]).toEqual([93_507, -26]);
});

test('whoever gets null for a product that they do not hold has a total', async () => {
  const nothing = {
    savings: null,
    termSavings: { totalBalance: 5, interestAmount: null },
    groupSavings: null,
  };
  const portfolio = { mf_balance: 7, stock_total_balance: null };
  const ask = jest
    .spyOn(client, 'query')
    .mockResolvedValueOnce({ data: { portfolioSavingsV2: nothing } })
    .mockResolvedValueOnce({ data: { portfolio } });
  store.dispatch(forgetCustomer());
  await initPortfolio();
  expect(portfolioBalance(state())).toBe(12);
  expect(state().portfolio).toMatchObject({ savings_balance: 0, stock_total_balance: 0 });

  ask
    .mockResolvedValueOnce({ data: { portfolioSavingsV2: null } })
    .mockResolvedValueOnce({ data: { portfolio } });
  await initPortfolio();
  expect(portfolioBalance(state())).toBe(7);

  ask
    .mockResolvedValueOnce({ data: { portfolioSavingsV2: nothing } })
    .mockResolvedValueOnce({ data: { portfolio: null } });
  store.dispatch(forgetCustomer());
  await initPortfolio();
  expect(portfolioBalance(state())).toBe(5);
  expect(state().portfolio).toMatchObject({ stock_total_balance: 0 });
  ask.mockRestore();
});

test('an interest always carries its sign', () => {
  const text = (interest: number) => getPortfolioInterestRate(100, interest).totalInterestRateStr;
  expect([-1500, 0, 2500].map(text)).toEqual(['-1,500 đ', '0 đ', '+2,500 đ']);
});

test('a half that fails keeps its last figures, and the other one arrives', async () => {
  await signInAs('invested');
  const { savings_balance, term_savings_balance } = await initPortfolio();
  const flexible = backend.control.savings.books().balances['flexible:customer-invested'];
  expect([savings_balance, term_savings_balance]).toEqual([flexible, 30_000_000]);
  // The server answers nothing for groups.
  expect(state().portfolio).toMatchObject({ group_savings_balance: 0, loading_portfolio: false });

  backend.control.faults.add({ kind: 'failing', operation: 'portfolioSavingsV2' });
  const halfLoaded = await initPortfolio();
  expect(halfLoaded).toHaveProperty('mf_balance');
  expect(halfLoaded).not.toHaveProperty('savings_balance');
  expect(state().portfolio).toMatchObject({ savings_balance, loading_portfolio: false });
});
