// What customers are told, and how they talk about the news.
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { saveElsewhere } from './books.ts';
import { comeHome, enterPin, goBack, press, pressTop, see, seeHome, signUp, touch, until } from './hand.ts';
import { journey, type Journey } from './journey.ts';

/**
 * The "Bắt đầu" button has to stand behind the tab, so this suits a customer who is still offered
 * it. The wait for the savings headline at the end means the news is on the screen before a caller
 * presses a post.
 */
const openCommunity = async ({ page }: Journey) => {
  await touch(page, 'home_tab_community.text');
  await press(page, 'Bắt đầu');
  await see(page, /^Lãi suất tiết kiệm/);
};

/**
 * Fields are found by the end of their test id, and the last match is taken, since screens further
 * down the stack may hold a field of the same name. Filling replaces what stood there, so a second
 * message needs no clearing first.
 */
const write = async ({ page }: Journey, field: string, text: string) =>
  page.locator(`[data-testid$=".${field}_input.text_input"]`).last().fill(text);

/** Presses beside the comments' sheet, which takes no press while it still opens, until the way back is free. */
const leavePost = async (page: Page) => {
  const back = page.locator('[data-testid$="_nav_bar_back.touch_area"]').filter({ visible: true }).last();
  // A trial click runs Playwright's checks, such as whether something covers the button, without
  // clicking. Its failure after a second becomes false, so each unsuccessful check is also the
  // pause before the next press beside the sheet.
  const isFree = () =>
    back.click({ trial: true, timeout: 1000 }).then(
      () => true,
      () => false,
    );
  // A press that comes too early has no effect, so one press wouldn't do. The loop presses at
  // least once and has no limit of its own: a sheet that stays open keeps it going until the
  // journey is stopped from outside.
  do await page.mouse.click(195, 20);
  while (!(await isFree()));
  await goBack(page);
};

journey('a comment is answered, and the answer’s notification opens the post', async (one) => {
  const { page, backend } = one;
  await signUp(one, '0988111333');
  await openCommunity(one);
  await press(page, 'Giá thuê nhà tăng chậm lại ở các thành phố lớn');
  await pressTop(page.locator('[aria-label="Thích"]'));
  await press(page, 'Viết bình luận của bạn');
  await write(one, 'message', 'Khu mình ở cũng vậy');
  await pressTop(page.getByTestId('send-comment'));
  await see(page, 'Khu mình ở cũng vậy');
  // This customer has just signed up and has no seeded id, so the phone number given to signUp is
  // the key to the record.
  const customer = [...backend.store.customers.values()].find(({ phone }) => phone === '0988111333')!;
  // Exactly one post shows that sending reached the backend, and that it did so once.
  assert.equal(backend.control.community.posts({ customerId: customer.id }).length, 1);

  await leavePost(page);
  // The journey writes no answer itself. It lets a minute pass on the backend's clock, and then
  // expects the notification of one.
  backend.control.clock.advance({ seconds: 60 });
  await pressTop(page.getByTestId('notification-entry'));
  await press(page, 'Một thành viên đã trả lời bạn');
  await see(page, 'Khu mình ở cũng vậy');
});

journey(
  'a question about the news is answered live; its chat is kept, and the questions run out',
  async (one) => {
    const { page, backend } = one;
    await comeHome(one, 'invested');
    await openCommunity(one);
    await press(page, 'Lãi suất tiết kiệm tháng này: kỳ hạn dài nhích lên');
    await pressTop(page.locator('[aria-label="Câu hỏi gợi ý"]'));
    await press(page, 'Chia nhỏ sổ tiết kiệm có lợi gì?');
    await see(page, 'Chia nhỏ sổ tiết kiệm có lợi gì?');
    const { id } = seededCustomers.invested;
    // Waits until the backend holds the question, and then lets five seconds pass for its answer.
    // The other way round, the time could be spent before there was anything to answer.
    const answerAll = async (count: number) => {
      await until(page, () => backend.control.community.posts({ customerId: id }).length >= count);
      backend.control.clock.advance({ seconds: 5 });
    };
    await answerAll(1);
    await see(page, /^Theo bài/);
    // The suggested question was the first, so nine typed ones make ten. In the round of 2, "Câu
    // hỏi 2" is sent and the backend must hold two posts before the clock moves on.
    for (let count = 2; count <= 10; count += 1) {
      await write(one, 'message', `Câu hỏi ${count}`);
      await pressTop(page.getByTestId('send-comment'));
      await answerAll(count);
    }
    await see(page, /hết lượt hỏi hôm nay/);
    await goBack(page);
    await goBack(page);
    // The same chat is now reached from the list of chats instead of the post. That the notice
    // about used-up questions still stands there shows that the chat was kept.
    await pressTop(page.getByTestId('chat-entry'));
    await press(page, 'Lãi suất tiết kiệm tháng này: kỳ hạn dài nhích lên');
    await see(page, /hết lượt hỏi hôm nay/);
  },
);

journey('money that arrives is told by a push and below the bell', async (one) => {
  const { page, backend } = one;
  await comeHome(one, 'invested');
  await seeHome(page);
  const { id } = seededCustomers.invested;
  // A function and not a list, because it is asked before and after reading and must look at the
  // backend afresh each time.
  const unread = () => backend.control.notifications.of({ customerId: id }).filter(({ readAt }) => !readAt);
  const badge = (count: string) =>
    page.locator('[data-testid$="header_notifications.touch_area"]').filter({ hasText: count }).waitFor();
  // The company has written three times.
  await badge('3');
  // The badge already says 3, yet the list below holds just the news of this deposit. The
  // company's own messages are counted on the badge but aren't among these notifications, which is
  // why 3 and 1 make the 4 awaited later.
  saveElsewhere(one, 'invested', 2_000_000);
  assert.deepEqual(
    unread().map(({ news }) => news),
    ['saved'],
  );
  const phone = await fetch(`${backend.origin}/phone?who=${id}`);
  assert.match(await phone.text(), /Tích luỹ thành công/);

  await press(page, 'Mời bạn bè');
  await press(page, 'Đầu tư');
  await badge('4');
  await touch(page, 'header_notifications.touch_area');
  await press(page, 'Đọc tất cả');
  await see(page, 'Giao dịch');
  await see(page, 'Tin từ Mavelo');
  assert.deepEqual(unread(), []);
  await pressTop(page.getByText(/^2,000,000\sđ của bạn/));
  await see(page, /FS\d+/);
  await goBack(page);
  await goBack(page);
  // The pattern matches a bell without any text: the count is gone, and the company's three
  // messages no longer add to it.
  await page.locator('[data-testid$="header_notifications.touch_area"]').filter({ hasText: /^$/ }).waitFor();
});

journey('the assistant is met at home, and written to in the chat app; at night it sleeps', async (one) => {
  const { page, backend } = one;
  // Moves the clock on to the next time this hour strikes in Vietnam. Adding seven hours lets the
  // UTC getters read local time. At 14:30, toHour(10) gives 20 hours less 30 minutes, or 70,200
  // seconds. At 10:20 it gives -1,200, and a day is added, as the clock should go forward.
  const toHour = (hour: number) => {
    const now = new Date(backend.store.clock.now() + 7 * 3_600_000);
    const seconds = ((hour - now.getUTCHours() + 24) % 24) * 3600 - now.getUTCMinutes() * 60;
    backend.control.clock.advance({ seconds: seconds > 0 ? seconds : seconds + 24 * 3600 });
  };
  toHour(10);
  await comeHome(one, 'invested');
  await touch(page, 'ai_banner.touch_area');
  // The wait starts before the press; otherwise the new page could open before anybody listens for
  // it.
  const opened = page.context().waitForEvent('page');
  await press(page, 'Dùng thử trên Zalo');
  const chat = await opened;
  await chat.getByRole('button').click();
  await chat.getByText(/^Đã liên kết/).waitFor();
  assert.equal(backend.control.aiChat.conversations()[0]?.isLinked, true);
  await chat.close();

  // Thirteen hours after the first visit the app is opened again and asks for the PIN. The same
  // banner and button now lead to a refusal instead of a new page.
  toHour(23);
  await one.comeBackAs('invested');
  await see(page, 'Nhập mã PIN');
  await enterPin(page, seededCustomers.invested.pin);
  await touch(page, 'ai_banner.touch_area');
  await press(page, 'Dùng thử trên Zalo');
  await see(page, 'Chưa thể liên kết ban đêm');
  await press(page, 'Quay lại');
  await seeHome(page);
});
