// A gift as the schema's types show it.
import type { Context } from '../frame/context.ts';
import type { Customer } from '../frame/customer.ts';
import type { Resolvers } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { wordsIfLeft } from '../identity/accounts.ts';
import { phoneKnownAt } from '../identity/newContacts.ts';
import { WITHOUT_CODE, WITHOUT_SHARES } from '../savings/otherProducts.ts';
import { FLEXIBLE_OFFER } from '../savings/products.ts';
import { claimEnd, fullNameOf, receiverOf, senderOf, statusOf, type Gift } from './gifts.ts';
import { findTheme, toTheme } from './themes.ts';

const time = (milliseconds: number | undefined) =>
  milliseconds === undefined ? null : new Date(milliseconds).toISOString();

/**
 * Keyed by what statusOf returns. A paid gift's package stays active after the gift is claimed or
 * has expired; only cancelling ends it.
 */
const PACKAGE_STATUS = {
  new: 'NEW',
  claimable: 'ACTIVE',
  claimed: 'ACTIVE',
  expired: 'ACTIVE',
  cancelled: 'CANCELLED',
} as const;

export const toGiftPackage = (gift: Gift) => ({
  id: gift.packageId,
  package_id: gift.code,
  prefix_package_id: gift.content,
  status: PACKAGE_STATUS[statusOf(gift)],
  created_at: time(gift.createdAt),
  offer: FLEXIBLE_OFFER,
});

/** The same as the savings' own packages are read. */
export const toInvestmentPackage = (gift: Gift) => {
  // `claimableAt` stays set after a claim or expiry, so a payment that succeeded keeps that
  // status, while a gift cancelled unpaid still shows 'new'.
  const payment = {
    ...WITHOUT_CODE,
    id: `${gift.packageId}-payment`,
    amount: gift.amount,
    reward_amount: 0,
    created_at: time(gift.createdAt),
    confirmed_payment: false,
    status: gift.claimableAt ? 'success' : 'new',
  };
  // Later keys win: the gift's own values replace whatever WITHOUT_SHARES has under the same
  // names.
  return {
    ...WITHOUT_SHARES,
    ...toGiftPackage(gift),
    type: 'savings',
    num_of_shares: null,
    partner_source: 'mavelo',
    latest_transaction: payment,
    transactions: [payment],
  };
};

/** Whoever has a gift's link sees its card. What else there is to know is for the two whose gift it is. */
const forBoth =
  <Told>(tell: (gift: Gift, store: Store) => Told) =>
  (gift: Gift, _: unknown, { store, customer }: Context) => {
    // The check for a customer must stay: if a sender or receiver can't be found, the list holds
    // undefined, and a caller who isn't signed in would match it.
    const isTheirs = !!customer && [senderOf(store, gift), receiverOf(store, gift)].includes(customer);
    return isTheirs ? tell(gift, store) : null;
  };

/** Nobody learns somebody's e-mail address by giving them something. */
const ownEmail = (owner: Customer | undefined, { customer }: Context) =>
  customer && owner === customer ? customer.email : null;

/** What a gift has told once doesn't lead to later numbers. */
const phoneOf = (owner: Customer | undefined, { createdAt }: Gift, { store, customer }: Context) => {
  if (!owner) return null;
  // Owners see their present number; the other side gets what phoneKnownAt gives for the time the
  // gift was created.
  return owner === customer ? owner.phone : phoneKnownAt(store, owner, createdAt);
};

/**
 * Words for somebody who has left take the place of the name, in the reader's language. Without a
 * customer or such words the name is an empty string.
 */
const nameOf = (customer: Customer | undefined, { language }: Context) =>
  wordsIfLeft(customer)?.[language] ?? fullNameOf(customer);

/**
 * Names, card, amounts of time and status are told to whoever can open the gift, whereas ids and
 * package go through forBoth and are null for others. Parties are looked up anew for each field,
 * so a receiver who has just proved the number counts at once.
 */
export const giftFields: Resolvers['GiftSaAccount'] = {
  status: statusOf,
  senderId: forBoth(({ senderId }) => senderId),
  senderName: (gift, _, context) => nameOf(senderOf(context.store, gift), context),
  senderPhone: (gift, _, context) => phoneOf(senderOf(context.store, gift), gift, context),
  senderEmail: (gift, _, context) => ownEmail(senderOf(context.store, gift), context),
  receiverId: forBoth((gift, store) => receiverOf(store, gift)?.id ?? null),
  receiverName: (gift, _, context) => nameOf(receiverOf(context.store, gift), context),
  receiverPhone: (gift, _, context) => phoneOf(receiverOf(context.store, gift), gift, context),
  receiverEmail: (gift, _, context) => ownEmail(receiverOf(context.store, gift), context),
  type: () => 'FS',
  shareLink: ({ link }) => link,
  packageId: forBoth(({ packageId }) => packageId),
  packageInfo: forBoth(toGiftPackage),
  // A gift without a theme, or with an id that is no longer in the list, shows null.
  themeInfo: ({ themeId }, _, context) => {
    const theme = findTheme(themeId);
    return theme ? toTheme(theme, context) : null;
  },
  created_at: ({ createdAt }) => time(createdAt),
  // The latest step stands first, so a claimed gift shows its claim and not its payment. A gift
  // paid after it was cancelled shows the payment, because `pay` deletes `cancelledAt`.
  updated_at: (gift) =>
    time(gift.cancelledAt ?? gift.expiredAt ?? gift.claimedAt ?? gift.claimableAt ?? gift.createdAt),
  claimable_at: ({ claimableAt }) => time(claimableAt),
  claimed_at: ({ claimedAt }) => time(claimedAt),
  // This is the deadline, not the stored `expiredAt`: null until the gift is paid, and still there
  // after a claim. Paid on 1 March at 10:00, a gift can be claimed until the last millisecond of
  // 31 March.
  expired_at: (gift) => time(claimEnd(gift)),
  cancelled_at: ({ cancelledAt }) => time(cancelledAt),
};
