// A back end in which customers have something everywhere: for tests that look at all that there is.
import { PIN } from './everyField.ts';
import { buyAtFundPartner, openFundAccount } from './fund-partner/testing.ts';
import { createBuyOrder } from './funds/buying.ts';
import { campaignsOf, isOpen } from './group-saving/campaigns.ts';
import { noteNamed } from './identity/lookUps.ts';
import { signIn } from './identity/sessions.ts';
import { seededCustomers, type Backend, type Store } from './index.ts';
import { approveAccount } from './partner-savings/testing.ts';
import { stateOf } from './real-estate/records.ts';
import type { Endpoint } from './schema/read.ts';
import { ask, signature } from './testing.ts';
import { openWith } from './turns.ts';

export const OWNERS = ['investor', 'premium', 'shareholder'] as const;
export const STRANGER = 'invested';

export type Caller = keyof typeof seededCustomers | undefined;

export const idOf = (name: keyof typeof seededCustomers) => seededCustomers[name].id;

type Wish = [owner: (typeof OWNERS)[number], endpoint: Endpoint, wish: string];

/** What the owners buy, so that there is something of theirs everywhere. */
const wishesIn = (store: Store): Wish[] => {
  const { pid: campaign, productPid: product } = campaignsOf(store).find((one) => isOpen(store, one))!;
  const offer = stateOf(store).sellRequests.find(({ status }) => status === 'started')!;
  return [
    ['premium', 'app', `create_withdrawal(input: { amount: 100000, pin_code: "${PIN}" }) { id }`],
    [
      'premium',
      'app',
      `create_ts_account(input: { productPid: "ts-3m", amount: 5000000, rewardAmount: 0, paymentMethod: "bank_transfer", settlementType: "flexible_savings" }) { pid }`,
    ],
    [
      'premium',
      'app',
      `create_fs_gift_sa_account(input: { receiverId: "${idOf('shareholder')}", amount: 200000, message: "", relationship: "friend" }) { status }`,
    ],
    [
      'premium',
      'app',
      'create_mutual_fund_buy_order(input: { asset_id: "fund-mvsf", reward_amount: 0, buy_amount: 1000000 }) { id }',
    ],
    [
      'premium',
      'stock',
      'savings_open_contract(input: { product_id: "kafi-kf-90", amount: 5000000, payment_method: BANK_TRANSFER }) { error_message }',
    ],
    ['shareholder', 'app', `create_gs_group(input: { name: "Du lịch", campaignPid: "${campaign}" }) { pid }`],
    [
      'shareholder',
      'app',
      `create_gs_deposit(input: { groupPid: "GROUP", productPid: "${product}", amount: 1000000 }) { pid }`,
    ],
    [
      'premium',
      'stock',
      `insurance_issue_policy(input: { plan_id: "plan-motorbike", insurer_id: "insurer-pvi", effected_at: "2027-03-11T11:00:00+07:00", email: "a@tamberlow.example", duration_year: 1, payment_method: BANK_TRANSFER, extra_info_list: [{ code: VEHCILE_INSURANCE_DRIVER_NAME, value: "A1" } { code: COMMON_ADDRESS, value: "A1" } { code: VEHICLE_INSURANCE_VIN_NUMBER, value: "A1" } { code: VEHICLE_INSURANCE_REGISTRATION_PLATE, value: "A1" } { code: VEHICLE_INSURANCE_MOTOR_TYPE, value: "motor-over-50" }] }) { error_message }`,
    ],
    [
      'shareholder',
      'app',
      'create_sell_request(input: { investment_package: "re-package-510001", num_of_shares: 1, price: 9000000 }) { id }',
    ],
    [
      'premium',
      'app',
      `create_buy_request(input: { sell_request: "${offer.id}", num_of_shares: 1, price: ${offer.price} }) { id }`,
    ],
    [
      'premium',
      'app',
      'create_mutual_fund_sell_order(input: { account_id: "mf-account-1", sell_units: 1, receive_method: "flexible_savings" }) { id }',
    ],
    ['premium', 'app', 'place_gift_order(input: { giftId: "1", quantity: 1 }) { pid }'],
    ['investor', 'frs-stock', 'create_watch_list_category(name: "Ngân hàng") { error_message }'],
    [
      'investor',
      'frs-stock',
      'create_stock_pricing_alert(input: { stock_asset_id: "stock-fpt", type: PRICE, direction: INCREASE, frequency: EVERYDAY, alert_value: 900000 }) { error_message }',
    ],
    [
      'investor',
      'stock',
      `place_order_by_quantity(input: { bidask_type: SELL, instrument: "FPT", quantity: 1, pin_code: "${PIN}" }) { error_message }`,
    ],
    [
      'investor',
      'stock',
      `theme_place_basket_order(input: { theme_id: "theme-banks", amount: 3000000, bid_ask_type: BUY, pin_code: "${PIN}" }) { error_message }`,
    ],
    [
      'investor',
      'frs-stock',
      `create_frs_withdrawal_transaction_v2(input: { amount: 100000, pin_code: "${PIN}" }) { message }`,
    ],
  ];
};

export const tokenFor = ({ store }: Backend, name: Caller) => {
  const customer = name && store.customers.get(idOf(name));
  return customer ? signIn(store, customer, { app_instance_id: 'phone' }).access_token : '';
};

export const openFilled = async () => {
  const backend = openWith([]);
  const { control, store } = backend;
  for (const name of [...OWNERS, STRANGER] as const) {
    const customerId = idOf(name);
    for (const account of ['own', 'normal', 'margin', 'broker'] as const)
      control.trading.deposit({ customerId, account, amount: 40_000_000 });
    control.savings.grantReward({ customerId, amount: 1_000_000 });
    openFundAccount(backend, customerId);
    approveAccount(backend, customerId);
  }
  buyAtFundPartner(backend, idOf('investor'), 'dc-fund-dcds', 18_000_000);
  const fund = { fundId: 'fund-mvsf', amount: 1_000_000, rewardAmount: 0, isFromSavings: true };
  createBuyOrder(store, store.customers.get(idOf('premium'))!, fund);
  control.clock.advance({ minutes: 1 });
  for (const actor of ['exchange', 'payouts', 'funds']) control.outside.hold({ actor });
  noteNamed(store, idOf('premium'), seededCustomers.shareholder.phone);
  for (const [name, endpoint, wish] of wishesIn(store)) {
    const group = control.groupSaving.groups().at(-1)?.pid ?? '';
    const asked = { endpoint, token: tokenFor(backend, name), headers: signature() };
    const { data, error } = await ask(backend, `mutation { ${wish.replace('GROUP', group)} }`, asked);
    const refusal = error ?? Object.values<any>(data)[0].error_message;
    if (refusal) throw new Error(`${wish}: ${JSON.stringify(refusal)}`);
  }
  return backend;
};
