// Where customers ask for their money: what stands in the way is said at the first press, and the last savings can go.
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { initFundPartner } from '@/core/funds';
import { checkReKyc } from '@/core/kyc';
import { navigationRef, type RouteName } from '@/core/navigation';
import { getKYCState } from '@/core/session';
import { store } from '@/core/state';
import { setIsEnabledFRS } from '@/core/state/slices/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { typeDigits } from '@/testing/numberPad';
import { openApp, openScreens } from '@/testing/openApp';
import { buyAtFundPartner, openFundAccount } from '../../backend/fund-partner/testing';
import { seededCustomers } from '../../backend/index';
import { OUTSIDE } from '../../backend/ledger/ledger';
import { approveAccount, saveAtPartner } from '../../backend/partner-savings/testing';
import { savePaid } from '../../backend/savings/orders';
import { SCREENS } from './routes';

const { invested, investor, shareholder, verified } = seededCustomers;
/** A button's name may be spoken in place of its text. */
const HIDDEN = { includeHiddenElements: true };
const FUND = 'dc-fund-dcds';
let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  await clearCustomer();
  backend = connectBackend();
  backend.store.catchUp();
});

const subAccount = () =>
  backend.control.trading.records({ customerId: investor.id, account: 'normal' }).account.number;
const demand = () => {
  for (const { id: customerId } of [invested, investor, shareholder])
    backend.control.kyc.demand({ customerId, reason: 'idcard_expired' });
};
const openOne = async (name: RouteName, params?: object, next: RouteName[] = []) => {
  await SCREENS[name]!.preload?.();
  const open: [string, object?][] = [['HomeTabBar'], [name, params]];
  await openApp({ routes: { [name]: SCREENS[name] }, open, others: next });
};

test('savings at the partner are held by a new identity check: the first press says so', async () => {
  approveAccount(backend, invested.id);
  const { id: contractId } = saveAtPartner(backend, invested.id, 'kafi-kf-90', 5_000_000);
  await signInAs('invested');
  demand();
  await checkReKyc();
  await openOne('SavingsKafiContractDetailScreen', { contractId });
  await fireEvent.press(await screen.findByText('Rút tiền', HIDDEN));
  expect(await screen.findByText('Xác minh lại danh tính')).toBeTruthy();
  expect(openScreens()).toEqual(['HomeTabBar', 'SavingsKafiContractDetailScreen']);
});

/** Signs in as somebody who has money there, and answers the screen on which they ask for it. */
type Begin = () => Promise<[name: RouteName, params?: object]>;

const PLACES: Record<string, [button: string, next: RouteName, Begin]> = {
  'money at the partner firm': [
    'Xác nhận',
    'STRodizoOTPInputScreen',
    async () => {
      await signInAs('investor');
      return ['STRodizoWithdrawConfirmScreen', { subAccountNo: subAccount(), amount: 100_000 }];
    },
  ],
  'money in the own stock account': [
    'Rút về ngân hàng',
    'STFRSWithdrawal',
    async () => {
      backend.control.trading.deposit({ customerId: invested.id, account: 'own', amount: 1_000_000 });
      await signInAs('invested');
      store.dispatch(setIsEnabledFRS(true));
      return [
        'STPortfolioDetailScreen',
        { accountType: StockAccount.FRS, tabIndex: FRSPortfolioTabIndex.assets },
      ];
    },
  ],
  'units at the fund partner': [
    'Bán',
    'MFDCSellInputScreen',
    async () => {
      openFundAccount(backend, invested.id);
      buyAtFundPartner(backend, invested.id, FUND, 2_000_000);
      await signInAs('invested');
      await initFundPartner();
      return ['MFDCAccountDetailScreen', { fundId: FUND }];
    },
  ],
  'shares of a building': [
    'Rao bán',
    'RETradingInvestmentToSellScreen',
    async () => {
      await signInAs('shareholder');
      return ['RETradingScreen'];
    },
  ],
};

test.each(Object.keys(PLACES))('no identity check holds %s', async (place) => {
  const [button, next, begin] = PLACES[place]!;
  const [name, params] = await begin();
  demand();
  await Promise.all([getKYCState(), checkReKyc()]);
  await openOne(name, params, [next]);
  if (place === 'money in the own stock account') await fireEvent.press(await screen.findByText('Nạp/rút'));
  await fireEvent.press(await screen.findByText(button, HIDDEN));
  await waitFor(() => expect(openScreens().at(-1)).toBe(next));
});

test('flexible savings: a rest below the least is offered as a whole', async () => {
  const next = 'FSWithdrawConfirmScreen';
  await signInAs('verified');
  const customer = backend.store.customers.get(verified.id)!;
  savePaid(backend.store, customer, { from: OUTSIDE, amount: 8_000, memo: 'rest' });
  await openOne('FSWithdrawInputScreen', {}, [next]);
  await screen.findByText('8,000');
  await typeDigits('5');
  await fireEvent.press(screen.getByText('Tiếp tục'));
  expect(screen.getByText(/toàn bộ: 8,000 đ/)).toBeTruthy();
  await fireEvent.press(screen.getAllByTestId(/\.keyboard_item\.touch_area$/).at(-1)!);
  await fireEvent.press(screen.getByText('8,000'));
  await fireEvent.press(screen.getByText('Tiếp tục'));
  await waitFor(() => expect(openScreens().at(-1)).toBe(next));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ amount: 8_000 });
});
