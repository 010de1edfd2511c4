// Who has to prove their identity anew learns it where they ask for their money, not after the last step.
import { fireEvent, screen } from '@testing-library/react-native';
import { RodizoPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { initFundPartner } from '@/core/funds';
import { checkReKyc } from '@/core/kyc';
import type { RouteName } from '@/core/navigation';
import { store } from '@/core/state';
import { setIsEnabledRodizoWithdrawal } from '@/core/state/slices/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { buyAtFundPartner, openFundAccount } from '../../backend/fund-partner/testing';
import { seededCustomers } from '../../backend/index';
import { approveAccount, saveAtPartner } from '../../backend/partner-savings/testing';
import { SCREENS } from './routes';

const { invested, investor, shareholder } = seededCustomers;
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
const openOne = async (name: RouteName, params?: object) => {
  await SCREENS[name]!.preload?.();
  await openApp({ routes: { [name]: SCREENS[name] }, open: [['HomeTabBar'], [name, params]] });
};

/** Signs in as somebody who has money there, and answers the screen on which they ask for it. */
type Begin = () => Promise<[name: RouteName, params?: object]>;

const PLACES: Record<string, [button: string, Begin]> = {
  'savings at the partner': [
    'Rút tiền',
    async () => {
      approveAccount(backend, invested.id);
      const { id: contractId } = saveAtPartner(backend, invested.id, 'kafi-kf-90', 5_000_000);
      await signInAs('invested');
      return ['SavingsKafiContractDetailScreen', { contractId }];
    },
  ],
  'units at the fund partner': [
    'Bán',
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
    async () => {
      await signInAs('shareholder');
      return ['RETradingScreen'];
    },
  ],
  'money at the partner firm': [
    'Rút tiền',
    async () => {
      await signInAs('investor');
      store.dispatch(setIsEnabledRodizoWithdrawal(true));
      const [accountId, tabIndex] = [subAccount(), RodizoPortfolioTabIndex.assets];
      return ['STPortfolioDetailScreen', { accountType: StockAccount.RODIZO, tabIndex, accountId }];
    },
  ],
};

test.each(Object.keys(PLACES))('%s: the first press says so', async (place) => {
  const [button, begin] = PLACES[place]!;
  const [name, params] = await begin();
  demand();
  await checkReKyc();
  await openOne(name, params);
  await fireEvent.press(await screen.findByText(button, HIDDEN));
  expect(await screen.findByText('Xác minh lại danh tính')).toBeTruthy();
  expect(openScreens()).toEqual(['HomeTabBar', name]);
});

test('who is asked for it after that reads why the partner firm refuses', async () => {
  await signInAs('investor');
  demand();
  await openOne('STRodizoWithdrawConfirmScreen', { subAccountNo: subAccount(), amount: 100_000 });
  await fireEvent.press(await screen.findByText('Xác nhận'));
  expect(await screen.findByText('Bạn cần xác minh danh tính trước khi tiếp tục.')).toBeTruthy();
});
