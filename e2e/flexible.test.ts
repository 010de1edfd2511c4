/*
 * Takes customers through flexible savings: paying in, withdrawing, a first deposit at a special
 * rate, and a withdrawal whose answer gets lost. The journeys act on the screen, while payments,
 * approvals, broken calls and the passing of time come from the backend's controls. What the
 * screen shows is then compared with the backend's books. Balances are read anew after the clock
 * has moved, because profit may have been added in between.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { withdrawableOf } from '../backend/savings/flexible.ts';
import { dong, holdings, payOpenOrder } from './books.ts';
import {
  comeHome,
  comeToSavings,
  enterPin,
  goBack,
  press,
  pressKeys,
  see,
  seeFocus,
  skipFirstSteps,
  touch,
} from './hand.ts';
import { journey, type Journey } from './journey.ts';

/**
 * Three of the four journeys use this customer, and flexibleBalance reads this id whichever
 * journey calls it.
 */
const { id, pin } = seededCustomers.invested;

/**
 * A card may be in the page more than once, for example on a screen beneath, so hidden copies are
 * left out and the first visible one with this amount will do. It waits rather than compares,
 * which gives the screen time to catch up.
 */
const seesFigure = (page: Page, card: string, amount: number) =>
  page
    .getByTestId(`${card}.value.text`)
    .filter({ hasText: dong(amount), visible: true })
    .first()
    .waitFor();

/**
 * Reads the customer's entry in the books. Without such an entry the balance counts as zero.
 */
const flexibleBalance = ({ backend }: Pick<Journey, 'backend'>) =>
  backend.control.savings.books().balances[`flexible:${id}`] ?? 0;

journey(
  'money goes into flexible savings, earns there, and comes back to the bank account',
  async (phone) => {
    const { page, backend } = phone;
    await comeToSavings(phone, 'flexible');
    const before = flexibleBalance(phone);
    await seesFigure(page, 'total_saving', before);

    await press(page, 'Nạp tiền');
    // The keypad has a key for three zeros, so three presses make 2,000,000.
    await pressKeys(page, ['2', '000', '000']);
    await press(page, 'Tiếp tục');
    await press(page, 'Xác nhận');
    await see(page, 'Số tiền cần chuyển');
    payOpenOrder(phone, 'invested', 2_000_000);
    await touch(page, 'close.touch_area');
    await seesFigure(page, 'total_saving', before + 2_000_000);

    // Three days can cross the end of a month, whose profit then joins the balance. From here on
    // the expected figure comes from the books and not from before + 2,000,000.
    backend.control.clock.advance({ days: 3 });
    await goBack(page);
    await press(page, 'Tích luỹ linh hoạt');
    // By then a month may have ended: its profit is part of the balance, and news.
    await seesFigure(page, 'total_saving', flexibleBalance(phone));
    // The news of a profit covers the screen if there was one, which shows in a balance above the
    // deposit. An unconditional click would wait in vain in the middle of a month.
    if (flexibleBalance(phone) > before + 2_000_000) await page.getByTestId('close-aha-popup').click();
    // Read just before the withdrawal, so that the deposit above doesn't disturb the comparison
    // after the approval.
    const outside = backend.control.savings.books().balances.outside ?? 0;

    await touch(page, 'fs_detail.withdraw.touch_area');
    await press(page, 'Lý do khác');
    await pressKeys(page, ['1', '5', '0', '0', '000']);
    await press(page, 'Tiếp tục');
    await press(page, 'Xác nhận');
    await press(page, 'Rút tiền');
    await see(page, 'Nhập mã PIN');
    // A wrong PIN first: it must be refused with a message, and the right one must still be
    // accepted on the same screen.
    await enterPin(page, '000000');
    await see(page, /Mã PIN chưa đúng/);
    await enterPin(page, pin);
    await see(page, 'Đã nhận lệnh rút tiền');
    await press(page, 'Hoàn tất');
    await see(page, 'Giao dịch đang chờ');
    await seesFigure(page, 'total_saving', flexibleBalance(phone));

    const [withdrawal] = backend.control.savings.withdrawals({ customerId: id });
    assert.equal(withdrawal?.reason, 'Lý do khác');
    // Approval is what sends the money out, so the outside account is compared after it and grows
    // by 1,500,000.
    backend.control.savings.approveWithdrawal({ id: withdrawal.id });
    const { balances } = backend.control.savings.books();
    assert.equal(balances.outside, outside + 1_500_000);
    // Each movement takes from one account what it gives to another, so all balances together stay
    // at zero. Any other sum means that money appeared or vanished.
    assert.equal(
      Object.values(balances).reduce((sum, balance) => sum + balance, 0),
      0,
    );

    await goBack(page);
    await goBack(page);
    await press(page, 'Đầu tư');
    // The home shows savings and reward as one sum, so both are added before comparing.
    const { savings, reward } = holdings(phone, id);
    await see(page, dong(savings + reward));
  },
);

journey('who takes out everything reads of the last profit over what is left: nothing', async (phone) => {
  // The loop below passes day after day, before the app is opened, until more can be withdrawn
  // than the booked balance. That surplus is the profit whose news this journey is about.
  const { page, backend } = phone;
  // On the first of a month nothing has been earned yet.
  while (withdrawableOf(backend.store, id) === flexibleBalance(phone))
    backend.control.clock.advance({ days: 1 });
  await comeToSavings(phone, 'flexible');
  await seesFigure(page, 'total_saving', flexibleBalance(phone));
  await touch(page, 'fs_detail.withdraw.touch_area');
  await press(page, 'Bỏ qua');
  // The amount includes the profit and depends on today's date, so it is asked of the backend and
  // can't be written down here.
  await pressKeys(page, `${withdrawableOf(backend.store, id)}`);
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
  await press(page, 'Rút tiền');
  await see(page, 'Nhập mã PIN');
  await enterPin(page, pin);
  await press(page, 'Hoàn tất');
  await see(page, 'Tiền của bạn vừa sinh lời!');
  await seesFigure(page, 'total_saving', 0);
  // The cross stands in the card's corner, and leaves the title its whole width.
  const cross = await page.getByTestId('close-aha-popup').boundingBox();
  const title = await page.getByText('Tiền của bạn vừa sinh lời!').boundingBox();
  // A box is null if its element isn't visible, which fails the check too. The cross must end
  // above the title's upper edge and reach further right than the title does.
  assert(cross && title && cross.y + cross.height < title.y && cross.x + cross.width > title.x + title.width);
});

journey('a first deposit of a billion earns the special rate of the highest tier', async (phone) => {
  const { page, backend } = phone;
  await skipFirstSteps(page);
  await comeHome(phone, 'premiumNew');
  await press(page, 'Tích luỹ ngay');
  await press(page, 'Kỳ hạn khác');
  await touch(page, 'product_offer-flexible-diamond.touch_area');
  // These keys make 900,000,000, which still earns 5.00%. One more zero makes it 9,000,000,000 and
  // raises the rate to 6.00%, so both sides of the tier's limit are seen.
  await pressKeys(page, ['9', '0', '0', '000', '000']);
  await see(page, /5.00%\/năm$/);
  await pressKeys(page, ['0']);
  await see(page, /6.00%\/năm$/);
  await press(page, 'Tiếp tục');
  await see(page, '9,000,000,000 đ');
  await see(page, '6.00%/năm');
  await press(page, 'Xác nhận');
  await see(page, 'Số tiền cần chuyển');
  const [order] = backend.control.savings.orders({ customerId: seededCustomers.premiumNew.id });
  // The customer touched the plain diamond offer, but the order carries the product ending in
  // "-first": the special rate hangs on the product of the order.
  assert.deepEqual([order?.amount, order?.productPid], [9_000_000_000, 'offer-flexible-diamond-first']);
});

/** Opens the app, and wishes for the same each time, up to the PIN. */
const withdraw = async (phone: Journey) => {
  // Stops at the PIN so that the caller can still arrange faults before anything is sent. Both
  // calls ask for 100,000, and the second journey step relies on the wishes being alike.
  const { page } = phone;
  await comeToSavings(phone, 'flexible');
  await touch(page, 'fs_detail.withdraw.touch_area');
  await press(page, 'Bỏ qua');
  await pressKeys(page, ['1', '0', '0', '000']);
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
  await press(page, 'Rút tiền');
  await see(page, 'Nhập mã PIN');
};

journey(
  'a withdrawal of which nobody knows is not sent again, unless the customer wants another',
  async (phone) => {
    const { page, backend } = phone;
    const made = () => backend.control.savings.withdrawals({ customerId: id }).length;
    await withdraw(phone);
    // The withdrawal is made, but its answer doesn't reach the app. The second fault keeps the app
    // from looking it up, so it can't know the outcome. Both are set after the screens before the
    // PIN, so as not to disturb those.
    backend.control.faults.add({ kind: 'lost', operation: 'create_withdrawal' });
    backend.control.faults.add({ kind: 'failing', operation: 'latest_withdrawals' });
    await enterPin(page, pin);
    await see(page, 'Chưa rõ lệnh rút đã được tạo hay chưa');
    await seeFocus(page, /^Chưa rõ lệnh rút/);
    // One withdrawal exists although the app is unsure, so sending the order again by itself would
    // have taken the money twice.
    assert.equal(made(), 1);
    await press(page, 'Xem giao dịch');
    await see(page, '-100,000 đ');

    backend.control.faults.clear();
    // One withdrawal may follow another after a while only.
    backend.control.clock.advance({ minutes: 5 });
    await withdraw(phone);
    await enterPin(page, pin);
    await see(page, 'Lần trước đã được tiếp nhận');
    // Still one: the PIN alone didn't send the second order, because the app found the first and
    // asks before going on.
    assert.equal(made(), 1);
    // Before that nobody can have read it.
    await page.waitForTimeout(1000);
    await press(page, 'Có, thêm lần nữa');
    await see(page, 'Đã nhận lệnh rút tiền');
    await seeFocus(page, 'Đã nhận lệnh rút tiền');
    assert.equal(made(), 2);
  },
);
