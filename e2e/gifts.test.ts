/*
 * Follows gifts of savings from the giver to the receiver: to a number without an account, two at
 * once, to the wrong person, and past their time. Some are bought on the screen, others are put
 * into the store by give, to shorten the way to the part under test. After the steps that move
 * money, books tells how much waits in gifts and how much a customer has, so a gift can be
 * followed from one to the other.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { createGift, type Gift } from '../backend/gifts/gifts.ts';
import { dong, transferAs } from './books.ts';
import {
  comeHome,
  enterPin,
  enterSentCode,
  fill,
  goBack,
  press,
  see,
  seeFocus,
  seeHome,
  signUp,
  skipFirstSteps,
  skipTour,
  touch,
} from './hand.ts';
import { journey, type Customer, type Journey } from './journey.ts';
import { readTransfer } from './qr.ts';

const FRIEND = '0987650001';

/** What stands in the books for gifts and for a customer; no dong is lost. */
const books = ({ backend: { control } }: Journey, customerId: string) => {
  // Every call also checks the books as a whole: the balances must add up to zero, and no transfer
  // may be left unmatched.
  const { balances } = control.savings.books();
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
  assert.equal(sum(Object.values(balances)), 0);
  assert.equal(balances.unmatched ?? 0, 0);
  // Money that still stands under one of the customer's orders counts as savings too, along with
  // the flexible balance. The waiting sum, in contrast, covers all gifts, whoever receives them.
  const orders = control.savings.orders({ customerId }).map(({ id }) => balances[`order:${id}`] ?? 0);
  return {
    waiting: sum(control.gifts.all().map(({ id }) => balances[`gift:${id}`] ?? 0)),
    savings: (balances[`flexible:${customerId}`] ?? 0) + sum(orders),
  };
};

/** The money of the transfer that the screen asks for arrives. */
const payAsShown = async ({ backend }: Journey, page: Page) => {
  // The transfer is read from a picture of the code on the screen, as a bank's app would do it. If
  // the code held a wrong amount or content, the transfer wouldn't count as paid and the check
  // would fail.
  const picture = page.getByTestId('transfer_qr_code').filter({ visible: true });
  const transfer = await readTransfer(page, await picture.screenshot());
  assert(backend.control.bank.creditTransfer(transfer).paid);
};

/**
 * Makes the gift directly in the store, without the screens and without paying for it. Its result
 * carries the link and the transfer content that the journeys need.
 */
const give = ({ backend: { store } }: Journey, from: Customer, to: Customer, amount: number): Gift => {
  const sender = store.customers.get(seededCustomers[from].id);
  assert(sender);
  return createGift(store, sender, {
    receiverId: seededCustomers[to].id,
    amount,
    message: `Gửi ${dong(amount)}`,
    themeId: 'family-2a',
    relationship: 'family',
    linkOf: (id) => `https://link.tamberlow.example/gift-sa/${id}`,
  });
};

const goTo = async (page: Page, origin: string, link: string) => {
  // Leaves the app for a plain stylesheet first, so that the link is opened from outside and not
  // from within a running app.
  await page.goto(`${origin}/fonts/faces.css`);
  await page.goto(link);
};

journey(
  'a new customer gives to a number without an account, whose owner comes by the link',
  async (phone) => {
    const { page, backend, anotherPhone } = phone;
    await skipTour(page);
    await signUp(phone, '0912345678');
    await touch(page, 'gift_entry.touch_area');
    await press(page, 'Tặng quà ngay');
    await press(page, 'Năm mới');
    await press(page, 'Tiếp tục');
    await see(page, 'Số tiền tặng');
    await touch(page, 'lucky_number.touch_area');
    await touch(page, 'lucky_600000.touch_area');
    await press(page, 'Chọn số tiền này');
    await press(page, 'Tiếp tục');
    await fill(page, 'phone_input', FRIEND);
    await see(page, 'Người nhận chưa có tài khoản Mavelo');
    await fill(page, 'receiver_name', 'Bé Na');
    await fill(page, 'note', 'Năm mới vui vẻ!');
    await press(page, 'Tiếp tục');
    await seeFocus(page, 'Hãy xem lại món quà trước khi mua');
    await see(page, dong(600_000));
    await press(page, 'Mua quà');
    await see(page, 'Số tiền cần chuyển');
    await payAsShown(phone, page);
    // The receiver has an id although nobody has signed up with that number yet, so the books can
    // be asked about this person before and after the gift is claimed.
    const [gift] = backend.control.gifts.all();
    assert(gift);
    assert.equal(gift.relationship, 'new_year');
    assert.deepEqual(books(phone, gift.receiverId), { waiting: 600_000, savings: 0 });

    const [sms] = backend.control.identity.sentMessages();
    assert.equal(sms?.to, FRIEND);
    const friend = await anotherPhone();
    await skipTour(friend);
    // The link is what follows "Mở quà: " in the message, so this journey also depends on how the
    // message is worded.
    await goTo(friend, backend.origin, sms.text.split('Mở quà: ')[1] ?? '');
    await see(friend, 'Năm mới vui vẻ!');
    await press(friend, 'Nhận quà');
    await see(friend, 'Đăng nhập để nhận quà');
    await press(friend, 'Nhận mã xác thực');
    await see(friend, 'Nhập mã xác thực');
    await enterSentCode(friend, backend, FRIEND);
    await see(friend, 'Năm mới vui vẻ!');
    // The button is pressed a second time: the first press led to signing in, and this one claims
    // the gift. Afterwards the 600,000 have moved from waiting to the friend's savings.
    await press(friend, 'Nhận quà');
    await see(friend, 'Chia sẻ');
    await see(friend, /Bé Na/);
    assert.deepEqual(books(phone, gift.receiverId), { waiting: 0, savings: 600_000 });
    await touch(friend, 'close.touch_area');
    await seeHome(friend);
    await see(friend, dong(600_000));
  },
);

journey(
  'an unpaid gift is found and paid; its receiver is led to two gifts and claims both',
  async (phone) => {
    const { page, comeBackAs } = phone;
    const { id } = seededCustomers.invested;
    // The receiver already has savings, so the final check adds the two gifts to this figure.
    const before = books(phone, id).savings;
    give(phone, 'verified', 'invested', 1_000_000);
    await skipFirstSteps(page);
    await comeHome(phone, 'verified');
    await touch(page, 'gift_entry.touch_area');
    await touch(page, 'close.touch_area');
    await see(page, /đang chờ bạn thanh toán/);
    await touch(page, 'remind_buy.touch_area');
    await press(page, 'Thanh toán');
    await see(page, 'Số tiền cần chuyển');
    await payAsShown(phone, page);
    await touch(page, 'close.touch_area');
    await see(page, 'Mavelo đã nhận được tiền.');
    await goBack(page);
    await see(page, /chưa nhận món quà của bạn/);
    // The reminder must go once the gift is paid, which may take the screen a moment, so its
    // disappearance is awaited.
    await page.getByText(/đang chờ bạn thanh toán/).waitFor({ state: 'hidden' });

    const second = give(phone, 'premium', 'invested', 500_000);
    // The second gift is paid past the screens, with its own content on the transfer. Together
    // with the first it makes the 1,500,000 checked at the end.
    transferAs(phone, 'invested', { amount: 500_000, content: second.content });
    await comeBackAs('invested');
    await enterPin(page, seededCustomers.invested.pin);
    await see(page, 'Nhận tất cả');
    await press(page, 'Nhận tất cả');
    await see(page, 'Chia sẻ');
    // On a low phone the card scrolls, and the buttons stay.
    await page.setViewportSize({ width: 320, height: 568 });
    // The box is measured after the screen has shrunk. Its upper edge must lie within the height
    // of 568, or the button would have scrolled out of sight.
    const share = await page.getByText('Chia sẻ', { exact: true }).last().boundingBox();
    assert(share && share.y < 568);
    assert.deepEqual(books(phone, id), { waiting: 0, savings: before + 1_500_000 });
  },
);

/**
 * Checks the button of the screen on top. It has to be there but disabled, as a button that isn't
 * found fails as well.
 */
const seeNoWayOn = async (page: Page) =>
  assert(await page.locator('[data-testid$=".confirm_gift.touch_area"]').last().isDisabled());

journey('a gift of somebody else, and one whose time is over, can’t be claimed', async (phone) => {
  const { page, backend, comeBackAs } = phone;
  const gift = give(phone, 'verified', 'premium', 1_000_000);
  // Nobody transfers money in this journey, yet after this minute the books hold the million as
  // waiting.
  backend.control.clock.advance({ minutes: 1 });
  await comeBackAs('invested', gift.link);
  await enterPin(page, seededCustomers.invested.pin);
  await see(page, 'Món quà này dành cho một số điện thoại khác.');
  await seeNoWayOn(page);
  // Opening the link as somebody else changed nothing: the money still waits for its receiver.
  assert.equal(books(phone, seededCustomers.invested.id).waiting, 1_000_000);

  backend.control.clock.advance({ days: 31 });
  await comeBackAs('premium', gift.link);
  await enterPin(page, seededCustomers.premium.pin);
  await see(page, 'Món quà đã hết hạn nhận.');
  await seeNoWayOn(page);
  // Once the time is over, the million no longer waits and stands among the giver's savings, so an
  // unclaimed gift goes back.
  assert.deepEqual(books(phone, seededCustomers.verified.id), { waiting: 0, savings: 1_000_000 });
});
