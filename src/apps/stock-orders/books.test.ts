// The customer's books, read as the screens read them, right to the dong after each step.
import { act, renderHook } from '@testing-library/react-native';
import { client, EndPointContext } from '@/core/graphql';
import { initPortfolio } from '@/core/portfolio';
import { store } from '@/core/state';
import {
  initStockAccounts,
  openFRSAccount,
  useFRSAccountBalance,
  useFRSDepositMessage,
  useFRSOrderMSAssets,
  useFRSProportion,
  useRodizoAssets,
  useRodizoPortfolio,
  useStockAccountStatus,
  useWSAssets,
  useWSPortfolio,
} from '@/core/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { seededCustomers } from '../../../backend/index';
import { CANCEL_ORDER } from './api/cancelling';
import { PLACE_ORDER_BY_QUANTITY } from './api/placing';

const PIN = '135790';
const COLLECTION_ACCOUNT = '1023456789';

type Name = keyof typeof seededCustomers;

const open = async (name: Name, time: string) => {
  const backend = connectBackend();
  const goTo = (moment: string) =>
    backend.control.clock.advance({
      seconds: (Date.parse(`${moment}:00+07:00`) - backend.store.clock.now()) / 1000,
    });
  goTo(time);
  await clearCustomer();
  await signInAs(name);
  await initStockAccounts();
  const { result } = await renderHook(() => ({
    message: useFRSDepositMessage(),
    balance: useFRSAccountBalance(),
    assets: useFRSOrderMSAssets(),
    proportion: useFRSProportion(),
  }));
  const read = async () => {
    await act(async () => {
      const { balance, assets, proportion } = result.current;
      await Promise.all([balance.fetchData(), assets.fetchData(), proportion.fetchData()]);
    });
    const { balance, assets, proportion } = result.current;
    return {
      cash: assets.cashHolding?.buying_power,
      total: balance.balance.total_account_balance,
      growth: balance.balance.growth_amount,
      pending: assets.pendingTrans.map(({ total_pending_amount, commission }) => [
        total_pending_amount,
        commission,
      ]),
      shares: proportion.myStocks.map(({ code, quantity }) => [code, quantity]),
    };
  };
  const place = async (bidask_type: 'BUY' | 'SELL', instrument: string, quantity: number) => {
    const input = { bidask_type, instrument, quantity, pin_code: PIN, buying_power: 0, with_reward: false };
    const { data } = await client.mutate({
      mutation: PLACE_ORDER_BY_QUANTITY,
      variables: { input },
      context: { endPoint: EndPointContext.Stock },
    });
    return data?.place_order_by_quantity?.order?.id ?? '';
  };
  return { ...backend, hooks: result, goTo, read, place };
};

test('who opens an account buys with the money that a transfer brings, and sells half with a gain', async () => {
  const { control, hooks, read, place } = await open('new', '2027-03-10T10:00');
  expect(store.getState().stock.frsAccount.status).toBeNull();
  // The account is found although the answer gets lost.
  control.faults.add({ kind: 'lost', operation: 'create_frs_stock_account', times: 1 });
  await act(async () => {
    expect(await openFRSAccount('minhanh@tamberlow.example')).toBe(true);
    await hooks.current.message.getFRSDepositMessage();
  });
  expect(store.getState().stock.frsAccount.status).toBe('APPROVED');
  const content = `CHUYEN TIEN ${hooks.current.message.depositMessage}`;
  control.bank.creditTransfer({ accountNumber: COLLECTION_ACCOUNT, amount: 1_000_000, content });
  expect(await read()).toEqual({ cash: 1_000_000, total: 1_000_000, growth: 0, pending: [], shares: [] });

  control.stocks.setPrice({ code: 'HPG', price: 25_000 });
  await place('BUY', 'HPG', 20);
  expect(await read()).toMatchObject({ cash: 499_250, total: 999_250, growth: 0, shares: [['HPG', 20]] });
  control.stocks.setPrice({ code: 'HPG', price: 27_000 });
  expect(await read()).toMatchObject({ cash: 499_250, total: 1_039_250, growth: 40_000 });
  expect(await initPortfolio()).toMatchObject({ stock_total_balance: 1_039_250, stock_total_growth: 40_000 });
  await place('SELL', 'HPG', 10);
  // 270,000 đ less a fee of 405 đ and a tax of 270 đ.
  expect(await read()).toMatchObject({
    cash: 768_575,
    total: 1_038_575,
    growth: 20_000,
    shares: [['HPG', 10]],
  });
});

test('an order of the night is cancelled, and the next one is filled in the morning', async () => {
  const { control, goTo, read, place } = await open('firstShares', '2027-03-10T14:00');
  control.stocks.setPrice({ code: 'HPG', price: 25_000 });
  goTo('2027-03-10T21:00');
  const before = await read();
  const id = await place('BUY', 'HPG', 10);
  // It may cost up to the morning's ceiling.
  expect(await read()).toEqual({ ...before, cash: before.cash! - 267_901, pending: [[267_500, 401]] });
  await client.mutate({
    mutation: CANCEL_ORDER,
    variables: { order_id: id, pin_code: PIN },
    context: { endPoint: EndPointContext.Stock },
  });
  expect(await read()).toEqual(before);

  await place('BUY', 'HPG', 10);
  goTo('2027-03-11T09:16');
  // The session has ended by then.
  await clearCustomer();
  await signInAs('firstShares');
  const after = await read();
  expect(after).toMatchObject({ cash: before.cash! - 250_375, pending: [] });
  expect(after.shares).toContainEqual(['HPG', 10]);
});

test('one customer has all three accounts, another none', async () => {
  const { control, read } = await open('investor', '2027-03-10T14:00');
  const { result } = await renderHook(() => ({
    status: useStockAccountStatus(),
    broker: useWSAssets(),
    brokerShares: useWSPortfolio(),
    partner: useRodizoAssets(),
    partnerShares: useRodizoPortfolio(),
  }));
  const readOthers = () =>
    act(async () => {
      const { status, broker, brokerShares, partner } = result.current;
      await Promise.all([
        status.fetchAllAccount(),
        broker.fetchData(),
        brokerShares.fetchData(),
        partner.fetchData(),
      ]);
    });
  await readOthers();
  const { broker, brokerShares, partner } = result.current;
  expect(store.getState().stock).toMatchObject({
    frsAccount: { status: 'APPROVED' },
    wsAccount: { status: 'APPROVED' },
    rodizoAccount: { status: 'APPROVED', custody_code: expect.any(String) },
  });
  expect(broker.totalAmount).toBe(broker.buyingPower + broker.marketValue);
  expect(brokerShares.myStocks.map(({ proportion, code }) => proportion?.code === code)).toEqual([
    true,
    true,
  ]);
  expect(partner.listAccount.map((account) => account.sub_account_type)).toEqual(['NM', 'MG']);
  const own = await read();
  expect(await initPortfolio()).toMatchObject({
    stock_total_balance: own.total! + partner.totalOverview.totalMoney,
  });
  const [normal] = partner.listAccount;
  await act(async () => {
    const { myStocks = [] } =
      (await result.current.partnerShares.fetchData(normal?.sub_account_no ?? '')) ?? {};
    const worth = myStocks.reduce((sum, { price_data }) => sum + (price_data.total_current_value ?? 0), 0);
    expect(worth).toBe(normal?.market_value);
  });

  // What was read stands when the servers don't answer.
  control.faults.add({ kind: 'failing', path: '/graphql/' });
  await readOthers();
  expect(await read()).toEqual(own);
  expect(result.current.broker.totalAmount).toBe(broker.totalAmount);
  expect(result.current.partner).toMatchObject({ isError: true, listAccount: partner.listAccount });

  const stranger = await open('verified', '2027-03-10T14:00');
  await readOthers();
  expect(store.getState().stock).toMatchObject({ frsAccount: {}, wsAccount: { status: 'NEW' } });
  expect(await stranger.read()).toMatchObject({ cash: undefined, total: 0, shares: [] });
});

test('borrowed money counts alike in all totals, as long as it is owed', async () => {
  const { control, read } = await open('investor', '2027-03-10T14:00');
  control.stocks.setPrice({ code: 'FPT', price: 100_000 });
  const { result } = await renderHook(useRodizoAssets);
  const readPartner = async () => {
    await act(() => result.current.fetchData());
    const { totalMoney } = result.current.totalOverview;
    expect(await initPortfolio()).toMatchObject({ stock_total_balance: (await read()).total! + totalMoney });
    return totalMoney;
  };
  const before = await readPartner();
  const { id: customerId } = seededCustomers.investor;
  const { cash } = control.trading.records({ customerId, account: 'margin' });
  const quantity = Math.ceil(cash / 100_000) + 20;
  const order = { side: 'BUY', code: 'FPT', quantity, price: 100_000 } as const;
  control.trading.placeLimitOrder({ customerId, account: 'margin', ...order });
  expect(result.current.listAccount[1]?.total_loan).toBe(0);
  const total = await readPartner();
  const borrowed = result.current.listAccount[1]?.total_loan ?? 0;
  expect(borrowed).toBeGreaterThan(0);
  expect(total - before).toBe(borrowed - Math.ceil(quantity * 27));
});
