// Where customers ask for their money: what stands in the way is said at the first press, and the last savings can go.
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { initFundPartner } from '@/core/funds';
import { checkReKyc } from '@/core/kyc';
import { navigationRef, type RouteName } from '@/core/navigation';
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

test('no identity check holds the money at the partner firm', async () => {
  await signInAs('investor');
  demand();
  await checkReKyc();
  const next = 'STRodizoOTPInputScreen';
  await openOne('STRodizoWithdrawConfirmScreen', { subAccountNo: subAccount(), amount: 100_000 }, [next]);
  await fireEvent.press(await screen.findByText('Xác nhận'));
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
