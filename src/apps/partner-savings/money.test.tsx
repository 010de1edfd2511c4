/*
 * Drives the partner's savings screens against a backend that runs inside the test, and checks
 * both what the customer reads and what the partner's records hold. Before each test the shared
 * store is emptied, a customer with an approved account signs in, and the account and the products
 * are read into the store. A test then sets a condition, such as a fault, a moved clock or a
 * contract opened straight in the books, opens a screen, presses and types, and waits for text.
 * The order matters: a fault added before a screen opens meets its first reads, one added later
 * meets what the next press sends. The records show whether money moved once, twice or not at all.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { client } from '@/core/graphql';
import { navigationRef } from '@/core/navigation';
import {
  getListKafiProducts,
  getPartnerMaintenance,
  getSavingsKafiAccountInfo,
} from '@/core/partner-savings';
import { GET_BASIC_USER_INFO } from '@/core/session';
import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { updateKafiProducts, updateSettleContractId } from '@/core/state/slices/savingKafiPartner';
import { startTexts } from '@/core/texts';
import { inDong } from '@/core/utils';
import { toastConfig } from '@/libs/ui';
import { changeAnswers, connectBackend, signInAs } from '@/testing/backend';
import { typeDigits } from '@/testing/numberPad';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { openContract } from '../../../backend/partner-savings/contracts';
import {
  confirmAccount,
  openAccount,
  PARTNER_ACTOR,
  sendOpeningCode,
  steps,
} from '../../../backend/partner-savings/opening';
import { PROMOTION } from '../../../backend/partner-savings/products';
import { stateOf } from '../../../backend/partner-savings/records';
import { approveAccount, saveAtPartner } from '../../../backend/partner-savings/testing';
import { askForWithdrawal, confirmWithdrawal } from '../../../backend/partner-savings/withdrawals';
import { withdrawByPin } from './api/withdrawals';
import { partnerSavingsRoutes } from './routes';
import './screens/SCLendingHomeScreen';
import './screens/SavingsContractTerminationConfirmOTPScreen';
import './screens/SavingsContractWithdrawalConfirmOTPScreen';
import './screens/SavingsKafiConfirmOTPScreen';
import './screens/SavingsKafiConfirmPaymentScreen';
import './screens/SavingsKafiContractDetailScreen';
import './screens/SavingsKafiInputScreen';
import './screens/SavingsKafiPaymentInfoScreen';
import './screens/SavingsKafiPortfolioScreen';
import './screens/SavingsKafiRequestResultScreen';
import './screens/SavingsKafiSettleConfirmationScreen';
import './screens/SavingsKafiSettlePinCodeScreen';
import './screens/SavingsKafiSignContractScreen';
import './screens/SavingsKafiTransactionDetailScreen';
import './screens/SavingsKafiWithdrawConfirmScreen';
import './screens/SavingsKafiWithdrawPinCodeScreen';
import './screens/SavingsOpenContractResultScreen';

// Jest's Babel plugin hoists this call above the imports, so the screens loaded there already get
// a web view that renders nothing.
jest.mock('@/platform/web-view', () => ({ WebView: () => null }));

const { id: customerId, pin, phone } = seededCustomers.invested;
/**
 * The id by which the backend knows the product. The screens show its name, K90, and that is what
 * the tests look for.
 */
const K90 = 'kafi-kf-90';
/**
 * Replaced before each test, so the helpers below read it when they are called, not when they are
 * defined.
 */
let backend: ReturnType<typeof connectBackend>;

/**
 * Reads the partner's records anew at each call. An expectation after a press must call it again,
 * because a result kept from before may not show the change.
 */
const records = () => backend.control.partnerSavings.records({ customerId });
const customer = () => backend.store.customers.get(customerId)!;

beforeEach(async () => {
  // The store is one module for all the tests here. What an earlier test left in it, such as a
  // contract to settle, has to go before the new backend is asked.
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  // The approval comes before the sign-in and the reads below, so that they find an account that
  // is ready for money.
  approveAccount(backend, customerId);
  await signInAs('invested');
  const { data } = await client.query({ query: GET_BASIC_USER_INFO });
  store.dispatch(updateUserInfo(data?.me));
  // Both reads fill the store before a screen opens: `confirmContract` takes its product from
  // there. A test that needs the account unknown forgets the customer again and signs in without
  // these reads.
  await getSavingsKafiAccountInfo();
  await getListKafiProducts();
});
// Some tests switch to fake timers. Left on, they would also govern the next test, whose waits
// count on real time.
afterEach(() => jest.useRealTimers());

/**
 * Waits until the text is there at least once, so there is a last match to press. The last is
 * taken because the same words can occur more than once in the tree.
 */
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
/**
 * Puts the screen on top of the home tab bar, which is why the expected stacks begin with
 * `HomeTabBar`. `ForgotPinCodeScreen` isn't one of the partner's routes and is added so that a
 * test can leave for it and come back. The toast stands above the app so that its messages can be
 * found as text.
 */
const open = (name: string, params: object) =>
  openApp({
    routes: partnerSavingsRoutes,
    open: [['HomeTabBar'], [name, params]],
    others: ['ForgotPinCodeScreen'],
    above: <Toast config={toastConfig} />,
  });

/**
 * The default is worked out at the call, so it is the code sent to the invested customer by then.
 * A test that signs in someone else must pass the code itself.
 */
const enterCode = async (code = backend.control.identity.sentCode({ to: phone }) ?? '') => {
  await fireEvent.changeText(await screen.findByTestId(/otp.text_input$/), code);
  await press('Xác nhận');
};

test('an account that can’t be read right after it was created still gets its code', async () => {
  store.dispatch(forgetCustomer());
  await signInAs('verified');
  await open('SavingsKafiSignContractScreen', {});
  await fireEvent.press(await screen.findByText(/^Tôi đã đọc/));
  // Added after the screen has opened and for one request, so the screen's own first reads succeed
  // and the failure falls on a read of the account that follows the agreement.
  backend.control.faults.add({ kind: 'failing', operation: 'savings_account', times: 1 });
  await press('Đồng ý và tiếp tục');
  await screen.findByText('Nhập mã xác thực');
});

describe('who has agreed to the contract, and closed the app,', () => {
  // Brings about in the books what an earlier run of the app would have left: an account that was
  // agreed to, with its code confirmed or not. The app then starts without any memory of it and
  // has to learn the state from the backend.
  const agree = async ({ isCodeRight = false }) => {
    const { store: books, control } = backend;
    // The partner is held before the account is opened. Otherwise it could decide before the
    // screen is read, and there would be no pending state to see.
    control.outside.hold({ actor: PARTNER_ACTOR });
    const owner = books.customers.get(seededCustomers.verified.id)!;
    const { id } = openAccount(books, owner);
    if (isCodeRight) {
      sendOpeningCode(books, owner, id);
      confirmAccount(books, owner, id, control.identity.sentCode({ to: owner.phone ?? '' }) ?? '');
    }
    // Forgetting the customer stands for closing the app. Without it the store would still hold
    // the account of the customer whom `beforeEach` signed in.
    store.dispatch(forgetCustomer());
    await signInAs('verified');
    await open('SavingsKafiSignContractScreen', {});
  };

  test('is asked for no other code after a right one, while the partner decides', async () => {
    await agree({ isCodeRight: true });
    await screen.findByText('Kafi đang duyệt tài khoản');
  });

  test('is asked for the code that was not entered, and the partner is told of none', async () => {
    await agree({});
    await screen.findByText('Nhập mã xác thực');
    // What `agree` does goes straight to the books, so a match here could come from the app alone.
    // An empty list means that the app sent no step data while the code was still to be entered.
    expect(backend.sent.filter(({ body }) => body.includes('savings_store_open_account_step_data'))).toEqual(
      [],
    );
  });
});

test('who never heard that their code was right reads that the partner has refused the account', async () => {
  const { verified } = seededCustomers;
  store.dispatch(forgetCustomer());
  await signInAs('verified');
  const { data } = await client.query({ query: GET_BASIC_USER_INFO });
  store.dispatch(updateUserInfo(data?.me));
  await open('SavingsKafiSignContractScreen', {});
  await fireEvent.press(await screen.findByText(/^Tôi đã đọc/));
  await press('Đồng ý và tiếp tục');
  await screen.findByText('Nhập mã xác thực');
  const code = await waitFor(() => backend.control.identity.sentCode({ to: verified.phone })!);

  // The refusal is arranged before the code is entered, so it is ready to fall once the code has
  // been accepted.
  backend.control.partnerSavings.refuse({ customerId: verified.id, reason: 'CIF001' });
  // Two faults together: the code is taken but its answer gets lost, and with the rest unreachable
  // the app can't look up what became of it. That leaves it with nothing better to say than that
  // no answer came.
  backend.control.faults.add({ kind: 'lost', operation: 'savings_check_otp', times: 1 });
  backend.control.faults.add({ kind: 'unreachable' });
  await enterCode(code);
  await screen.findByText(/^Chưa nhận được trả lời/);
  backend.control.faults.clear();
  // Gives the partner time to decide. When the same code is entered again, the account has already
  // been refused, and the app has to show that result instead of calling the code wrong.
  backend.control.clock.advance({ seconds: 3 });
  await enterCode(code);
  await waitFor(() => expect(openScreens()).toContain('SavingsKafiOpenAccountResultScreen'));
});

test('who was refused, and has agreed to a new contract, can still enter its code', async () => {
  const { store: books, control } = backend;
  const owner = books.customers.get(seededCustomers.verified.id)!;
  const { id } = openAccount(books, owner);
  // Stores each step except the code's, so that the code is all that the second agreement still
  // lacks.
  steps.codes.filter((code) => code !== 'OTP').forEach((code) => steps.store(books, owner, { code }));
  control.partnerSavings.refuse({ customerId: owner.id, reason: 'CIF001' });
  sendOpeningCode(books, owner, id);
  // This code belongs to the first account, which the partner refuses. The account opened below
  // has had none, and the home screen must not take the old one for it.
  confirmAccount(books, owner, id, control.identity.sentCode({ to: owner.phone ?? '' }) ?? '');
  // The minute lets the refusal happen and sets the second agreement clearly later than the first.
  control.clock.advance({ minutes: 1 });
  // The app may close before it has told of the agreement.
  openAccount(books, owner);
  store.dispatch(forgetCustomer());
  await signInAs('verified');
  await open('SCLendingHomeScreen', {});
  await screen.findByText('Bạn đang mở tài khoản. Chỉ còn vài bước nữa là xong.');
});

/**
 * Opens the confirmation of a contract over 2,000,000. No balance is passed, so the money is to
 * come by bank transfer. It waits for the button to be enabled, since a press on a disabled one
 * does nothing and the test would then wait in vain.
 */
const confirmContract = async () => {
  const product = store.getState().savingKafiPartner.kafiProducts?.find(({ id }) => id === K90);
  await open('SavingsKafiConfirmPaymentScreen', { product, paymentAmount: 2_000_000 });
  await waitFor(() => expect(screen.getByTestId(/confirm_purchase.touch_area/)).toBeEnabled());
};

/**
 * Sets a window from one minute before to one minute after the backend's present. At 10:00:00 it
 * runs from 09:59:00 to 10:01:00, so moving the clock by 120 seconds ends up a minute past its
 * end.
 */
const maintainNow = () => {
  const [from, to] = [-60_000, 60_000].map((more) =>
    new Date(backend.store.clock.now() + more).toISOString(),
  );
  const windows = [{ code: 'CONTRACT_MAINTENANCE', from: from!, to: to! }];
  backend.control.partnerSavings.maintain({ windows });
};

test('maintenance that has begun since the sign-in is told on the partner’s page', async () => {
  maintainNow();
  await open('SCLendingHomeScreen', {});
  await screen.findByText('Kafi đang bảo trì');
});

test('who saves at the partner isn’t asked to begin when the contracts can’t be read', async () => {
  saveAtPartner(backend, customerId, K90, 5_000_000);
  // Without `times` the fault stays, so a repeated read can't quietly succeed and hide the case.
  backend.control.faults.add({ kind: 'failing', operation: 'savings_contracts' });
  await open('SCLendingHomeScreen', {});
  await screen.findByText('Nạp thêm');
  // A check that a text is absent passes at once while answers are still on their way. Waiting for
  // the traffic to end makes it mean something.
  await settled(backend);
  expect(screen.queryByText(/Bắt đầu khoản tích luỹ đầu tiên|các bước mở tài khoản/)).toBeNull();
});

test('who may have an account at a silent partner is told that it is not known, and of no steps to one', async () => {
  // `beforeEach` has already read the account. It has to be forgotten, or the screen would show it
  // from the store and the failing read would go unnoticed.
  store.dispatch(forgetCustomer());
  await signInAs('invested');
  backend.control.faults.add({ kind: 'failing', operation: 'savings_account' });
  await open('SCLendingHomeScreen', {});
  await screen.findByText('Chưa tải được tài khoản Kafi của bạn');
  backend.control.faults.clear();
  await press('Thử lại');
  await screen.findByText('Nạp thêm');
});

test('a partner that says nothing is said to be silent about its products, too, until it answers', async () => {
  store.dispatch(forgetCustomer());
  await signInAs('invested');
  const silence = backend.control.faults;
  // A promise that the test resolves by hand, so the partner stays silent for exactly as long as
  // the first expectation needs.
  const until = Promise.withResolvers<void>();
  silence.add({ kind: 'slow', operation: 'savings_partner', until: () => until.promise });
  await open('SCLendingHomeScreen', {});
  await screen.findByText('Chưa tải được các sản phẩm');
  // The fault is cleared before the held answer is let go, so that requests which follow from it
  // are answered without delay.
  silence.clear();
  until.resolve();
  await screen.findByText('K90');
});

test('what a silent partner says at last is shown without a press', async () => {
  store.dispatch(forgetCustomer());
  await signInAs('verified');
  // The operation is a pattern: this one matches whatever begins with `savings_`, so the account,
  // the contracts and the products fail together.
  backend.control.faults.add({ kind: 'failing', operation: 'savings_.*' });
  await open('SCLendingHomeScreen', {});
  // More than one retry button shows that several parts of the page have failed. They must all
  // vanish below though nothing is pressed, which proves that the page asks again by itself.
  await waitFor(() => expect(screen.getAllByText('Thử lại').length).toBeGreaterThan(1));
  backend.control.faults.clear();
  await waitFor(() => expect(screen.queryAllByText('Thử lại').length).toBe(0));
});

test('a partner that is slow, but goes on answering, isn’t called out of reach, nor asked again', async () => {
  store.dispatch(forgetCustomer());
  await signInAs('verified');
  // Both answers are held before the screen opens, so that neither request can slip through before
  // the test is ready for it.
  const [contracts, account] = ['savings_contracts', 'savings_account'].map((operation) =>
    backend.holdAnswer({ operation }),
  );
  // With `advanceTimers` the fake clock also moves along with real time, so the waits of the
  // testing library still end. The test adds its own seconds on top.
  jest.useFakeTimers({ advanceTimers: true });
  await open('SCLendingHomeScreen', {});
  // Each answer is kept back for 4 seconds after its request arrives, one after the other: 8
  // seconds in all, but with an answer in between. A limit on the whole load would call the
  // partner out of reach here, a limit on silence doesn't.
  for (const held of [contracts!, account!]) {
    await held.arrived;
    await act(() => jest.advanceTimersByTimeAsync(4000));
    // Looked at while the answer is still out, since the notice could appear during the wait and
    // be gone once the answer is in.
    expect(screen.queryByText(/^Chưa tải được/)).toBeNull();
    held.answer();
  }
  await screen.findByText('Mở tài khoản');
  // One request in total: the slowness made the app neither give up nor start over.
  expect(backend.sent.filter(({ body }) => body.includes('open_account_steps'))).toHaveLength(1);
});

test('products at rates that a slow partner tells one after the other are not called out of reach', async () => {
  // Drops the products that `beforeEach` has read. With them in the store the slow answers
  // wouldn't matter.
  store.dispatch(updateKafiProducts({ kafiProducts: undefined }));
  for (const operation of ['savings_products', 'savings_promotion'])
    backend.control.faults.add({ kind: 'slow', operation, delay: 4000 });
  jest.useFakeTimers({ advanceTimers: true });
  await open('SCLendingHomeScreen', {});
  // The two answers take 4 seconds each, so 8 when asked for in turn, and nine steps of a second
  // outlast them. Looking after each step also catches a notice that shows briefly.
  for (let second = 0; second < 9; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(screen.queryByText('Chưa tải được các sản phẩm')).toBeNull();
  }
  await screen.findByText('K90');
});

test('maintenance that has ended since the sign-in holds up no money', async () => {
  maintainNow();
  // Puts the window into the store while it still holds. Two minutes later it is over, and the
  // portfolio must find that out instead of trusting what it was told.
  await getPartnerMaintenance();
  backend.control.clock.advance({ seconds: 120 });
  await open('SavingsKafiPortfolioScreen', {});
  await waitFor(() => expect(store.getState().savingKafiPartner.maintenance).toEqual({}));
});

test('a contract whose answer was lost is found and paid; none is opened twice', async () => {
  await confirmContract();
  // A `lost` request is carried out and its answer dropped, unlike an `unreachable` one, which
  // doesn't get to the backend. So the contract exists although the app has heard nothing.
  backend.control.faults.add({ kind: 'lost', operation: 'savings_open_contract', times: 1 });
  await press('Xác nhận');
  await screen.findByText('Số tiền cần chuyển');
  // The confirmation has left the stack. Going back can't return the customer to a button that
  // would open a second contract.
  expect(openScreens()).toEqual(['HomeTabBar', 'SavingsKafiPaymentInfoScreen']);
  expect(records().contracts).toHaveLength(1);
});

test('a promised offer outlasts an answer that is missing', async () => {
  await confirmContract();
  // Keeps the rate as the customer has read it, to be compared after the products have been read
  // once more without their promotion.
  const promised = screen.getByText(/%\/năm$/).children.join('');
  backend.control.faults.add({ kind: 'failing', operation: 'savings_promotion' });
  await getListKafiProducts();
  // Leaving the screen and coming back gives it the occasion to read its offer again, and this
  // time the promotion fails.
  await act(() => navigationRef.navigate('ForgotPinCodeScreen' as never));
  await act(() => navigationRef.goBack());
  await settled(backend);
  expect(screen.getByText(promised)).toBeTruthy();
  // While the promotion can't be read, the press must not open a contract at a lower rate without
  // a word. It reports that no answer came, and the same press works once the fault is gone.
  await press('Xác nhận');
  await screen.findByText('Chưa nhận được trả lời từ máy chủ. Hãy kiểm tra mạng rồi thử lại.');
  backend.control.faults.clear();
  await press('Xác nhận');
  await screen.findByText('Số tiền cần chuyển');
  // The array has to match in length too: there is one contract, and it has the promised rate.
  expect(records().contracts).toMatchObject([{ isPromoted: true }]);
});

test('who saves at a partner that does not tell of the account is offered no new one, and can ask again', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  store.dispatch(forgetCustomer());
  await signInAs('invested');
  backend.control.faults.add({ kind: 'failing', operation: 'savings_account' });
  await open('SavingsKafiPortfolioScreen', {});
  await screen.findByText('Chưa tải được tài khoản Kafi của bạn');
  await screen.findByText('Hiện bạn không có hợp đồng nào');
  expect(screen.queryByText('Mở tài khoản')).toBeNull();
  // The notice stands while the partner is asked again.
  backend.control.faults.clear();
  // For the balance, and for the account.
  const answers = [1, 2].map(() => backend.holdAnswer({ operation: 'savings_account' }));
  // Five seconds make the app ask again by itself. Both answers are held, so the notice is looked
  // at in the middle of that attempt and must not flicker away.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('Chưa tải được tài khoản Kafi của bạn')).toBeTruthy();
  // Pressed while the earlier requests are still open, to show that the retry is on offer then as
  // well.
  await press('Thử lại');
  answers.forEach(({ answer }) => answer());
  await settled(backend);
  expect(screen.queryByText('Chưa tải được tài khoản Kafi của bạn')).toBeNull();
});

test('money that waits at the partner is led into a contract, though nothing was known of the account', async () => {
  const accountNumber = records().account?.number ?? '';
  // There is no contract yet, so the money stays in the account as a balance. The customer is
  // forgotten afterwards, and the screen has to discover both the account and its money.
  backend.control.bank.creditTransfer({ accountNumber, amount: 5_000_000, content: 'tiet kiem' });
  store.dispatch(forgetCustomer());
  await signInAs('invested');
  await open('SavingsKafiPortfolioScreen', {});
  await screen.findByTestId('create_contract_warning');
});

test('who was promised an offer that is used up at the press is asked first', async () => {
  await confirmContract();
  const { code, limit } = PROMOTION;
  // Another contract takes the whole limit after the screen has promised the offer and before the
  // press, so the promise can't be kept any more.
  saveAtPartner(backend, customerId, K90, limit, code);
  await press('Xác nhận');
  await screen.findByText('Ưu đãi lãi suất đã hết');
  // The one contract is the one that used up the offer. The press itself has opened none until the
  // customer agrees to the normal rate.
  expect(records().contracts).toHaveLength(1);
  await press('Vẫn mở hợp đồng');
  await screen.findByText('Số tiền cần chuyển');
  expect(records().contracts.at(-1)).toMatchObject({ amount: 2_000_000, promotionRate: 0 });
});

test('a contract that arrives late, with the last of the offer, is found before the offer is said to be over', async () => {
  const { account } = records();
  const [amount, accountNumber] = [PROMOTION.limit, account?.number ?? ''];
  // Credits twice the amount. A second contract would therefore not fail for want of money, and
  // the count at the end would expose it.
  backend.control.bank.creditTransfer({ accountNumber, amount: 2 * amount, content: 'tiet kiem' });
  const confirmFromBalance = async () => {
    const product = store.getState().savingKafiPartner.kafiProducts?.find(({ id }) => id === K90);
    await open('SavingsKafiConfirmPaymentScreen', {
      product,
      paymentAmount: amount,
      kafiAccountBalance: amount,
    });
    await waitFor(() => expect(screen.getByTestId(/confirm_purchase.touch_area/)).toBeEnabled());
  };
  await confirmFromBalance();
  // The first attempt doesn't reach the backend, so at this point there is no contract, though the
  // app can't know that.
  backend.control.faults.add({ kind: 'unreachable', operation: 'savings_open_contract', times: 1 });
  await press('Xác nhận');
  await screen.findByText('Chưa rõ hợp đồng đã được mở hay chưa');
  await confirmFromBalance();
  // Takes the very request that got stuck and delivers it now, with its own headers and body, as a
  // slow network might. It opens the contract and uses up the offer.
  const { path, headers, body } = backend.sent.findLast((one) => one.body.includes('savings_open_contract'))!;
  await backend.fetch(new Request(`http://localhost${path}`, { method: 'POST', headers, body }));
  expect(records().contracts).toMatchObject([{ amount, isPromoted: true }]);
  // The offer is now gone because of the customer's own contract. The app must find that contract
  // first; asking about the offer first would announce its end and invite the customer to open
  // another.
  await press('Xác nhận');
  await waitFor(() => expect(openScreens()).toContain('SavingsOpenContractResultScreen'));
  expect(screen.queryByText('Ưu đãi lãi suất đã hết')).toBeNull();
  expect(records().contracts).toHaveLength(1);
});

test('nobody knows whether there is a contract: it is said, and nothing can be sent again', async () => {
  await confirmContract();
  // Here the fault stays for each attempt, so trying again brings no certainty either. That is
  // what separates this case from a single lost answer.
  backend.control.faults.add({ kind: 'unreachable', operation: 'savings_open_contract' });
  await press('Xác nhận');
  await screen.findByText('Chưa rõ hợp đồng đã được mở hay chưa');
  expect(screen.queryByText('Xác nhận')).toBeNull();
});

test('a contract that the partner refuses is said to be refused, and where its money is', async () => {
  const { account } = records();
  const [amount, accountNumber] = [2_000_000, account?.number ?? ''];
  backend.control.bank.creditTransfer({ accountNumber, amount, content: 'tiet kiem' });
  // Set before the contract is opened, so that the partner turns it down as the clock moves on
  // below.
  backend.control.partnerSavings.refuse({ customerId, reason: 'any' });
  const wish = { product_id: K90, amount, payment_method: 'ACCOUNT_BALANCE' } as const;
  const { id: contractId } = openContract(backend.store, customer(), wish);
  backend.control.clock.advance({ seconds: 5 });
  // Makes sure that the money is back in the balance before the screen opens, because the screen
  // is about to tell the customer so.
  expect(records().balance).toBe(amount);
  await open('SavingsOpenContractResultScreen', { contractId });
  await screen.findByText('Kafi chưa mở được hợp đồng K90');
  await screen.findByText(/^Tiền vẫn ở trong tài khoản của bạn tại Kafi/);
});

test('a contract that was begun by a link over its own steps leads home, not into them again', async () => {
  const { id: contractId } = saveAtPartner(backend, customerId, K90, 2_000_000);
  await open('SavingsOpenContractResultScreen', { contractId, fromScreen: 'SavingsSelectProducts' });
  await fireEvent.press(await screen.findByTestId(/close.touch_area$/));
  expect(openScreens()).toEqual(['HomeTabBar']);
});

test('money that is too little for a contract leads to the account that takes the rest', async () => {
  await open('SavingsKafiInputScreen', { productId: K90, kafiAccountBalance: 300_000 });
  // The rest is the minimum less what waits at the partner: 1,000,000 − 300,000 = 700,000.
  const explanation = await screen.findByText(
    /^Hợp đồng cần tối thiểu 1,000,000 đ. Hãy chuyển thêm 700,000 đ/,
  );
  expect(explanation).toHaveTextContent(new RegExp(records().account?.number ?? '-'));
});

test('money that has arrived is not asked for again, and closing leads home', async () => {
  const contract = saveAtPartner(backend, customerId, K90, 2_000_000);
  await open('SavingsKafiPaymentInfoScreen', { contractId: contract.id });
  await screen.findByText('Đã nhận được tiền');
  await fireEvent.press(screen.getByTestId(/close.touch_area$/));
  // The partner's page is in the stack although the test didn't open it: closing puts it there and
  // takes the payment screen away.
  expect(openScreens()).toEqual(['HomeTabBar', 'SCLendingHomeScreen']);
});

test.each([
  ['the newest one', undefined, 5_000_000],
  ['the one that was pressed', 'earlier', 3_000_000],
])(
  'of deposits into a running contract, %s is asked for by its own amount',
  async (_, transactionId, amount) => {
    const { id: contractId } = saveAtPartner(backend, customerId, K90, 20_000_000);
    const { transactions } = records();
    const now = backend.store.clock.now();
    // Copied from the contract's real transaction, so that it keeps whatever ties it to the
    // contract. `NEW` without a `depositedAt` makes it a payment that is still awaited.
    const deposit: (typeof transactions)[number] = {
      ...transactions.at(-1)!,
      id: 'earlier',
      type: 'DEPOSIT',
      status: 'NEW',
      amount: 3_000_000,
      createdAt: now,
      depositedAt: undefined,
    };
    // One millisecond younger than the other, which is enough to make it the newest. Without a
    // `transactionId` the screen must choose it and ask for 5,000,000, not 3,000,000.
    const later = { ...deposit, id: 'later', amount: 5_000_000, createdAt: now + 1 };
    stateOf(backend.store).transactions.push(deposit, later);
    await open('SavingsKafiPaymentInfoScreen', { contractId, transactionId });
    await screen.findByText('Số tiền cần chuyển');
    screen.getByText(inDong(amount));
  },
);

/**
 * Asks for money from a contract of 20,000,000 directly in the books and stops before the code is
 * confirmed. The request is then the latest transaction, which is why its id is taken from the
 * end.
 */
const askFor = (amount: number) => {
  const { id: contractId } = saveAtPartner(backend, customerId, K90, 20_000_000);
  askForWithdrawal(backend.store, customer(), contractId, amount);
  return { contractId, transactionId: records().transactions.at(-1)!.id };
};

describe('while the customer looks on, though the connection that tells news is down,', () => {
  beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
  // The backend and the app keep separate clocks. The backend's goes first, so that what is due
  // has happened by the time the app's timers make it ask again; the other way round it would read
  // the old state.
  const later = () => {
    backend.control.clock.advance({ seconds: 5 });
    return act(() => jest.advanceTimersByTimeAsync(5000));
  };

  test('a contract that has begun is said to have', async () => {
    const { account } = records();
    const [amount, accountNumber] = [2_000_000, account?.number ?? ''];
    backend.control.bank.creditTransfer({ accountNumber, amount, content: 'tiet kiem' });
    const wish = { product_id: K90, amount, payment_method: 'ACCOUNT_BALANCE' } as const;
    const { id: contractId } = openContract(backend.store, customer(), wish);
    await open('SavingsOpenContractResultScreen', { contractId });
    await screen.findByText(inDong(amount));
    await later();
    await screen.findByText('Hợp đồng K90 đã có hiệu lực');
  });

  test('money that has arrived is asked for no longer', async () => {
    const wish = { product_id: K90, amount: 2_000_000, payment_method: 'BANK_TRANSFER' } as const;
    const { id: contractId } = openContract(backend.store, customer(), wish);
    await open('SavingsKafiPaymentInfoScreen', { contractId });
    await screen.findByText('Số tiền cần chuyển');
    const { account, transactions } = records();
    // The transfer repeats the words of the contract's own payment. The amount alone wouldn't say
    // which payment it is meant for.
    const { content } = transactions.at(-1)!;
    const accountNumber = account?.number ?? '';
    backend.control.bank.creditTransfer({ accountNumber, amount: 2_000_000, content: content ?? '' });
    await later();
    await screen.findByText('Đã nhận được tiền');
  });

  test('a withdrawal that is paid is said to be', async () => {
    const { contractId, transactionId } = askFor(5_000_000);
    // Confirmed in the books before the screen opens, so the screen starts from a request that is
    // accepted but not yet paid.
    confirmWithdrawal(
      backend.store,
      customer(),
      contractId,
      backend.control.identity.sentCode({ to: phone }) ?? '',
    );
    await open('SavingsKafiRequestResultScreen', { contractId, transactionId });
    await screen.findByText('Đã nhận lệnh rút tiền');
    await later();
    await screen.findByText('Tiền đang được chuyển');
  });
});

test('who has no PIN yet creates one before money leaves a contract', async () => {
  const { id: contractId } = saveAtPartner(backend, customerId, K90, 20_000_000);
  // Changes what the app believes, not the customer in the backend: the screen decides from the
  // store whether a PIN has to be created first.
  store.dispatch(updateUserInfo({ has_pin_code: false }));
  await open('SavingsKafiContractDetailScreen', { contractId });
  await press('Rút tiền');
  await screen.findByText('Chỉ mất chưa đến một phút để tạo.');
});

// Both start from a contract of 20,000,000. Asking for 5,000,000 leaves a rest and leads to the
// code of a withdrawal; asking for the full 20,000,000 ends the contract and leads to the code of
// a termination.
test.each([
  ['a part', 5_000_000, 'SavingsContractWithdrawalConfirmOTPScreen'],
  ['all', 20_000_000, 'SavingsContractTerminationConfirmOTPScreen'],
])(
  '%s of a contract that was left at its code is completed from its transaction',
  async (_, amount, name) => {
    const { transactionId } = askFor(amount);
    await open('SavingsKafiTransactionDetailScreen', { transactionId });
    await press('Hoàn tất ngay');
    await waitFor(() => expect(openScreens().at(-1)).toBe(name));
    await enterCode();
    await screen.findByText('Đã nhận lệnh rút tiền');
    // What is paid out is the principal plus the profit less the tax. With 5,000,000, a profit of
    // 20,000 and a tax of 1,000 the screen would show 5,019,000.
    const { principal, profit, tax } = records().transactions.at(-1)!;
    await screen.findAllByText(inDong(principal + profit - tax));
    expect(openScreens()).toEqual([
      'HomeTabBar',
      'SavingsKafiTransactionDetailScreen',
      'SavingsKafiRequestResultScreen',
    ]);
    // Apart from the opening there is one transaction, so completing the request didn't create
    // another beside it.
    expect(records().transactions.filter(({ type }) => type !== 'OPEN')).toHaveLength(1);
  },
);

test('an unpaid contract leads from its transaction to the payment', async () => {
  const wish = { product_id: K90, amount: 2_000_000, payment_method: 'BANK_TRANSFER' } as const;
  openContract(backend.store, customer(), wish);
  await open('SavingsKafiTransactionDetailScreen', { transactionId: records().transactions.at(-1)!.id });
  await press('Chuyển khoản ngay');
  await screen.findByText('Số tiền cần chuyển');
});

test('what is asked for is the amount that the partner accepts, and the customer has read', async () => {
  const { id: contractId } = saveAtPartner(backend, customerId, K90, 20_000_000);
  // Alters the answer on its way to the app: the lookbehind finds the amount inside
  // `savings_withdrawal_info` and leaves the rest alone. The customer asked for 5,000,000, and the
  // partner accepts 4,000,000.
  changeAnswers((text) => text.replace(/(?<="savings_withdrawal_info":{"amount":)5000000/, '4000000'));
  await open('SavingsKafiWithdrawConfirmScreen', { contractId, amount: 5_000_000 });
  await screen.findByText(inDong(4_000_000));
  await press('Xác nhận');
  await screen.findByText('Nhập mã xác thực');
  await enterCode();
  await screen.findByText('Đã nhận lệnh rút tiền');
  // The amount that was shown is the one that leaves the contract, not the one that the screen was
  // opened with.
  expect(records().transactions.at(-1)).toMatchObject({ principal: 4_000_000 });
});

describe('the code of a withdrawal', () => {
  const enter = async () => {
    const { contractId } = askFor(5_000_000);
    await open('SavingsContractWithdrawalConfirmOTPScreen', { contractId, amount: 5_000_000 });
    return contractId;
  };

  test('a wrong one is said to be wrong, and another one can be entered', async () => {
    await enter();
    await enterCode('000000');
    await screen.findByText(/^Mã xác thực chưa đúng/);
    // The code that was sent still works after a wrong attempt, so no new one has to be requested.
    await enterCode();
    await screen.findByText('Đã nhận lệnh rút tiền');
  });

  test('a lost answer is looked up; closing the result leads to the contract', async () => {
    const contractId = await enter();
    backend.control.faults.add({
      kind: 'lost',
      operation: 'savings_confirm_withdrawal_contract',
      times: 1,
    });
    await enterCode();
    await screen.findByText('Đã nhận lệnh rút tiền');
    await fireEvent.press(screen.getByTestId(/close.touch_area$/));
    await screen.findByText('Chi tiết hợp đồng');
    // The result must lead to the contract that the money came from, so the parameter is checked
    // as well as the screen.
    expect(navigationRef.getCurrentRoute()).toMatchObject({ params: { contractId } });
    expect(openScreens()).toEqual(['HomeTabBar', 'SavingsKafiContractDetailScreen']);
  });
});

describe('a code that reaches the partner after the app has given up', () => {
  beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));

  // Enters the code while the backend can't be reached, lets the app give up, and then has the
  // same code take effect in the books. The app believes that nothing has happened while the money
  // is already leaving. Returns the code, which is spent by now.
  const enterTooEarly = async () => {
    const { contractId } = askFor(5_000_000);
    await open('SavingsContractWithdrawalConfirmOTPScreen', { contractId, amount: 5_000_000 });
    const code = backend.control.identity.sentCode({ to: phone }) ?? '';
    backend.control.faults.add({
      kind: 'unreachable',
      operation: 'savings_confirm_withdrawal_contract',
      times: 1,
    });
    await enterCode(code);
    await screen.findByText('Chưa nhận được trả lời từ máy chủ. Hãy kiểm tra mạng rồi thử lại.');
    confirmWithdrawal(backend.store, customer(), contractId, code);
    return code;
  };

  test.each([
    ['entered again', (code: string) => enterCode(code)],
    [
      'asked for again',
      async () => {
        // A minute passes before the code can be asked for again. This path ignores the code it is
        // handed.
        await act(() => jest.advanceTimersByTimeAsync(60_000));
        await press('Gửi lại mã');
      },
    ],
  ])('%s, it takes the money once', async (_, goOn) => {
    await goOn(await enterTooEarly());
    await screen.findByText('Đã nhận lệnh rút tiền');
    // The customer's second try must discover the withdrawal that went through instead of making
    // another.
    expect(records().transactions.filter(({ type }) => type === 'WITHDRAWAL')).toHaveLength(1);
  });
});

test('without its figures nothing can be settled', async () => {
  const { id: contractId } = saveAtPartner(backend, customerId, K90, 20_000_000);
  backend.control.faults.add({ kind: 'failing', operation: 'savings_termination_info' });
  await open('SavingsKafiSettleConfirmationScreen', { contractId });
  await screen.findByText('Chưa tải được thông tin tất toán');
  // Without figures the customer can't know what settling would pay, so there must be no button to
  // agree with.
  expect(screen.queryByText('Xác nhận')).toBeNull();
  backend.control.faults.clear();
  await press('Thử lại');
  await screen.findByText('Bạn nhận được');
  screen.getByText(/^Nếu giữ đến \d\d:\d\d ngày/);
});

describe('confirmed by PIN', () => {
  // The shared ending of both tests below: the screen names flexible savings as the destination,
  // and once the clock has moved the transaction has succeeded there.
  const paidIntoSavings = async () => {
    await screen.findByText(/Tiền sẽ về tích luỹ linh hoạt của bạn/);
    await act(async () => backend.control.clock.advance({ seconds: 5 }));
    expect(records().transactions.at(-1)).toMatchObject({
      receiveMethod: 'FLEXIBLE_SAVING',
      status: 'SUCCESS',
    });
  };

  test('all of a contract goes into flexible savings', async () => {
    const { id } = saveAtPartner(backend, customerId, K90, 20_000_000);
    // This screen takes no parameters and finds its contract in the store, so the id has to be
    // there before it opens.
    store.dispatch(updateSettleContractId(id));
    await open('SavingsKafiSettlePinCodeScreen', {});
    await typeDigits(pin);
    await paidIntoSavings();
  });

  test('so does a part of it', async () => {
    const { id } = saveAtPartner(backend, customerId, K90, 20_000_000);
    // Built by hand, because the screen asks for these few fields and not for a whole contract.
    // The amount that leaves is `withdraw_amount`, 1,000,000 of the 20,000,000 available.
    const contract = {
      id,
      available_amount: 20_000_000,
      withdraw_info: { withdraw_amount: 1_000_000 },
      termination_info: { net_income: 0 },
      product: { name: 'K90' },
    };
    await open('SavingsKafiWithdrawPinCodeScreen', { contract });
    await typeDigits(pin);
    await screen.findByText('1,000,000 đ');
    await paidIntoSavings();
  });
});

test('why the first withdrawal from a contract is refused is told, also after a request that did not get through', async () => {
  const { id } = saveAtPartner(backend, customerId, K90, 20_000_000);
  // Turns the empty lists in the answers into `null`, so the call must cope with a contract that
  // has no earlier withdrawals in either form.
  changeAnswers((text) => text.replaceAll('[]', 'null'));
  backend.control.faults.add({ kind: 'unreachable', operation: 'saving_withdraw_contract', times: 1 });
  // A request that got no answer is `unclear`, since the app can't tell whether the money has
  // left. The second one is answered, and must be reported as refused instead of being mistaken
  // for the first.
  expect((await withdrawByPin(id, 1_000_000)).kind).toBe('unclear');
  // The PIN has not been checked.
  expect((await withdrawByPin(id, 1_000_000)).kind).toBe('refused');
});

test('what the server says under a text’s name stands on its screen', async () => {
  const { id: contractId } = saveAtPartner(backend, customerId, K90, 5_000_000);
  const value = { saving_kafi_settle_confirm: { early_interest_rate: 'Lãi khi rút sớm' } };
  // The document is replaced before `startTexts` reads it, and the screen opens last, so that it
  // already finds the server's wording.
  backend.control.documents.replace({ path: 'realtime/lang/vi', value });
  await startTexts();
  await open('SavingsKafiSettleConfirmationScreen', { contractId });
  await screen.findByText('Lãi khi rút sớm');
});
