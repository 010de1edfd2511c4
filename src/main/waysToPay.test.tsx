import { act, fireEvent, screen } from '@testing-library/react-native';
import { client } from '@/core/graphql';
import { fetchInsuranceData, getInsurancePolicyExtractInsurer } from '@/core/insurance';
import { visitAgain } from '@/core/reading';
import { loadSavingProducts } from '@/core/savings';
import { GET_BASIC_USER_INFO } from '@/core/session';
import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { updateGSDepositInformation } from '@/core/state/slices/gs';
import { updatePurchaseInfo } from '@/core/state/slices/ts';
import { groupSavingRoutes } from '@/apps/group-saving/routes';
import { insuranceRoutes } from '@/apps/insurance/routes';
import { mutualFundRoutes } from '@/apps/mutual-fund/routes';
import { termSavingRoutes } from '@/apps/term-saving/routes';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { createBuyOrder } from '../../backend/funds/buying';
import { createGroup } from '../../backend/group-saving/groups';
import { seededCustomers } from '../../backend/index';
import '@/apps/group-saving/screens/GSConfirmDepositScreen';
import '@/apps/insurance/screens/ISMotorConfirmationScreen';
import '@/apps/mutual-fund/screens/MFBuyConfirmScreen';
import '@/apps/term-saving/screens/TSConfirmPurchaseScreen';

const AMOUNT = 2_000_000;
const { id } = seededCustomers.invested;
let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('invested');
  const { data } = await client.query({ query: GET_BASIC_USER_INFO });
  store.dispatch(updateUserInfo(data?.me));
});

/** Fills in each purchase up to its confirmation. */
const purchases = {
  TSConfirmPurchaseScreen: async () => {
    await loadSavingProducts();
    store.dispatch(updatePurchaseInfo({ amount: AMOUNT, productPid: 'ts-6m', productType: 'ts' }));
  },
  GSConfirmDepositScreen: async () => {
    const customer = backend.store.customers.get(id)!;
    const { pid: groupPid } = createGroup(backend.store, customer, {
      name: 'Hội',
      campaignPid: 'gsc-travel-1',
    });
    store.dispatch(updateGSDepositInformation({ groupPid, productPid: 'gsp-travel-1', amount: AMOUNT }));
  },
  MFBuyConfirmScreen: async () => ({ id: 'fund-mvsf', amount: AMOUNT }),
  ISMotorConfirmationScreen: async () => {
    await fetchInsuranceData();
    const plans = getInsurancePolicyExtractInsurer(store.getState().insurance.insuranceVehiclePolicyPlanMap);
    return { insurancePlan: plans.find((plan) => plan.id === 'plan-motorbike'), paymentAmount: AMOUNT };
  },
};
type Name = keyof typeof purchases;
const names = Object.keys(purchases) as Name[];

const open = async (name: Name) => {
  const params = await purchases[name]();
  await openApp({
    routes: { ...groupSavingRoutes, ...insuranceRoutes, ...mutualFundRoutes, ...termSavingRoutes },
    open: [['HomeTabBar'], [name, params ?? {}]],
    others: ['PaymentInfoScreen'],
  });
};

const MONEY = /create_ts_account|create_gs_deposit|create_mutual_fund_buy_order|issue_policy/;
const orders = () => backend.sent.map(({ body }) => body).filter((body) => MONEY.test(body));
const confirm = async () => {
  await fireEvent.press(screen.getByText('Xác nhận'));
  await settled(backend);
};
const chooseBank = () =>
  fireEvent.press(screen.getByTestId('payment_method_selection_bank_transfer.touch_area'));
const FROM_SAVINGS = /"flexible_savings"|"FLEXIBLE_SAVINGS"|savings_amount":/;

test.each(names)('%s: who reads “bank” pays by bank, however late the balance comes', async (name) => {
  const balance = backend.holdAnswer({ operation: 'fs_withdrawable_amount' });
  await open(name);
  await balance.arrived;
  await fireEvent.press(screen.getByText('Xác nhận'));
  expect(orders()).toEqual([]);
  await chooseBank();
  await act(async () => balance.answer());
  await settled(backend);
  await act(async () => visitAgain());
  await settled(backend);
  await confirm();
  expect(orders()).toHaveLength(1);
  expect(orders()[0]!.replace(/"settlementType":"\w+"/, '')).not.toMatch(FROM_SAVINGS);
});

test.each(names)('%s: savings that were spent elsewhere leave the choice to the customer', async (name) => {
  await open(name);
  await settled(backend);
  const { store: books } = backend;
  const spent = { fundId: 'fund-mvsf', amount: 11_000_000, rewardAmount: 0, isFromSavings: true };
  createBuyOrder(books, books.customers.get(id)!, spent);
  // What is left would still pay the smallest policy.
  const refusal = { kind: 'refusing', message: 'balance_not_enough', times: 1 } as const;
  backend.control.faults.add({ ...refusal, operation: 'insurance_issue_policy' });
  await confirm();
  expect(orders()).toEqual([expect.stringMatching(FROM_SAVINGS)]);
  await confirm();
  expect(orders()).toHaveLength(1);
  await chooseBank();
  await confirm();
  expect(orders()).toHaveLength(2);
});
