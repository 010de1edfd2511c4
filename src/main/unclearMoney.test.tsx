// Every step that moves money loses its answer, and the look for what became of it; then the customer closes the app, and
// wishes for the same again. They are asked whether they want it once more. The books are the judge.
import { parse } from 'graphql';
import { createWithdrawal as withdrawFlexible } from '@/apps/flexible-saving/api/withdrawals';
import { placeFlexibleRedemptionOrder, placeFlexibleSubcriptionOrder } from '@/apps/fund-partner/api/orders';
import { createFsGift } from '@/apps/gift/api/composing';
import { createDeposit as saveInGroup } from '@/apps/group-saving/api/money';
import { issuePolicy } from '@/apps/insurance/api/purchase';
import { createBuyOrder, createSellOrder } from '@/apps/mutual-fund/api/orders';
import { openContract } from '@/apps/partner-savings/api/contracts';
import { confirmByCode, withdrawByPin } from '@/apps/partner-savings/api/withdrawals';
import { savingsWithdrawContract } from '@/apps/partner-savings/logic/savingsWithdrawContract';
import { createBuyRequest } from '@/apps/real-estate/api/market';
import { cancelRequest } from '@/apps/real-estate/api/requests';
import { createSellRequest } from '@/apps/real-estate/api/resale';
import { sendWithdrawalCode } from '@/apps/securities-accounts/api/money';
import { confirmWithdrawal, transferCash, transferStock } from '@/apps/securities-accounts/api/moves';
import { placeBrokerOrder } from '@/apps/stock-broker/api/placing';
import { placeOrder } from '@/apps/stock-orders/api/placing';
import { placeTransaction } from '@/apps/stock-orders/api/placingTransactions';
import { placeBasketOrder } from '@/apps/stock-themes/api/orders';
import { depositFromSavings, withdrawToBank, withdrawToSavings } from '@/apps/stock-transfers/api/cashMoves';
import { startConversion } from '@/apps/stock-transfers/api/conversions';
import { createWithdrawal as withdrawTerm, PREVIEW_TS_WITHDRAWAL } from '@/apps/term-saving/api/withdrawals';
import { placeGiftOrder } from '@/apps/tier/api/exchange';
import { depositBankTransfer, withdrawBankTransfer } from '@/apps/wallet-mode/api/savings';
import { initFundPartner } from '@/core/funds';
import { appGraphql, client, recallWishes, registerClientServices, type Repeated } from '@/core/graphql';
import { createSavingAccount } from '@/core/savings';
import { store as appStore } from '@/core/state';
import { setIsEnabledFRS } from '@/core/state/slices/stock';
import { requestBrokerCode } from '@/core/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { signInToWallet, walletCodeFor, WALLET_PHONE } from '@/testing/wallet';
import { SHARED_ACCOUNT } from '../../backend/bank/accounts';
import { DAY } from '../../backend/frame/workingDays';
import { buyAtFundPartner, openFundAccount } from '../../backend/fund-partner/testing';
import { createBuyOrder as buyFund } from '../../backend/funds/buying';
import { createGroup } from '../../backend/group-saving/groups';
import { noteNamed } from '../../backend/identity/lookUps';
import { seededCustomers } from '../../backend/index';
import { approveAccount, saveAtPartner } from '../../backend/partner-savings/testing';
import { packagesOf, stateOf as realEstate } from '../../backend/real-estate/records';
import { createOrder, payOrder } from '../../backend/savings/orders';
import { FLEXIBLE_OFFER } from '../../backend/savings/products';
import { beginTerm, termAccountsOf } from '../../backend/savings/term';
import { ENDPOINTS, readTypeDefs } from '../../backend/schema/read';
import { priceOf } from '../../backend/stocks/market/prices';
import { stateOf as stocks, sumOf, type AccountKind } from '../../backend/stocks/trading/records';
import { movePoints } from '../../backend/tiers/points';
import { vouchersOf } from '../../backend/tiers/vouchers';
import { walletCalls } from '../../backend/wallet/index';
import { keepBank } from '../../backend/wallet/people';
import { transactionsOf } from '../../backend/wallet/records';

const PIN = '135790';
let typedPin = PIN;
/** The first one has changed what the app fills in by itself. */
let isLater = false;
const filledIn = <Value,>(first: Value, later: Value) => (isLater ? later : first);
const MILLION = 1_000_000;
const REWARD = 10_000;
const DC_FUND = 'dc-fund-dcds';
const K90 = 'kafi-kf-90';
const { firstShares, invested, investor, premium, shareholder } = seededCustomers;
const customerId = invested.id;

/** What the customer is asked, and what they answer. */
const asked: Repeated[] = [];
let wantsMore = false;
registerClientServices({
  askForMore: async (first) => {
    asked.push(first);
    return wantsMore;
  },
});

let backend: ReturnType<typeof connectBackend>;
const customer = () => backend.store.customers.get(customerId)!;
const later = (seconds = 60) => backend.control.clock.advance({ seconds });
const codeFor = ({ phone }: { phone: string }) => backend.control.identity.sentCode({ to: phone }) ?? '';
const trading = (account: AccountKind, of: string = investor.id) =>
  backend.control.trading.records({ customerId: of, account });
const subAccounts = () => [trading('normal').account.number, trading('margin').account.number] as const;
const atKafi = () => backend.control.partnerSavings.records({ customerId });
const takenOut = () => atKafi().transactions.filter(({ confirmedAt }) => confirmedAt).length;
const atFundPartner = () => backend.control.fundPartner.records({ customerId });
const property = () => realEstate(backend.store);

const CHECK_PIN = appGraphql(`
  mutation ($pin: String) { validate_pin_code(input: { pin_code: $pin }) { valid } }
`);

interface Step {
  as?: keyof typeof seededCustomers;
  /** What has to be there before. */
  prepare?: () => unknown;
  wish: () => Promise<unknown>;
  /** What has to happen before the next one can be wished for, beside some time. */
  clear?: () => unknown;
  /** How often the books have it. */
  count: () => number;
  /** It is refused later on, or cancelled. */
  end?: () => unknown;
  /** Nobody can have it twice: whoever wishes for it again gets the first one. */
  isOnce?: boolean;
}

const savingsOrders = () => backend.control.savings.orders({ customerId }).length;
const fundOrders = () => backend.control.funds.orders({ customerId }).length;

const stockOrder = (
  place: typeof placeOrder | typeof placeTransaction,
  type: 'quantity' | 'amount',
): Step => ({
  as: 'investor',
  wish: () =>
    place({
      stock_code: 'FPT',
      orderType: 'Buy',
      type,
      value: type === 'amount' ? 100_000 : 0.5,
      with_reward: filledIn(true, false),
      buying_power: trading('own').cash,
      pin_code: typedPin,
    }),
  count: () => trading('own').orders.length,
});

/** Money that comes into or leaves the own stock account, so much at a time. */
const ownCash = (amount: number, wish: Step['wish']): Step => ({
  as: 'firstShares',
  prepare: () => {
    const { store } = backend;
    const saver = store.customers.get(firstShares.id)!;
    const order = createOrder(store, saver, { kind: 'fs', productPid: FLEXIBLE_OFFER.id, amount: MILLION });
    payOrder(store, saver, order, order.content);
    appStore.dispatch(setIsEnabledFRS(true));
  },
  wish,
  count: () => trading('own', firstShares.id).cash / amount,
});

/** The same at the partner. */
const partnerCash = (amount: number, wish: Step['wish']): Step => ({
  as: 'investor',
  wish,
  count: () => trading('normal').cash / amount,
});

const VEHICLE = [
  ['VEHCILE_INSURANCE_DRIVER_NAME', 'A'],
  ['COMMON_ADDRESS', 'A'],
  ['VEHICLE_INSURANCE_VIN_NUMBER', 'A1'],
  ['VEHICLE_INSURANCE_REGISTRATION_PLATE', 'A1'],
  ['VEHICLE_INSURANCE_MOTOR_TYPE', 'motor-over-50'],
] as const;

const PAYEE = { bankCode: 'Vietcombank', accountNumber: '0123456789' };

let termWithdrawal: Omit<Parameters<typeof withdrawTerm>[0], 'pinCode'>;

/** By the operation that moves the money. */
const STEPS: Record<string, Step> = {
  create_package: {
    wish: () =>
      createSavingAccount({
        productType: 'fs',
        productPid: 'offer-flexible-2026',
        amount: MILLION,
        rewardAmount: filledIn(REWARD, 0),
      }),
    count: savingsOrders,
  },
  create_ts_account: {
    wish: () =>
      createSavingAccount({
        productPid: 'ts-6m',
        amount: MILLION,
        rewardAmount: filledIn(REWARD, 0),
        paymentMethod: filledIn('flexible_savings', 'bank_transfer'),
        settlementType: filledIn('flexible_savings', 'term_savings'),
        settlementProductPid: filledIn(undefined, 'ts-6m'),
      }),
    count: savingsOrders,
  },
  create_withdrawal: {
    wish: () => withdrawFlexible({ amount: MILLION, pin_code: typedPin }),
    count: () => backend.control.savings.withdrawals({ customerId }).length,
    end: () => {
      const { savings } = backend.control;
      savings.rejectWithdrawal(savings.withdrawals({ customerId }).at(-1)!);
    },
  },
  create_ts_withdrawal: {
    prepare: async () => {
      const account = termAccountsOf(backend.store, customerId)[0]!;
      // What it has earned grows at one moment of the day, which would else depend on when the test runs.
      beginTerm(account, backend.store.clock.now() - 30 * DAY);
      const input = { accountPid: account.pid, withdrawalAmount: MILLION };
      const { data } = await client.query({ query: PREVIEW_TS_WITHDRAWAL, variables: { input } });
      const { interestRate, totalAmount } = data!.preview_ts_withdrawal!;
      const price = { interestRate: interestRate!, totalAmount: totalAmount! };
      termWithdrawal = { ...input, ...price, receiveMethod: 'flexible_savings' };
    },
    wish: () => {
      const totalAmount = termWithdrawal.totalAmount + (wantsMore ? 0 : filledIn(0, 1));
      const receiveMethod = filledIn('flexible_savings', 'bank_transfer');
      return withdrawTerm({ ...termWithdrawal, totalAmount, receiveMethod, pinCode: typedPin });
    },
    count: () => backend.control.savings.termWithdrawals({ customerId }).length,
    end: () => {
      const { savings } = backend.control;
      savings.rejectTermWithdrawal(savings.termWithdrawals({ customerId }).at(-1)!);
    },
  },
  create_mutual_fund_buy_order: {
    wish: () =>
      createBuyOrder({
        asset_id: 'fund-mvsf',
        reward_amount: filledIn(REWARD, 0),
        ...filledIn({ savings_amount: MILLION }, { buy_amount: MILLION }),
      }),
    count: fundOrders,
  },
  create_mutual_fund_sell_order: {
    prepare: () => {
      const wish = { fundId: 'fund-mvsf', amount: 5 * MILLION, rewardAmount: 0, isFromSavings: true };
      buyFund(backend.store, customer(), wish);
      later();
      later();
    },
    wish: () =>
      createSellOrder(
        {
          account_id: 'mf-account-1',
          sell_units: filledIn(10, 5),
          receive_method: filledIn('flexible_savings', 'bank_transfer'),
        },
        50,
      ),
    count: fundOrders,
  },
  create_fs_gift_sa_account: {
    prepare: () => noteNamed(backend.store, customerId, premium.phone),
    wish: () => createFsGift(premium.id, { amount: MILLION, note: '' } as Parameters<typeof createFsGift>[1]),
    count: () => backend.control.gifts.all().length,
  },
  create_gs_deposit: {
    prepare: () => createGroup(backend.store, customer(), { name: 'Hội', campaignPid: 'gsc-travel-1' }),
    wish: () =>
      saveInGroup({
        groupPid: backend.control.groupSaving.groups().at(-1)!.pid,
        productPid: 'gsp-travel-1',
        amount: 2 * MILLION,
        rewardAmount: filledIn(REWARD, 0),
        paymentMethod: filledIn('flexible_savings', 'bank_transfer'),
      }),
    count: () => backend.control.groupSaving.transactions({ customerId }).length,
  },
  create_buy_request: {
    as: 'verified',
    wish: () => {
      const { id, price } = property().sellRequests.find(({ status }) => status === 'started')!;
      return createBuyRequest({ sell_request: id, num_of_shares: 1, price });
    },
    clear: () => {
      const { amount, content } = property().bills.at(-1)!;
      const { accountNumber } = SHARED_ACCOUNT;
      backend.control.bank.creditTransfer({ accountNumber, amount, content });
    },
    count: () => property().buyRequests.length,
    end: () => cancelRequest(property().buyRequests.at(-1)!.id, false),
  },
  create_sell_request: {
    as: 'shareholder',
    prepare: () => backend.control.outside.hold({ actor: 'property buyers' }),
    wish: () => {
      const { id } = packagesOf(backend.store, shareholder.id)[0]!;
      return createSellRequest({
        investmentPackage: id,
        numOfShares: 1,
        wholeSale: filledIn(false, true),
        openPrice: 20 * MILLION,
      });
    },
    count: () => property().sellRequests.length,
    end: () => cancelRequest(property().sellRequests.at(-1)!.id, true),
  },
  place_gift_order: {
    prepare: () => movePoints(backend.store, { customerId, points: 1000, description: 'refund_points' }),
    wish: () => placeGiftOrder({ id: '1', pid: 'gift-1-50', point: 500 }),
    count: () => vouchersOf(backend.store, customerId).length,
  },
  create_frs_withdrawal_transaction_v2: ownCash(-100_000, () => withdrawToBank(100_000, typedPin)),
  withdraw_to_savings: ownCash(-100_000, () => withdrawToSavings(100_000, typedPin)),
  deposit_from_savings: ownCash(100_000, () => depositFromSavings(100_000, typedPin)),
  create_frs_partner_cash_conversion: {
    as: 'investor',
    wish: () => startConversion({ pin_code: typedPin, partner_sub_account_code: subAccounts()[0] }, MILLION),
    clear: () =>
      backend.control.trading.deposit({ customerId: investor.id, account: 'own', amount: MILLION }),
    count: () => stocks(backend.store).conversions.length,
  },
  create_frs_stock_order_by_amount_placed_v2: stockOrder(placeTransaction, 'amount'),
  create_frs_stock_order_by_quantity_v2: stockOrder(placeTransaction, 'quantity'),
  place_order_by_amount: stockOrder(placeOrder, 'amount'),
  place_order_by_quantity: stockOrder(placeOrder, 'quantity'),
  create_stock_order: {
    as: 'investor',
    wish: async () => {
      await requestBrokerCode();
      return placeBrokerOrder({
        stock_code: 'HPG',
        bidask_type: 'B',
        price: priceOf(backend.store, 'HPG'),
        quantity: 100,
        buying_power: trading('broker').cash,
        otp: backend.control.trading.sentCode({ customerId: investor.id })!,
      });
    },
    count: () => trading('broker').orders.length,
  },
  theme_place_basket_order: {
    as: 'investor',
    wish: () => {
      const theme = { id: 'theme-banks', name: '', logo_url: '' };
      const order = { theme, amount: 2 * MILLION, type: 'BUY', stockWeights: [], subscriptionPlan: 'YEAR' };
      return placeBasketOrder(order as unknown as Parameters<typeof placeBasketOrder>[0], typedPin);
    },
    count: () => new Set(trading('own').orders.map(({ createdAt }) => createdAt)).size,
  },
  mf_dc_place_flexible_subscription_order: {
    wish: () => placeFlexibleSubcriptionOrder(DC_FUND, MILLION),
    count: () => atFundPartner().orders.length,
  },
  mf_dc_place_flexible_redemption_order: {
    wish: () => placeFlexibleRedemptionOrder(DC_FUND, filledIn(10, 5), 50),
    count: () => atFundPartner().orders.length,
    end: () => {
      atFundPartner().orders.at(-1)!.status = 'FAILED';
    },
  },
  insurance_issue_policy: {
    wish: () => {
      const input = {
        is_renew: false,
        plan_id: 'plan-motorbike',
        insurer_id: 'insurer-pvi',
        email: 'a@tamberlow.example',
        duration_year: 1,
        effected_at: filledIn('2027-04-01T00:00:00.000Z', '2027-04-01T00:01:00.000Z'),
        payment_method: 'BANK_TRANSFER',
        extra_info_list: VEHICLE.map(([code, value]) => ({ code, value })),
      } as const;
      return issuePolicy(input, { amount: 66_000, chassis: 'A1' });
    },
    count: () => backend.control.insurance.policies({ customerId }).length,
    isOnce: true,
  },
  savings_open_contract: {
    wish: () =>
      openContract({
        product_id: K90,
        amount: 2 * MILLION,
        payment_method: wantsMore ? 'BANK_TRANSFER' : filledIn('BANK_TRANSFER', 'ACCOUNT_BALANCE'),
        promotion_code: filledIn('', undefined),
      }),
    count: () => atKafi().contracts.length,
  },
  savings_confirm_withdrawal_contract: {
    wish: async () => {
      const { id } = atKafi().contracts[0]!;
      await savingsWithdrawContract(id, MILLION);
      return confirmByCode(id, MILLION, codeFor(invested));
    },
    count: takenOut,
  },
  saving_withdraw_contract: {
    wish: async () => {
      await client.mutate({ mutation: CHECK_PIN, variables: { pin: typedPin } });
      return withdrawByPin(atKafi().contracts[0]!.id, MILLION);
    },
    count: takenOut,
  },
  st_partner_verify_withdrawal_otp: partnerCash(-203_300, async () => {
    const [sub_account] = subAccounts();
    const { transactionId } = await sendWithdrawalCode({ subAccountNo: sub_account, amount: 200_000 });
    return confirmWithdrawal({
      sub_account,
      amount: 200_000,
      bank_id: '970436',
      transaction_id: transactionId ?? '',
      otp: codeFor(investor),
    });
  }),
  st_partner_transfer_cash_internal: partnerCash(-20_000, () => {
    const [source_account, destination_account] = subAccounts();
    return transferCash({ amount: 20_000, source_account, destination_account });
  }),
  st_partner_transfer_internal_stock: {
    as: 'investor',
    wish: () => {
      const [sub_account_no, receive_sub_account_no] = subAccounts();
      return transferStock({ quantity: 10, stock_code: 'MBB', sub_account_no, receive_sub_account_no });
    },
    count: () => sumOf(trading('margin').account.holdings.map(({ quantity }) => quantity)) / 10,
  },
  '/savings/deposit/bank-transfer': {
    prepare: () => signInToWallet(backend),
    wish: () => depositBankTransfer('wallet-daily', 2 * MILLION).catch(() => undefined),
    count: () => transactionsOf(backend.store, WALLET_PHONE).length,
  },
  '/savings/withdraw/bank-transfer': {
    prepare: async () => {
      await signInToWallet(backend);
      keepBank(backend.store, WALLET_PHONE, PAYEE);
      await depositBankTransfer('wallet-daily', 5 * MILLION);
      backend.control.clock.advance({ minutes: 10 });
    },
    wish: async () => {
      const { accountNumber } = PAYEE;
      const wish = { accountPid: 'wallet-account-1', amount: MILLION, accountNumber };
      return withdrawBankTransfer(wish, await walletCodeFor(backend, 'WITHDRAW')).catch(() => undefined);
    },
    count: () => transactionsOf(backend.store, WALLET_PHONE).length,
  },
};

/** The connection breaks when the server has done it, and stays broken until the customer is back. */
const loseAnswerTo = (operation: string) => {
  const { fetch } = globalThis;
  let isBroken = false;
  globalThis.fetch = async (input, init) => {
    if (isBroken) throw new TypeError('Network request failed');
    const answer = await fetch(input, init);
    isBroken = new RegExp(`\\b${operation}\\b`).test(`${String(input)} ${String(init?.body)}`);
    if (isBroken) throw new TypeError('Network request failed');
    return answer;
  };
  return () => void (globalThis.fetch = fetch);
};

beforeEach(async () => {
  backend = connectBackend();
  const { control, store } = backend;
  control.clock.advance({ seconds: (Date.parse('2027-03-10T10:00:00+07:00') - store.clock.now()) / 1000 });
  openFundAccount(backend, customerId);
  buyAtFundPartner(backend, customerId, DC_FUND, 5 * MILLION);
  approveAccount(backend, customerId);
  saveAtPartner(backend, customerId, K90, 20 * MILLION);
  await clearCustomer();
  asked.splice(0);
  wantsMore = false;
  isLater = false;
});

/** Wishes for something, and the answer is lost; so is what becomes of the look for it. */
const wishUnheard = async (operation: string, wish: Step['wish']) => {
  const reconnect = loseAnswerTo(operation);
  await wish();
  reconnect();
};

/** Nothing can be looked up, and who counts requests refuses the wish: nobody learns what became of the first one. */
const wishRefused = async (operation: string, wish: Step['wish']) => {
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const { method, body } = { method: 'GET', ...init };
    const isOperation = new RegExp(`\\b${operation}\\b`).test(`${String(input)} ${String(body)}`);
    const refusal = { name: 'too_many_requests', errors: [{ message: 'too_many_requests' }], data: null };
    if (isOperation) return Response.json(refusal, { status: operation.startsWith('/') ? 429 : 200 });
    const isLook = method === 'GET' || /"query":"\s*query (?!mf_partner_totp)/.test(String(body));
    if (isLook) throw new TypeError('Network request failed');
    return fetch(input, init);
  };
  await wish();
  globalThis.fetch = fetch;
};

test.each(Object.entries(STEPS))('%s', async (operation, step) => {
  const { as, prepare, wish, clear, count, isOnce } = step;
  await signInAs(as ?? 'invested');
  if (!as) await initFundPartner();
  await prepare?.();
  const before = count();
  const made = () => Math.round(count() - before);
  const pass = () => {
    clear?.();
    later(15);
  };
  await wishUnheard(operation, wish);
  expect(made()).toBe(1);
  await recallWishes();
  await wishRefused(operation, wish);
  expect([made(), asked.length]).toEqual([1, 0]);
  await recallWishes();
  // What was kept holds no PIN: with a wrong one it is the same wish.
  typedPin = '000000';
  isLater = true;
  await wish();
  typedPin = PIN;
  expect([made(), asked.length]).toEqual([1, isOnce ? 0 : 1]);
  if (isOnce) return;

  pass();
  isLater = false;
  await wishUnheard(operation, wish);
  expect(made()).toBe(2);
  pass();
  await recallWishes();
  isLater = true;
  wantsMore = true;
  await wishUnheard(operation, wish);
  expect([made(), asked.length]).toEqual([3, 2]);
  // The last one is there, too, and is asked about by its own time.
  pass();
  await recallWishes();
  wantsMore = false;
  await wish();
  expect([made(), asked.length]).toEqual([3, 3]);
});

test.each(Object.entries(STEPS).filter(([, { end }]) => end))(
  'who never heard of the first one gets another, when that has come to nothing since: %s',
  async (operation, { as, prepare, wish, count, end }) => {
    backend.control.outside.hold({ actor: 'payouts' });
    await signInAs(as ?? 'invested');
    if (!as) await initFundPartner();
    await prepare?.();
    const before = count();
    await wishUnheard(operation, wish);
    later();
    await end!();
    await wish();
    expect([count() - before, asked.length]).toEqual([2, 0]);
  },
);

test('who has sold half of a fund, and types next how many units that were, is asked, too', async () => {
  await signInAs('invested');
  await initFundPartner();
  const { prepare, count } = STEPS.create_mutual_fund_sell_order!;
  await prepare!();
  const sale = { account_id: 'mf-account-1', sell_units: 10, receive_method: 'flexible_savings' };
  await wishUnheard('create_mutual_fund_sell_order', () => createSellOrder(sale, 50));
  await wishUnheard('mf_dc_place_flexible_redemption_order', () =>
    placeFlexibleRedemptionOrder(DC_FUND, 10, 50),
  );
  later();
  const before = count() + atFundPartner().orders.length;
  await createSellOrder(sale);
  await placeFlexibleRedemptionOrder(DC_FUND, 10);
  expect([count() + atFundPartner().orders.length - before, asked.length]).toEqual([0, 2]);
});

test('a server that knows no request ids does it once, too: who tries again is told of the first', async () => {
  await signInAs('invested');
  const { fetch } = globalThis;
  globalThis.fetch = (input, init) => {
    const headers = new Headers(init?.headers);
    headers.delete('x-request-id');
    return fetch(input, { ...init, headers });
  };
  const { wish, count } = STEPS.create_mutual_fund_buy_order!;
  const before = count();
  await wishUnheard('create_mutual_fund_buy_order', wish);
  await wish();
  expect(count() - before).toBe(1);
  wantsMore = true;
  await wish();
  expect(count() - before).toBe(2);
});

test.each([
  ['is looked for in vain', true],
  ['can be looked for', false],
])(
  'who never heard that there was too little money, and has paid in since, gets through: the first %s',
  async (_, isLost) => {
    await signInAs('firstShares');
    ownCash(0, async () => undefined).prepare!();
    const amount = trading('own', firstShares.id).cash + 200_000;
    const withdraw = () => withdrawToBank(amount, PIN);
    await wishUnheard('create_frs_withdrawal_transaction_v2', withdraw);
    if (isLost)
      backend.control.faults.add({ kind: 'unreachable', operation: 'get_cash_transactions', times: 2 });
    expect(await withdraw()).toMatchObject(isLost ? { isUnclear: true } : { error: true });
    expect((await depositFromSavings(200_000, PIN)).done).toBeTruthy();
    expect((await withdraw()).done).toBeTruthy();
    expect(asked).toHaveLength(0);
  },
);

/** What they move can move only once, or they tell of money that moves elsewhere: a second one changes nothing. */
const ONCE = `
  claim_gift_sa_accounts create_gs_withdrawal cancel_buy_request cancel_sell_request pay_installment confirm_payment
  confirm_ts_payment confirm_gs_payment create_frs_partner_stock_conversion
  claim_reward claim_free_stock_gift cancel_frs_gtc_order cancel_ato_atc_order savings_withdraw_contract
  saving_settle_contract thematic_sell_all_basket_portfolio theme_subscribe theme_register_rebalance_schedule
  cancel_order cancel_stock_order
`;

const WITHOUT_MONEY = `
  ping sign_up_discourse create_user_contacts add_mf_favorite sign_up_via_create_gift create_gs_group update_gs_group
  add_member_to_gs_group kick_member_from_gs_group send_gs_invitation update_basic_info refresh_token signin_v2
  social_sign_in_v3 signup_v3 re_login signout send_phone_otp send_email_otp send_email_verification_code verify_phone
  verify_email reset_pw_by_phone reset_pw_by_email create_pin_code validate_pin_code update_pin_code reset_pin_code
  update_online_status update_freshchat_restore_id complete_challenge update_my_contact update_my_phone update_my_email
  submit_kyc_result update_kyc_selfie update_my_kyc request_manual_review mark_as_read_notifications update_my_pw
  deactivate update_my_address update_my_bank verify_bank_info create_user_share_permission apply_referral_code
  generate_savings_contract_preview update_user update_ts_account generate_feedback_request
  create_stock_pricing_alert delete_stock_pricing_alerts complete_walk_through update_view_stock_growth_alert
  select_frs_partner_convert_promotion like_stock_news share_stock_news create_frs_stock_account
  accept_tnc_frs_migration create_watch_list_category update_watch_list_category delete_watch_list_category
  update_multiple_watch_list_categories update_watch_list_categories_order ai_chat_send_binding_notification
  mf_partner_integration_step_user mf_register_partner_trading_account mf_dc_esign_partner_contract mf_dc_confirm_otp
  mf_dc_request_upgrade_user_level savings_store_open_account_step_data savings_open_account savings_sign_document
  savings_check_otp st_partner_validate_withdrawal_info st_partner_send_withdrawal_otp
  st_partner_request_open_account st_partner_switch_to_pending_review st_partner_send_otp st_partner_verify_otp
  theme_cancel_subscription create_stock_account update_stock_account
  /otp /auth/login /auth/refresh-token /auth/logout /user/update-bank-account
`;

test('every operation that a server offers was asked whether it moves money', () => {
  const operations = ENDPOINTS.flatMap((endpoint) =>
    parse(readTypeDefs(endpoint).join('\n')).definitions.flatMap((one) =>
      'fields' in one && one.name.value === 'Mutation'
        ? (one.fields ?? []).map(({ name }) => name.value)
        : [],
    ),
  );
  const known = [...Object.keys(STEPS), ...`${ONCE} ${WITHOUT_MONEY}`.trim().split(/\s+/)];
  expect([...operations, ...walletCalls].filter((name) => !known.includes(name))).toEqual([]);
});
