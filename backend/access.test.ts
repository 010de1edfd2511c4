// Every field of every schema, called by nobody and by another customer with the ids of customers who have something. The
// list comes from the schemas, so new fields are in it. An id opens a field when the answer differs from that for an id
// that nobody has. Which ids open which fields is found by their owners; strangers try the same ones.
import { deserialize } from 'node:v8';
import { types } from 'node:util';
import { getNamedType, parse, subscribe } from 'graphql';
import { domains } from './domains.ts';
import { fields, PIN, schemaOf, select, takesId, UNKNOWN, writeCall, type Called } from './everyField.ts';
import { createContext } from './frame/context.ts';
import type { Domain } from './frame/domain.ts';
import { MOST_NAMES } from './frame/questions.ts';
import { openFundAccount } from './fund-partner/testing.ts';
import { campaignsOf, isOpen } from './group-saving/campaigns.ts';
import { seededCustomers, type Backend } from './index.ts';
import { signIn } from './identity/sessions.ts';
import { approveAccount } from './partner-savings/testing.ts';
import type { Endpoint } from './schema/read.ts';
import { stocks } from './stocks/market/stocks.ts';
import { ask, signature } from './testing.ts';
import { openWith } from './turns.ts';

const OWNERS = ['investor', 'premium', 'shareholder'] as const;
const STRANGER = 'invested';

type Caller = keyof typeof seededCustomers | undefined;
const CONTACTS = OWNERS.flatMap((name) => [seededCustomers[name].phone, seededCustomers[name].email]);

/** Whoever has a group's link joins it. */
const JOIN = 'add_member_to_gs_group';

/** What is told to whoever has been given an id. */
const GIVEN_OUT = [
  // Whose a phone number is, and that it is taken.
  /^(check_is_mavelo_user|get_mavelo_users_from_contacts|get_referrer|validate_referral_code|validate_referral_code_v2) 0\d+$/,
  /^(apply_referral_code|sign_up_via_create_gift|send_\w+|update_my_\w+|reset_\w+) 0\d+$/,
  /^(check_is_mavelo_user|sign_up_via_create_gift) customer-/,
  /^(create_fs_gift_sa_account|get_gift_sa_remaining_amount) customer-/,
  // Gifts and groups open by their links.
  /^get_gift_sa_account ([\da-f-]{36}|0\d+)$/,
  / gsg-/,
  /^gs_group (gsa-|customer-|\d+$)/,
  // Shares of buildings are offered to everybody.
  /[ /]re-sell-/,
  /^sell_request (re-package|customer)-/,
];

const idOf = (name: keyof typeof seededCustomers) => seededCustomers[name].id;

type Wish = [owner: (typeof OWNERS)[number], endpoint: Endpoint, wish: string];

/** What the owners buy, so that there is something of theirs everywhere. */
const wishesIn = (campaign: string, product: string): Wish[] => [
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

const tokenFor = ({ store }: Backend, name: Caller) => {
  const customer = name && store.customers.get(idOf(name));
  return customer ? signIn(store, customer, { app_instance_id: 'phone' }).access_token : '';
};

const start = async () => {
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
  for (const actor of ['exchange', 'payouts', 'funds']) control.outside.hold({ actor });
  const { pid, productPid } = campaignsOf(store).find((one) => isOpen(store, one))!;
  for (const [name, endpoint, wish] of wishesIn(pid, productPid)) {
    const group = control.groupSaving.groups().at(-1)?.pid ?? '';
    const asked = { endpoint, token: tokenFor(backend, name), headers: signature() };
    const { data, error } = await ask(backend, `mutation { ${wish.replace('GROUP', group)} }`, asked);
    const refusal = error ?? Object.values<any>(data)[0].error_message;
    if (refusal) throw new Error(`${wish}: ${JSON.stringify(refusal)}`);
  }
  return backend;
};

/** What strangers use up is counted by stranger, and what they send arrives. */
const PASSING = /^(identity\.(sessions|codes|guesses|messages|knownDevices)|frame\.|notifications|push)/;

const ID = /^(id|pid|uid|phone|number)$/;
/** Shorter ones stand in other texts by chance. */
const SHORTEST_SECRET = 10;
const isListed = (code: string) => stocks.some((stock) => stock.code === code);

/** All that a back end keeps of the owners: their records as texts, and an id of each kind with its owner. */
const readKept = (backend: Backend) => {
  const { states, customers } = deserialize(backend.snapshot()) as Record<string, Map<string, unknown>>;
  const owners = new Set<unknown>(OWNERS.map(idOf));
  const records = new Set<string>();
  const ids = new Map<string, { id: string; owner: unknown }>();
  const secrets = new Set<string>(CONTACTS);
  const walk = (place: string, value: unknown, owner?: unknown, isRecorded = false): void => {
    if (typeof value !== 'object' || !value) return;
    if (types.isMap(value)) {
      for (const [key, one] of value) walk(place, one, owners.has(key) ? key : owner, isRecorded);
      return;
    }
    if (types.isSet(value) || Array.isArray(value)) {
      for (const one of value) walk(place, one, owner, isRecorded);
      return;
    }
    const whose = Object.values(value).find((one) => owners.has(one)) ?? owner;
    if (whose && !isRecorded) records.add(`${place} ${JSON.stringify(value)}`);
    for (const [key, one] of Object.entries(value)) {
      const kind = `${place}.${key} ${(value as { kind?: string }).kind}`;
      if (whose && typeof one === 'string' && ID.test(key) && !isListed(one)) {
        if (one.length >= SHORTEST_SECRET) secrets.add(one);
        if (!ids.has(kind)) ids.set(kind, { id: one, owner: whose });
      }
      walk(`${place}.${key}`, one, whose, isRecorded || !!whose);
    }
  };
  walk('customers', customers);
  for (const [name, state] of states!) walk(name, state, undefined, PASSING.test(name));
  return {
    records,
    secrets: [...secrets],
    ids: [...new Map([...ids.values()].map((one) => [one.id, one])).values()],
  };
};

// Thousands of refusals: none of them needs to know where it was made.
Error.stackTraceLimit = 0;

/** New in every answer. */
const PASSING_PARTS = /[\da-f]{8}-[\da-f-]{27}|\d+/g;

/** Whether a subscription lets somebody in. */
const follow = async ({ store }: Backend, caller: Caller, called: Called, id: string) => {
  const customer = (caller && store.customers.get(idOf(caller))) ?? null;
  const followed = await subscribe({
    schema: schemaOf(called.endpoint),
    document: parse(`subscription { ${writeCall(called, id)} { __typename } }`),
    contextValue: createContext(store, new Request('http://localhost:4000'), { session: null, customer }),
  });
  if (!(Symbol.asyncIterator in followed)) return 'refused';
  await followed.return(undefined);
  return 'followed';
};

/** What a field answers for each id, without the id itself. */
const answersOf = async (
  backend: Backend,
  caller: Caller,
  called: Called,
  ids: string[],
): Promise<string[]> => {
  const { endpoint, kind, field } = called;
  if (kind === 'subscription')
    return Promise.all(takesId(called) ? ids.map((id) => follow(backend, caller, called, id)) : []);
  if (ids.length > MOST_NAMES) {
    const first = await answersOf(backend, caller, called, ids.slice(0, MOST_NAMES));
    return [...first, ...(await answersOf(backend, caller, called, ids.slice(MOST_NAMES)))];
  }
  const selected = select(field.type);
  const calls = ids.map((id, index) => `a${index}: ${writeCall(called, id)} ${selected && '{ ...Told }'}`);
  const told = selected && `fragment Told on ${getNamedType(field.type).name} ${selected}`;
  const asked = { endpoint, token: tokenFor(backend, caller), headers: signature() };
  const { data, errors = [] } = await ask(backend, `${kind} { ${calls.join('\n')} } ${told}`, asked);
  if (data === undefined) throw new Error(`${field.name}: ${errors[0]?.message}`);
  // One refusal empties the whole answer when a field can't be null.
  if (!data && ids.length > 1)
    return (await Promise.all(ids.map((id) => answersOf(backend, caller, called, [id])))).flat();
  return ids.map((id, index) => {
    const refusals = errors.filter(({ path }) => path?.[0] === `a${index}`).map(({ message }) => message);
    return JSON.stringify([data?.[`a${index}`], refusals]).replaceAll(id, '');
  });
};

/** The ids that open a field, and which of the owners' secrets it tells without being asked for them. */
const findOpen = async (
  backend: Backend,
  caller: Caller,
  called: Called,
  { ids, secrets = [] }: { ids: string[]; secrets?: string[] },
) => {
  const answers = await answersOf(backend, caller, called, [UNKNOWN, ...ids, UNKNOWN]);
  const [first, ...others] = answers.map((answer) => answer.replace(PASSING_PARTS, ''));
  // An answer that is new each time says nothing of the id.
  const isStable = others.pop() === first;
  return {
    open: ids.filter((_, index) => isStable && others[index] !== first),
    told: secrets.filter((secret) => answers.some((answer) => answer.includes(secret))),
  };
};

/** What opens only for its owner, at the least. */
const OWNED = `
  buy_order mutual_fund_account create_mutual_fund_sell_order confirm_payment investment_package deposit_withdraw
  ts_account ts_transaction preview_ts_withdrawal update_ts_account create_ts_withdrawal confirm_ts_payment
  gs_transaction confirm_gs_payment preview_gs_withdrawal create_gs_withdrawal vo_point_transaction
  create_sell_request cancel_sell_request pay_installment insurance_policy
  savings_contract savings_transaction savings_termination_info savings_withdrawal_info savings_withdraw_contract
  saving_withdraw_contract saving_settle_contract savings_sign_document savings_check_otp savings_partner_otp
  savings_contract_status_changed savings_transaction_status_changed group_order_status_changed
  order cancel_order cancel_frs_gtc_order cancel_ato_atc_order theme_basket_group_order
  watch_list_category update_watch_list_category delete_watch_list_category delete_stock_pricing_alerts
  get_frs_partner_conversion_request create_frs_partner_cash_conversion create_frs_partner_stock_conversion
  st_partner_sub_account_asset_detail st_partner_sub_account_portfolio st_partner_sub_account_transactions
  st_partner_order_history st_partner_open_order_history st_partner_internal_stock_transfer_history
  st_partner_send_withdrawal_otp st_partner_transfer_cash_internal st_partner_transfer_internal_stock`;

const routes = Object.values<Domain>(domains)
  .flatMap(({ routes: own }) => Object.entries(own ?? {}))
  // A document for everybody is written anew each time.
  .filter(([prefix]) => !prefix.endsWith('.pdf'));

/** What each route answers when its address names an id, without the id itself. */
const pagesOf = (backend: Backend, caller: Caller, id: string) =>
  Promise.all(
    routes.map(async ([prefix, route]) => {
      const path = `${prefix.replace(/\/$/, '')}/${id}?id=${id}&customer=${id}`;
      const headers = { authorization: caller ? `Bearer ${tokenFor(backend, caller)}` : '' };
      const response = await route(new Request(`http://localhost:4000${path}`, { headers }), backend.store);
      // Whoever follows something is told later.
      const isStream = response.headers.get('content-type') === 'text/event-stream';
      const text = isStream ? '' : await response.text();
      return { path, answer: `${response.status} ${text}`.replaceAll(id, '') };
    }),
  );

const findPages = async (backend: Backend, caller: Caller, ids: string[]) => {
  const unknown = await pagesOf(backend, caller, UNKNOWN);
  const pages = await Promise.all(ids.map((id) => pagesOf(backend, caller, id)));
  return pages
    .flatMap((ofId) => ofId.filter(({ answer }, index) => answer !== unknown[index]!.answer))
    .map(({ path }) => path);
};

const isGivenOut = (found: string) => GIVEN_OUT.some((pattern) => pattern.test(found));

test('nobody opens what belongs to another customer', async () => {
  const backend = await start();
  const { records, ids, secrets } = readKept(backend);
  const owners = openWith([], { snapshot: backend.snapshot() });
  const opened = new Map<Called, string[]>(fields.map((called) => [called, []]));
  for (const owner of OWNERS) {
    const own = ids.flatMap((one) => (one.owner === idOf(owner) ? one.id : []));
    for (const called of fields.filter(takesId))
      opened.get(called)!.push(...(await findOpen(owners, owner, called, { ids: own })).open);
  }
  const names = new Set([...opened].flatMap(([{ field }, open]) => (open.length ? field.name : [])));
  expect(OWNED.split(/\s+/).filter((name) => name && !names.has(name))).toEqual([]);

  const all = ids.map(({ id }) => id);
  const found: string[] = [];
  for (const caller of [undefined, STRANGER] as const) {
    for (const [called, known] of opened) {
      if (called.field.name === JOIN) continue;
      // What changes something may do so without a word.
      const isSilent = !known.length && called.kind === 'mutation' && takesId(called);
      const { open, told } = await findOpen(backend, caller, called, {
        ids: isSilent ? all : known,
        secrets,
      });
      found.push(...[...open, ...told].map((one) => `${called.field.name} ${one}`));
    }
    found.push(...(await findPages(backend, caller, all)));
  }
  expect(found.filter((one) => !isGivenOut(one))).toEqual([]);
  const after = readKept(backend).records;
  expect([...records].filter((record) => !after.has(record))).toEqual([]);
});
