/*
 * Drives the group savings screens in a browser and checks the outcome against the ledger of the
 * back end, which the test reaches directly through the journey object. Setup that needs no
 * screen, such as rewards, ready-made groups, bank credits and clock jumps, goes straight to the
 * store or its controls; what the customer does goes through the page. The helpers stop at a known
 * screen, so each call relies on the one before having arrived there. Money is compared in whole
 * dong, split into reward, flexible savings and group shares.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { createDeposit } from '../backend/group-saving/deposits.ts';
import { createGroup, joinGroup } from '../backend/group-saving/groups.ts';
import { dong, saveElsewhere } from './books.ts';
import {
  comeHome,
  press,
  pressKeys,
  proveIdentity,
  readIntroduction,
  see,
  seeHome,
  signContract,
  signUp,
  skipFirstSteps,
  skipTour,
  touch,
} from './hand.ts';
import { journey, type Customer, type Journey } from './journey.ts';
import { readTransfer } from './qr.ts';

const MILLION = 1_000_000;
const CAMPAIGN = 'gsc-travel-1';
const PRODUCT = 'gsp-travel-1';

/**
 * The assertion turns a seeded customer absent from this journey's store into an immediate
 * failure, and lets callers use the result without a null check.
 */
const customerOf = ({ backend }: Journey, name: Customer) => {
  const customer = backend.store.customers.get(seededCustomers[name].id);
  assert(customer);
  return customer;
};

/** What a customer has, by the books; no dong is lost. */
const books = ({ backend: { control } }: Journey, customerId: string) => {
  const { balances } = control.savings.books();
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
  // Credits and debits cancel out over all accounts, so every call of this helper also checks the
  // whole ledger, not just one customer.
  assert.equal(sum(Object.values(balances)), 0);
  assert.equal(balances.unmatched ?? 0, 0);
  // A group share is booked under the member's pid, not the customer's id, so the customer's
  // memberships are collected from all groups first and their balances added up.
  const members = control.groupSaving.groups().flatMap((group) => group.members);
  const own = members.filter((member) => member.customerId === customerId);
  return {
    reward: balances[`reward:${customerId}`] ?? 0,
    flexible: balances[`flexible:${customerId}`] ?? 0,
    groups: sum(own.map(({ pid }) => balances[`group:${pid}`] ?? 0)),
  };
};

const openGroupSaving = async (page: Page) => {
  await press(page, 'Tích luỹ');
  await readIntroduction(page);
  await press(page, 'Tích luỹ nhóm');
  await see(page, 'Chương trình đang mở');
};

/**
 * Keys are keypad labels, so '3', '000', '000' enters 3,000,000. It stops at the confirmation
 * without confirming, which leaves the caller room to switch the reward on first.
 */
const typeAmount = async (page: Page, keys: string[]) => {
  await press(page, 'Nạp tiền');
  await see(page, 'Lưu ý');
  await press(page, 'Tiếp tục');
  await see(page, 'Số tiền');
  await pressKeys(page, keys);
  await press(page, 'Tiếp tục');
  await see(page, 'Xác nhận nạp tiền');
};

/** Follows a group's link in the open app. */
const openLink = (page: Page, groupPid: string) =>
  page.evaluate((link) => {
    // Changing only the hash loads no new document, so the running, unlocked app has to react to
    // the link. This function runs in the browser, which is why the link is handed over as an
    // argument.
    location.hash = link;
  }, `https://link.tamberlow.example/group-savings/${groupPid}`);

/** Takes what the app gives to the browser for sharing. */
const listenToSharing = (page: Page) =>
  page.evaluate(() => {
    navigator.canShare = () => true;
    navigator.share = async ({ text, files } = {}) => {
      const bytes = new Uint8Array((await files?.[0]?.arrayBuffer()) ?? new ArrayBuffer());
      // Raw bytes would not survive the way back to the test as JSON, so the picture travels as
      // base64. Without a file it is an empty string.
      const picture = btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
      Object.assign(globalThis, { shared: { text, picture } });
    };
  });

const shared = async (page: Page) => {
  const handle = await page.waitForFunction(() => (globalThis as { shared?: object }).shared);
  return (await handle.jsonValue()) as { text: string; picture: string };
};

/** Forms a group, from its campaign to its own page. */
const formGroup = async (page: Page, name: string) => {
  await touch(page, `campaign_${CAMPAIGN}.touch_area`);
  await see(page, 'Thông tin chương trình');
  await press(page, 'Tiếp tục');
  await page.getByPlaceholder('Ví dụ: Hội bạn thân').fill(name);
  await press(page, 'Lập nhóm');
  await see(page, 'Liên kết của nhóm');
  await touch(page, 'close.touch_area');
  await press(page, 'Vào nhóm');
  await see(page, 'Thời gian nạp tiền còn lại');
};

journey('a new customer forms a group, and pays into it by reward and by bank', async (phone) => {
  const { page, backend } = phone;
  await skipTour(page);
  await signUp(phone, '912000777');
  // The number is typed without its leading zero, but stored with it.
  const customer = [...backend.store.customers.values()].find((one) => one.phone === '0912000777');
  assert(customer);
  backend.control.savings.grantReward({ customerId: customer.id, amount: MILLION });
  await openGroupSaving(page);
  await formGroup(page, 'Hội leo núi');

  await typeAmount(page, ['3', '000', '000']);
  await touch(page, 'use_reward.switch');
  // The reward covers 1 of the 3 million, so 2 million remain to be transferred.
  await see(page, dong(2 * MILLION));
  await press(page, 'Xác nhận');
  await see(page, 'Số tiền cần chuyển');
  const picture = page.getByTestId('transfer_qr_code').filter({ visible: true });
  // The transfer details come from the QR code as drawn, so a wrong picture fails here even if the
  // screen's text is right.
  const { accountNumber, amount, content } = await readTransfer(page, await picture.screenshot());
  assert.equal(amount, 2 * MILLION);
  // This call also makes the payment; the steps below depend on it.
  assert(backend.control.bank.creditTransfer({ accountNumber, amount, content }).paid);
  // The reward is already spent, yet the group holds nothing until the contract is signed.
  assert.deepEqual(books(phone, customer.id), { reward: 0, flexible: 0, groups: 0 });

  // The screen sees by itself that the money has come.
  await see(page, 'Đã nhận được tiền');
  await press(page, 'Ký hợp đồng');
  await see(page, 'Ký hợp đồng dịch vụ');
  await press(page, 'Tiếp tục');
  await see(page, 'Chuẩn bị căn cước gắn chip của bạn');
  await proveIdentity(page);
  await signContract(phone, '0912000777');
  backend.store.catchUp();
  // 1 million of reward and 2 million from the bank arrive together.
  assert.deepEqual(books(phone, customer.id), { reward: 0, flexible: 0, groups: 3 * MILLION });
});

journey('a saver joins by the picture that a friend has shared, and pays from savings', async (phone) => {
  const { page, backend } = phone;
  await skipFirstSteps(page);
  const host = customerOf(phone, 'invested');
  // The host counts as the first member, hence 1/5 below and 2/5 once the friend has joined.
  const group = createGroup(backend.store, host, {
    name: 'Hội bạn thân',
    campaignPid: CAMPAIGN,
    image: `${backend.origin}/static/mavelo-apps-v2/group-saving/cover-2.png`,
  });
  await comeHome(phone, 'invested');
  await seeHome(page);
  await openLink(page, group.pid);
  await see(page, 'Thành viên (1/5)');
  await press(page, 'Mời bạn bè');
  await see(page, 'Cùng tích luỹ trong nhóm');
  await listenToSharing(page);
  await press(page, 'Chia sẻ');
  const { text, picture } = await shared(page);
  assert.match(text, /Huy mời bạn vào nhóm “Hội bạn thân”/);

  saveElsewhere(phone, 'verified', 5 * MILLION);
  await comeHome(phone, 'verified');
  await openGroupSaving(page);
  await touch(page, 'back.touch_area');
  // The wait starts before the press, because a chooser that opens earlier than the listener would
  // be missed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Chọn ảnh có mã QR');
  const file = { name: 'group.jpg', mimeType: 'image/jpeg', buffer: Buffer.from(picture, 'base64') };
  await (await chooser).setFiles(file);
  await see(page, 'Phạm Gia Huy mời bạn vào nhóm');
  await press(page, 'Tham gia nhóm');
  await see(page, 'Thành viên (2/5)');
  await typeAmount(page, ['2', '000', '000']);
  await press(page, 'Xác nhận');
  await see(page, 'Nạp tiền thành công');
  const { id } = seededCustomers.verified;
  // Of the 5 million saved beforehand, 2 million moved into the group.
  assert.deepEqual(books(phone, id), { reward: 0, flexible: 3 * MILLION, groups: 2 * MILLION });
});

journey('one leaves a running group, the other is settled, and the old link leads on', async (phone) => {
  const { page, backend } = phone;
  const { store, control } = backend;
  const [leaver, stayer] = [customerOf(phone, 'verified'), customerOf(phone, 'invested')];
  // This customer may hold savings already, so the final check compares with this starting
  // balance.
  const { flexible: before } = books(phone, stayer.id);
  const { pid: groupPid } = createGroup(store, leaver, { name: 'Hội bạn thân', campaignPid: CAMPAIGN });
  joinGroup(store, stayer, groupPid);
  for (const customer of [leaver, stayer]) {
    control.savings.grantReward({ customerId: customer.id, amount: 5 * MILLION });
    // The reward equals the full amount, so no bank transfer is needed to complete the deposit.
    const deposit = { groupPid, productPid: PRODUCT, amount: 5 * MILLION, rewardAmount: 5 * MILLION };
    createDeposit(store, customer, deposit);
  }
  // The term has begun, and 10 of its days have passed.
  control.clock.advance({ days: 25 });

  await skipFirstSteps(page);
  await comeHome(phone, 'verified');
  await seeHome(page);
  await openLink(page, groupPid);
  await see(page, 'Cả nhóm đã tích luỹ');
  await press(page, 'Thay đổi');
  // Forming the group again comes before the withdrawal; the old link later leads to this new
  // group.
  await press(page, 'Lập lại nhóm');
  await press(page, 'Xác nhận');
  await press(page, 'Của tôi');
  await press(page, 'Rút tiền');
  await press(page, 'Xác nhận');
  // Added right before the press that sends the withdrawal, so that its answer is the one lost.
  control.faults.add({ kind: 'lost', operation: 'create_gs_withdrawal' });
  await press(page, 'Đồng ý');
  // The answer is lost, but what became of it can be looked up.
  await see(page, 'Đã rút tiền khỏi nhóm');
  await press(page, 'Hoàn tất');
  const left = books(phone, leaver.id);
  assert.equal(left.groups, 0);
  // Strictly more than the deposit: leaving early still earns something.
  assert(left.flexible > 5 * MILLION);

  // Until the term has ended, and the group has been formed again.
  control.clock.advance({ days: 81 });
  await comeHome(phone, 'invested');
  await seeHome(page);
  await openLink(page, groupPid);
  await see(page, /Nhóm của bạn đã được lập lại/);
  await press(page, 'Vào nhóm mới');
  // The old group had two members and the new one shows one, so membership is not simply carried
  // over.
  await see(page, 'Thành viên (1/5)');
  const settled = books(phone, stayer.id);
  assert.equal(settled.groups, 0);
  // By now 10 + 81 = 91 days of the term have passed, and the deposit is back in flexible savings
  // with a gain on top.
  assert(settled.flexible > before + 5 * MILLION);
});
