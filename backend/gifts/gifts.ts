// Savings that one customer buys for another. The money waits in the books until its receiver claims it.
import { randomUUID } from 'node:crypto';
import { accountNumbersOf, SHARED_ACCOUNT, virtualAccountOf } from '../bank/accounts.ts';
import { SENT_AFTER, type AwaitedTransfer } from '../bank/transfers.ts';
import { giveWay, isOverdue, payUntil } from '../bank/unpaid.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY, midnight } from '../frame/workingDays.ts';
import { findCustomer, hasLapsed, hasLeft, openStill } from '../identity/accounts.ts';
import { A_FRIEND, nameForOthers, sendMessage } from '../identity/messages.ts';
import { phoneKnownAt } from '../identity/newContacts.ts';
import { balanceOf, move, OUTSIDE } from '../ledger/ledger.ts';
import { languageOf, notify } from '../notifications/notify.ts';
import { flexibleRoom, savePaid } from '../savings/orders.ts';
import { findTheme } from './themes.ts';

const TIME_TO_CLAIM = 30 * DAY;

export const MIN_GIFT = 200_000;
/** The most that may wait for one receiver. */
export const MAX_GIFT = 10_000_000;
export const MULTIPLE = 100_000;

export interface Gift {
  /** Whoever knows it sees the gift. */
  id: string;
  packageId: string;
  code: string;
  /** What a transfer must say. */
  content: string;
  senderId: string;
  receiverId: string;
  amount: number;
  message: string;
  themeId?: string;
  relationship: string;
  /** For the receiver: it opens the gift in the app. */
  link: string;
  createdAt: number;
  claimableAt?: number;
  claimedAt?: number;
  expiredAt?: number;
  cancelledAt?: number;
  /** When its money came although the gift could not go out any more: it went back. */
  lateAt?: number;
}

const gifts = defineState('gifts', () => [] as Gift[]);

/** The books' account of a gift that is paid for. */
const accountOf = ({ id }: Gift) => `gift:${id}`;

export const statusOf = (gift: Gift) => {
  if (gift.cancelledAt) return 'cancelled';
  if (gift.expiredAt) return 'expired';
  if (gift.claimedAt) return 'claimed';
  return gift.claimableAt ? 'claimable' : 'new';
};

const has = (status: ReturnType<typeof statusOf>) => (gift: Gift) => statusOf(gift) === status;

/** The end of the last day on which a gift can be claimed. */
export const claimEnd = ({ claimableAt }: Gift) =>
  claimableAt ? midnight(claimableAt + TIME_TO_CLAIM) + DAY - 1 : undefined;

export const allGifts = (store: Store) => gifts(store);
export const findGift = (store: Store, id: string | null | undefined) =>
  gifts(store).find((gift) => gift.id === id);

export const senderOf = (store: Store, { senderId }: Gift) => store.customers.get(senderId);

type Given = Pick<Gift, 'receiverId' | 'cancelledAt' | 'expiredAt'>;

/** Whoever has proved by now that the gift's phone number is theirs. One that has ended is for nobody who comes later. */
export const receiverOf = (store: Store, { receiverId, cancelledAt, expiredAt }: Given) => {
  const named = store.customers.get(receiverId);
  if (!named || cancelledAt || expiredAt) return named;
  return findCustomer(store, named.phone) ?? openStill(store, named);
};

export const sentBy = (store: Store, customerId: string) =>
  gifts(store).filter(({ senderId }) => senderId === customerId);
export const receivedBy = (store: Store, customerId: string) =>
  gifts(store).filter((gift) => receiverOf(store, gift)?.id === customerId);

const sum = (all: Gift[]) => all.reduce((total, { amount }) => total + amount, 0);

/** How much more somebody may be given now: what waits for them counts. */
export const remainingFor = (store: Store, receiver: Customer) => {
  const waiting = receivedBy(store, receiver.id).filter(has('claimable'));
  const room = Math.min(MAX_GIFT, flexibleRoom(store, receiver)) - sum(waiting);
  return Math.max(0, Math.floor(room / MULTIPLE) * MULTIPLE);
};

export interface GiftWish {
  receiverId: string;
  amount: number;
  message: string;
  themeId?: string | null;
  relationship: string;
  linkOf: (id: string) => string;
}

const checkAmount = (store: Store, receiver: Customer, amount: number) => {
  if (!Number.isSafeInteger(amount) || amount < MIN_GIFT) refuse('amount_too_small');
  if (amount > remainingFor(store, receiver)) refuse('amount_too_large');
  if (amount % MULTIPLE) refuse('amount_not_divisible');
};

export const createGift = (store: Store, sender: Customer, { linkOf, ...wish }: GiftWish) => {
  const receiver = receiverOf(store, wish);
  if (!receiver?.phone) return refuse('user_not_found');
  if (receiver === sender || receiver.phone === sender.phone) refuse('gift_to_yourself');
  if (wish.themeId && !findTheme(wish.themeId)) refuse('gift_theme_not_found');
  checkAmount(store, receiver, wish.amount);
  giveWay(
    sentBy(store, sender.id).filter((gift) => has('new')(gift) && receiverOf(store, gift) === receiver),
    {
      amount: wish.amount,
      room: remainingFor(store, receiver),
      end: (gift) => void (gift.cancelledAt = store.clock.now()),
    },
  );
  const number = 410_001 + gifts(store).length;
  const id = randomUUID();
  const gift: Gift = {
    ...wish,
    themeId: wish.themeId ?? undefined,
    id,
    senderId: sender.id,
    receiverId: receiver.id,
    packageId: `gift-package-${number}`,
    code: `GF${number}`,
    content: `MVLGF${number}`,
    link: linkOf(id),
    createdAt: store.clock.now(),
  };
  gifts(store).push(gift);
  return gift;
};

/** As others read it. */
export const fullNameOf = (customer: Customer | undefined) =>
  customer ? nameForOthers(`${customer.last_name} ${customer.first_name}`) : '';

const tellReceiver = (store: Store, gift: Gift, { id }: Customer) =>
  notify(store, id, 'gift_received', {
    amount: gift.amount,
    name: fullNameOf(senderOf(store, gift)) || A_FRIEND,
    link: `gifting/${gift.id}`,
    at: gift.claimableAt,
  });

const pay = (store: Store, gift: Gift, receiver: Customer, memo: string) => {
  const { amount } = gift;
  const from = fullNameOf(senderOf(store, gift));
  move(store, { from: OUTSIDE, to: accountOf(gift), amount, memo });
  gift.claimableAt = store.clock.now();
  delete gift.cancelledAt;
  const link = `gifting/${gift.id}` as const;
  notify(store, gift.senderId, 'gift_paid', { amount, name: fullNameOf(receiver), link });
  tellReceiver(store, gift, receiver);
  if (receiver.phone)
    sendMessage(
      store,
      receiver.phone,
      languageOf(store, receiver.id) === 'en'
        ? `You have a savings gift on Mavelo from ${from || A_FRIEND.en}. Open it: ${gift.link}`
        : `Bạn có một món quà tích luỹ trên Mavelo từ ${from || A_FRIEND.vi}. Mở quà: ${gift.link}`,
    );
};

/** However late its money comes, a gift still goes out; when its receiver can't be given it, the sender has the money. */
const receive = (store: Store, gift: Gift, sender: Customer, memo: string) => {
  const { amount, code, receiverId } = gift;
  const named = store.customers.get(receiverId);
  const isOver = gift.cancelledAt && named && hasLapsed(store, named);
  const receiver = isOver ? undefined : receiverOf(store, { receiverId });
  if (receiver && !hasLeft(store, receiver.id) && amount <= remainingFor(store, receiver))
    return pay(store, gift, receiver, memo);
  gift.lateAt = store.clock.now();
  gift.cancelledAt ??= gift.lateAt;
  notify(store, sender.id, 'gift_returned', { amount, link: `gifting/${gift.id}` });
  return savePaid(store, sender, { from: OUTSIDE, amount, memo: `${code} came late` });
};

/** Everything that waits for a customer goes into their flexible savings. */
export const claimGifts = (store: Store, customer: Customer) => {
  const waiting = receivedBy(store, customer.id).filter(has('claimable'));
  for (const gift of waiting) {
    const { amount, code } = gift;
    gift.claimedAt = store.clock.now();
    savePaid(store, customer, { from: accountOf(gift), amount, memo: `${code} claimed` });
    notify(store, gift.senderId, 'gift_claimed', {
      amount,
      name: fullNameOf(customer),
      link: `gifting/${gift.id}`,
    });
  }
  return waiting;
};

/** Whoever has proved that a gift's number is theirs keeps the gift, also when they change their number. */
export const settleReceivers = (store: Store) => {
  for (const gift of gifts(store)) {
    const receiver = receiverOf(store, gift);
    if (!receiver || receiver.id === gift.receiverId) continue;
    gift.receiverId = receiver.id;
    if (has('claimable')(gift)) tellReceiver(store, gift, receiver);
  }
};

/** What nobody has claimed becomes the sender's own savings: all of it that is still here, however long ago it expired. */
const giveBack = (store: Store) => {
  for (const gift of gifts(store).filter(has('expired'))) {
    const sender = senderOf(store, gift);
    const from = accountOf(gift);
    const amount = balanceOf(store, from);
    if (sender && amount) savePaid(store, sender, { from, amount, memo: `${gift.code} came back` });
  }
};

/** Ends gifts that nobody has paid for, or claimed, in time. */
export const endLate = (store: Store) => {
  const now = store.clock.now();
  for (const gift of gifts(store)) {
    const end = claimEnd(gift);
    const tell = (news: 'gift_cancelled' | 'gift_expired', at: number) =>
      notify(store, gift.senderId, news, {
        amount: gift.amount,
        name: fullNameOf(receiverOf(store, gift)),
        link: `gifting/${gift.id}`,
        at,
      });
    if (has('new')(gift) && isOverdue(store, gift.createdAt)) {
      gift.cancelledAt = payUntil(gift.createdAt);
      tell('gift_cancelled', gift.cancelledAt);
    } else if (has('claimable')(gift) && end && end <= now) {
      gift.expiredAt = end;
      tell('gift_expired', end);
    }
  }
  giveBack(store);
};

/** A paid gift is its sender's until it is claimed. */
export const heldInGifts = (store: Store, customerId: string) =>
  sum(sentBy(store, customerId).filter(has('claimable')));

export const hasWaitingGift = (store: Store, customerId: string) =>
  receivedBy(store, customerId).some(has('claimable'));

/** Senders pay to the receiver's own number at the bank, or to ours when the phone number in it is new to them. */
const shownAccount = (store: Store, receiver: Customer, { createdAt }: Gift) =>
  phoneKnownAt(store, receiver, createdAt) ? virtualAccountOf(receiver) : undefined;

export const giftAccount = (store: Store, sender: Customer, receiverId: string | null | undefined) => {
  const receiver = receiverOf(store, { receiverId: receiverId ?? '' });
  const latest = sentBy(store, sender.id).findLast((gift) => receiverOf(store, gift) === receiver);
  if (!receiver?.phone || !latest) return refuse('gift_not_found');
  return shownAccount(store, receiver, latest);
};

export const awaitedTransfers = (store: Store): AwaitedTransfer[] =>
  gifts(store)
    .filter(({ claimableAt, lateAt }) => !claimableAt && !lateAt)
    .flatMap((gift) => {
      const [sender, receiver] = [senderOf(store, gift), receiverOf(store, gift)];
      const { account_number: shown } = (receiver && shownAccount(store, receiver, gift)) ?? {};
      return sender
        ? {
            id: gift.id,
            customerId: sender.id,
            accountNumbers: [shown ?? SHARED_ACCOUNT.accountNumber, ...accountNumbersOf(receiver)],
            amount: gift.amount,
            content: gift.content,
            // Nobody pays for a gift whose receiver has left.
            sentAt: receiver && !hasLeft(store, receiver.id) ? gift.createdAt + SENT_AFTER : undefined,
            endedAt: gift.cancelledAt,
            receive: ({ content }) => receive(store, gift, sender, content),
          }
        : [];
    });
