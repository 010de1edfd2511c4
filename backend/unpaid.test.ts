// Whatever is bought and paid by a transfer: nobody pays in time, then the money comes after all.
import { createBackend, seededCustomers, type Store } from '.';
import { accountNumbersOf, SHARED_ACCOUNT } from './bank/accounts';
import { statement } from './bank/statement';
import type { Customer } from './frame/customer';
import { DAY } from './frame/workingDays';
import { subscribe } from './fund-partner/buying';
import { accountOf } from './fund-partner/records';
import { openFundAccount } from './fund-partner/testing';
import { totpOf } from './fund-partner/totp';
import { createBuyOrder } from './funds/buying';
import { createGift, remainingFor } from './gifts/gifts';
import { campaignsOf } from './group-saving/campaigns';
import { createDeposit, roomFor } from './group-saving/deposits';
import { createGroup } from './group-saving/groups';
import { changePhone, createCustomer, forgetCustomer, provePhone } from './identity/accounts';
import { issuePolicy } from './insurance/policies';
import { noticesOf } from './notifications/notify';
import { openContract, promotionFor } from './partner-savings/contracts';
import { approveAccount } from './partner-savings/testing';
import { payInstallment } from './real-estate/installments';
import { packagesOf, stateOf } from './real-estate/records';
import { createBuyRequest } from './real-estate/trading';
import { flexibleSavings } from './savings/balances';
import { createOrder, payOrder } from './savings/orders';
import { depositMessage, openAccount } from './stocks/trading/accounts';
import { cashIn } from './stocks/trading/records';
import { ask, tokenOf } from './testing';
import { depositLimits, orderDeposit } from './wallet/money';
import { savedBy, SCHEME } from './wallet/records';

const MILLION = 1_000_000;
type Running = ReturnType<typeof createBackend>;

const SAVINGS = { kind: 'fs', productPid: 'offer-flexible-2026' } as const;

const save = (kind: 'fs' | 'ts', productPid: string) => (store: Store, customer: Customer) =>
  void createOrder(store, customer, { kind, productPid, amount: MILLION });

const formGroup = (store: Store, customer: Customer) => {
  const campaign = campaignsOf(store).find(({ key }) => key === 'travel')!;
  const group = createGroup(store, customer, { name: 'Hội bạn thân', campaignPid: campaign.pid });
  const pay = (amount: number) =>
    createDeposit(store, customer, { groupPid: group.pid, productPid: campaign.productPid, amount });
  return { campaign, pay };
};

const give = (store: Store, sender: Customer, amount = MILLION) =>
  createGift(store, sender, {
    receiverId: seededCustomers.invested.id,
    amount,
    message: '',
    relationship: 'friend',
    linkOf: (id) => id,
  });

const ORDERS: Record<string, (store: Store, customer: Customer, backend: Running) => void> = {
  'flexible savings': save('fs', 'offer-flexible-2026'),
  'term savings': save('ts', 'ts-6m'),
  'a group deposit': (store, customer) => void formGroup(store, customer).pay(MILLION),
  'a gift': (store, customer) => void give(store, customer),
  'a fund': (store, customer) =>
    void createBuyOrder(store, customer, {
      fundId: 'fund-mvsf',
      amount: MILLION,
      rewardAmount: 0,
      isFromSavings: false,
    }),
  'a fund of the partner': (store, customer) => {
    openFundAccount({ store }, customer.id);
    const totp = totpOf(store, accountOf(store, customer.id)!);
    subscribe(store, customer, {
      fund_id: 'dc-fund-dcds',
      amount: MILLION,
      totp,
      payment_target: 'EXTERNAL',
    });
  },
  'savings at the partner': (store, customer, backend) => {
    approveAccount(backend, customer.id);
    const wish = { product_id: 'kafi-kf-seven', amount: MILLION, payment_method: 'BANK_TRANSFER' } as const;
    openContract(store, customer, wish);
  },
  'an insurance': (store, customer) =>
    void issuePolicy(store, customer, {
      planId: 'plan-motorbike',
      insurerId: 'insurer-pvi',
      email: 'thuha@tamberlow.example',
      years: 1,
      start: new Date(store.clock.now() + DAY).toISOString(),
      isRenewal: false,
      paymentMethod: 'BANK_TRANSFER',
      answers: {
        VEHCILE_INSURANCE_DRIVER_NAME: 'Lê Thị Thu Hà',
        COMMON_ADDRESS: '12 Hàng Bông, Hà Nội',
        VEHICLE_INSURANCE_VIN_NUMBER: 'RLHJF5800NZ123456',
        VEHICLE_INSURANCE_REGISTRATION_PLATE: '29A1-123.45',
        VEHICLE_INSURANCE_MOTOR_TYPE: 'motor-over-50',
      },
    }),
  'shares of a building': (store, customer) => {
    const { id, price } = stateOf(store).sellRequests.find(({ status }) => status === 'started')!;
    createBuyRequest(store, customer, { sell_request: id, num_of_shares: 1, price });
  },
  'an instalment': (store, customer) => {
    const holder = store.customers.get(seededCustomers.shareholder.id)!;
    const one = packagesOf(store, holder.id).find(({ fees }) => fees.some(({ paidAt }) => !paidAt))!;
    one.ownerId = customer.id;
    payInstallment(store, customer, { id: one.id, management_fee_schedule_id: one.fees[0]!.id });
  },
};

/** Their money stays here, and the customer reads that nothing was bought with it. */
const SAVED_INSTEAD = ['flexible savings', 'term savings', 'a group deposit', 'a fund', 'an insurance'];

/** They are paid to a partner's number, or to the receiver's. */
const PAID_ELSEWHERE = ['a gift', 'a fund of the partner', 'savings at the partner'];

/** What a customer has here and at the bank. Whoever sends money has as much as before. */
const totalOf = (store: Store, customerId: string) =>
  statement(store)
    .filter((entry) => entry.customerId === customerId)
    .reduce((sum, { amount }) => sum + amount, store.holdingsOf(customerId));

const open = () => {
  const backend = createBackend();
  const { store, control } = backend;
  store.catchUp();
  const customer = store.customers.get(seededCustomers.verified.id)!;
  const asked = () => store.awaited().filter((one) => one.amount !== null);
  /** Sends what an order asks for; nobody has by itself. */
  const send = ({ accountNumbers, amount, content }: ReturnType<typeof asked>[number]) =>
    control.bank.creditTransfer({ accountNumber: accountNumbers[0]!, amount: amount!, content: content! });
  return { backend, store, control, customer, asked, send };
};

test.each(Object.keys(ORDERS))('%s: what comes after the end of the order reaches its sender', (name) => {
  const { backend, store, control, customer, asked, send } = open();
  ORDERS[name]!(store, customer, backend);
  control.outside.hold({ actor: 'transfers' });
  // Some are awaited until banks have had a working day, which may come after Tết.
  control.clock.advance({ days: 10 });
  const [order] = asked();
  expect(order).toMatchObject({ customerId: customer.id, endedAt: expect.any(Number) });
  const [before, told] = [totalOf(store, customer.id), noticesOf(store, customer.id).length];
  expect(send(order!).paid).toBe(order!.id);
  expect(totalOf(store, customer.id)).toBe(before);
  const news = noticesOf(store, customer.id).map((notice) => notice.news);
  expect(news.length).toBeGreaterThan(told);
  expect(news.includes('came_late')).toBe(SAVED_INSTEAD.includes(name));
  expect(asked()).toEqual([]);
  const { balances } = control.savings.books();
  expect(balances.unmatched).toBeUndefined();
  expect(Object.values(balances).reduce((sum, balance) => sum + balance, 0)).toBe(0);
});

test.each(Object.keys(ORDERS))(
  '%s: another amount, and the same once more, reach their sender beside what is paid',
  (name) => {
    const { backend, store, control, customer, asked } = open();
    ORDERS[name]!(store, customer, backend);
    control.outside.hold({ actor: 'transfers' });
    const [{ id, accountNumbers, amount, content }] = asked() as [ReturnType<typeof asked>[number]];
    const send = (more: number, reference: string) => {
      const transfer = { accountNumber: accountNumbers[0]!, amount: amount! + more, content: content! };
      return control.bank.creditTransfer({ ...transfer, reference }).paid;
    };
    const sendBeside = (more: number, reference: string) => {
      const [before, told] = [totalOf(store, customer.id), noticesOf(store, customer.id).length];
      expect(send(more, reference)).not.toBe(id);
      expect(totalOf(store, customer.id)).toBe(before);
      expect(noticesOf(store, customer.id).length).toBeGreaterThan(told);
    };
    sendBeside(-1, 'less');
    // Whoever says that they have sent it means that transfer: no other one comes by itself.
    control.outside.release({ actor: 'transfers' });
    control.clock.advance({ minutes: 5 });
    expect(send(0, 'exact')).toBe(id);
    sendBeside(0, 'again');
    const { balances } = control.savings.books();
    expect(balances.unmatched).toBeUndefined();
    expect(Object.values(balances).reduce((sum, balance) => sum + balance, 0)).toBe(0);
  },
);

test.each(['flexible savings', 'a fund of the partner'])(
  '%s: a transfer pays its order, whatever spaces the bank has put into the content or taken out',
  (name) => {
    const written = [
      (content: string) => `MBVCB.${content.replaceAll(' ', '')}.CT`,
      (content: string) => `ck ${content.toLowerCase().replace(/\d+/, ' $& ')}`,
      (content: string) => content.replace(/\d{3}$/, ' $&'),
    ];
    for (const write of written) {
      const { backend, store, control, customer, asked } = open();
      ORDERS[name]!(store, customer, backend);
      const [{ id, accountNumbers, amount, content }] = asked() as [ReturnType<typeof asked>[number]];
      const transfer = { accountNumber: accountNumbers[0]!, amount: amount!, content: write(content!) };
      expect(control.bank.creditTransfer(transfer).paid).toBe(id);
    }
  },
);

test('money without an order is whose number or content it names, and nobody’s when it names nobody', () => {
  const { store, control, customer } = open();
  const friend = store.customers.get(seededCustomers.invested.id)!;
  const [own = ''] = accountNumbersOf(customer);
  const order = createOrder(store, friend, { kind: 'ts', productPid: 'ts-6m', amount: MILLION });
  let count = 0;
  const ownerOf = (accountNumber: string, content: string) => {
    control.bank.creditTransfer({ accountNumber, amount: 10_000, content, reference: String((count += 1)) });
    return statement(store)[0]!.customerId;
  };
  // A stranger has typed the number in before proving another one.
  const stranger = createCustomer(store, { phone: customer.phone });
  changePhone(stranger, '0900000002');
  stranger.verified_phone = true;
  expect(ownerOf(own, 'Hà gửi tiết kiệm')).toBe(customer.id);
  // Nobody else makes a saver of a new customer: the money is at the bank again.
  expect([customer.status, statement(store)[0]!.amount]).toEqual(['registered', 10_000]);
  payOrder(store, customer, createOrder(store, customer, { ...SAVINGS, amount: MILLION }), 'paid');
  // Whose number it is counts for more than a content that may be mistyped.
  expect(ownerOf(own, order.content)).toBe(customer.id);
  expect(ownerOf(SHARED_ACCOUNT.accountNumber, order.content)).toBe(friend.id);
  expect(ownerOf(accountNumbersOf(friend)[0]!, give(store, customer).content)).toBe(customer.id);
  expect(ownerOf(SHARED_ACCOUNT.accountNumber, 'gửi tiết kiệm')).toBeNull();
  expect(flexibleSavings(store, customer.id).totalBalance).toBe(MILLION + 20_000);

  const phone = '0987654321';
  const deposit = orderDeposit(store, phone, { schemePid: SCHEME.pid, amount: MILLION });
  ownerOf(SHARED_ACCOUNT.accountNumber, deposit.bankMemo!);
  expect([savedBy(store, phone), deposit.status]).toEqual([10_000, 'PENDING']);

  // The number goes to somebody else: whoever has proved it last has it, also after another change. An order is whose it is.
  const unpaid = createOrder(store, customer, { kind: 'ts', productPid: 'ts-6m', amount: MILLION });
  provePhone(store, customer, '0900000001');
  expect(ownerOf(own, 'gửi tiết kiệm')).toBe(customer.id);
  provePhone(store, friend, seededCustomers.verified.phone);
  expect(ownerOf(own, 'gửi tiết kiệm')).toBe(friend.id);
  provePhone(store, friend, '0900000003');
  expect(ownerOf(own, 'gửi tiết kiệm')).toBe(friend.id);
  const { amount, content } = unpaid;
  expect(control.bank.creditTransfer({ accountNumber: own, amount, content }).paid).toBe(unpaid.id);
  expect(control.savings.books().balances.unmatched).toBe(10_000);
});

test.each(Object.keys(ORDERS))(
  '%s: what is sent for it to the customer’s old number pays it or is theirs, whoever has the number now',
  (name) => {
    const { backend, store, control, customer, asked } = open();
    ORDERS[name]!(store, customer, backend);
    control.outside.hold({ actor: 'transfers' });
    const [{ id, amount, content }] = asked() as [ReturnType<typeof asked>[number]];
    const [accountNumber = ''] = accountNumbersOf(customer);
    for (const next of ['0900000001', '0900000002']) provePhone(store, customer, next);
    const stranger = provePhone(store, createCustomer(store, {}), seededCustomers.verified.phone);
    const send = (more: number, said = content!) => {
      const before = totalOf(store, customer.id);
      const reference = String(statement(store).length);
      const transfer = { accountNumber, amount: amount! + more, content: said, reference };
      const { paid } = control.bank.creditTransfer(transfer);
      // What is paid for may be spent.
      if (!paid) expect(totalOf(store, customer.id)).toBe(before);
      return paid;
    };
    send(-1);
    const paid = [0, 10].flatMap((days) => {
      control.clock.advance({ days });
      return [0, 0, 1].flatMap((more) => send(more) ?? []);
    });
    expect(paid).toEqual(PAID_ELSEWHERE.includes(name) ? [] : [id]);
    expect(statement(store).some(({ customerId }) => customerId !== customer.id)).toBe(false);
    // All else that comes there is the new owner's, also with a content that is mistyped.
    for (const said of [`${content}0`, 'gửi tiết kiệm']) send(0, said);
    expect(statement(store).filter(({ customerId }) => customerId === stranger.id)).toHaveLength(4);
    const { balances } = control.savings.books();
    expect(balances.unmatched).toBeUndefined();
    expect(Object.values(balances).reduce((sum, balance) => sum + balance, 0)).toBe(0);
  },
);

test('money for a stock account, and for a gift whose receiver has left, is no stranger’s either', () => {
  const { store, control, customer } = open();
  const friend = store.customers.get(seededCustomers.invested.id)!;
  const gift = give(store, customer);
  const account = openAccount(store, customer, 'own');
  const stockContent = depositMessage(store, customer);
  const [[own = ''], [theirs = '']] = [accountNumbersOf(customer), accountNumbersOf(friend)];
  const ownerOf = (accountNumber: string, content: string) => {
    const reference = String(statement(store).length);
    control.bank.creditTransfer({ accountNumber, amount: MILLION, content, reference });
    return statement(store)[0]!.customerId;
  };
  forgetCustomer(store, friend);
  const next = provePhone(store, createCustomer(store, {}), seededCustomers.invested.phone);
  expect(ownerOf(theirs, gift.content)).toBe(customer.id);
  expect(ownerOf(theirs, stockContent)).toBe(next.id);

  provePhone(store, customer, '0900000001');
  provePhone(store, next, seededCustomers.verified.phone);
  expect(ownerOf(own, stockContent)).toBe(customer.id);
  expect(cashIn(store, account)).toBe(MILLION);
  forgetCustomer(store, customer);
  expect(ownerOf(own, stockContent)).toBe(customer.id);
  expect(cashIn(store, account)).toBe(MILLION);
});

test('who has only typed a number in pays to the shared account, and has the money from there alone', async () => {
  const { backend, store, control, customer } = open();
  const token = await tokenOf(backend, 'verified');
  const shown = async () =>
    (await ask(backend, '{ payment_bank_info { account_number } }', { token })).data.payment_bank_info;
  const [own] = accountNumbersOf(customer);
  expect(await shown()).toEqual([{ account_number: own }]);
  customer.verified_phone = false;
  expect(await shown()).toEqual([]);
  expect(accountNumbersOf(customer)[0]).toBe(SHARED_ACCOUNT.accountNumber);
  const order = createOrder(store, customer, { ...SAVINGS, amount: MILLION });
  const { accountNumber } = SHARED_ACCOUNT;
  for (const [reference, amount] of Object.entries({ less: MILLION - 1, exact: MILLION, again: MILLION }))
    control.bank.creditTransfer({ accountNumber, amount, content: order.content, reference });
  expect(statement(store).some(({ customerId }) => customerId !== customer.id)).toBe(false);
  expect(flexibleSavings(store, customer.id).totalBalance).toBe(2 * MILLION);
  // They were never shown the number at the bank: money there is nobody's, or its owner's, whatever it says.
  const send = (content: string) => {
    const reference = String(statement(store).length);
    control.bank.creditTransfer({ accountNumber: own!, amount: MILLION, content, reference });
    return statement(store)[0]!.customerId;
  };
  expect(send('gửi tiết kiệm')).toBeNull();
  const { id } = provePhone(store, createCustomer(store, {}), customer.phone!);
  expect(send(order.content)).toBe(id);
});

test.each(Object.keys(ORDERS))('%s: what comes after its owner has left goes back to them', (name) => {
  const { backend, store, control, customer, asked, send } = open();
  ORDERS[name]!(store, customer, backend);
  control.outside.hold({ actor: 'transfers' });
  const [order] = asked();
  const { phone } = customer;
  forgetCustomer(store, customer);
  // Their number is somebody else's by now.
  provePhone(store, createCustomer(store, {}), phone!);
  const before = store.holdingsOf(customer.id);
  expect(send(order!).paid).toBeNull();
  expect(statement(store)[0]).toMatchObject({ customerId: customer.id, amount: order!.amount });
  const { balances } = control.savings.books();
  expect(balances.unmatched).toBeUndefined();
  expect(store.holdingsOf(customer.id)).toBe(before);
  expect(Object.values(balances).reduce((sum, balance) => sum + balance, 0)).toBe(0);
});

test('an unpaid order takes no room, and gives way to its owner’s next one', () => {
  const { backend, store, customer, asked } = open();
  const open50 = 50 * MILLION;
  const { campaign, pay } = formGroup(store, customer);
  const deposits = [pay(open50), pay(open50)];
  expect(deposits.map(({ status }) => status)).toEqual(['cancelled', 'new']);
  expect(roomFor(store, customer, campaign)).toBe(open50);

  const receiver = store.customers.get(seededCustomers.invested.id)!;
  const friend = store.customers.get(seededCustomers.premium.id)!;
  const gifts = [give(store, friend, 10 * MILLION), give(store, customer, 6 * MILLION)];
  const next = give(store, customer, 5 * MILLION);
  expect(gifts.map(({ cancelledAt }) => cancelledAt !== undefined)).toEqual([false, true]);
  expect(next.cancelledAt).toBeUndefined();
  expect(remainingFor(store, receiver)).toBe(10 * MILLION);

  approveAccount(backend, customer.id);
  const save100 = () =>
    openContract(store, customer, {
      product_id: 'kafi-kf-90',
      amount: 100 * MILLION,
      promotion_code: 'KAFI2026',
      payment_method: 'BANK_TRANSFER',
    });
  const contracts = [save100(), save100()];
  expect(contracts).toMatchObject([
    { status: 'EXPIRED', promotionRate: 0.01 },
    { status: 'NEW', promotionRate: 0.01 },
  ]);
  expect(promotionFor(store, customer.id, 'KAFI2026', MILLION).remaining).toBe(100 * MILLION);

  const phone = '0987654321';
  const order = () => orderDeposit(store, phone, { schemePid: SCHEME.pid, amount: 100 * MILLION });
  const [first] = [order(), order()];
  expect(first.status).toBe('FAILED');
  expect(depositLimits(store, phone).remainingDepositAmount).toBe(100 * MILLION);
  // Both are paid in the end: the wallet's customer has all of it.
  for (const { content, receive } of asked().filter((one) => one.content?.startsWith('MVLVN')))
    receive({ accountNumber: '', amount: 100 * MILLION, content: content! });
  expect(savedBy(store, phone)).toBe(200 * MILLION);
});

test('of two gifts that fill a receiver’s limit, the one whose money comes second goes back to its sender', () => {
  const { store, control, customer, asked, send } = open();
  const friend = store.customers.get(seededCustomers.premium.id)!;
  const [first, second] = [give(store, friend, 10 * MILLION), give(store, customer, 10 * MILLION)];
  for (const { id } of [first, second]) send(asked().find((one) => one.id === id)!);
  expect([first.claimableAt, second.cancelledAt]).toEqual([expect.any(Number), expect.any(Number)]);
  expect(control.savings.orders({ customerId: customer.id })).toMatchObject([{ amount: 10 * MILLION }]);
  expect(noticesOf(store, customer.id).map(({ news }) => news)).toEqual(
    expect.arrayContaining(['gift_returned', 'saved']),
  );
});
