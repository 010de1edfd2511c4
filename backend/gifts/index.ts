/*
 * Connects gifts to the app's schema and to the hooks that a domain offers. Queries and mutations
 * take the caller from the context, check the input, leave the work to gifts.ts and shape its
 * answer. A sender first names a phone number, by looking it up or by opening an account for it;
 * the id that comes back then serves to ask for the remaining amount and to create the gift. The
 * gift becomes claimable through the transfer listed under `awaits`, and the claim mutation moves
 * its money into the receiver's savings.
 */
import { accountNumbersOf } from '../bank/accounts.ts';
import { savedFor } from '../bank/unasked.ts';
import { callerOf, type Context } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import { refuse } from '../frame/errors.ts';
import { shareable } from '../frame/links.ts';
import type { Store } from '../frame/store.ts';
import { checkText } from '../frame/texts.ts';
import { accountFor, hasLeft, openAccountFor } from '../identity/accounts.ts';
import { phoneOf } from '../identity/contacts.ts';
import { countNamed, hasNamed } from '../identity/lookUps.ts';
import { namesForOthers } from '../identity/ourNames.ts';
import { pageOf } from '../frame/paging.ts';
import type { GiftSaAccountsFilter } from '../schema/generated/app.d.ts';
import { showFavourites } from './favourites.ts';
import {
  allGifts,
  awaitedTransfers,
  claimGifts,
  createGift,
  endLate,
  findGift,
  hasWaitingGift,
  heldInGifts,
  MAX_GIFT,
  receivedBy,
  receiverOf,
  remainingFor,
  sentBy,
  settleReceivers,
  statusOf,
} from './gifts.ts';
import { categoriesFor } from './themes.ts';
import { giftFields, toGiftPackage } from './views.ts';

/** The caller's gifts, the latest first. */
const ownGifts = (context: Context, { role, status, statuses }: GiftSaAccountsFilter) => {
  const { id } = callerOf(context);
  const all = [
    ...(role === 'receiver' ? [] : sentBy(context.store, id)),
    ...(role === 'sender' ? [] : receivedBy(context.store, id)),
  ];
  // `status` and `statuses` both apply when both are given, and an empty `statuses` filters
  // nothing. Sorting makes a new array.
  return all
    .filter((gift) => !status || statusOf(gift) === status)
    .filter((gift) => !statuses?.length || statuses.includes(statusOf(gift)))
    .toSorted((one, other) => other.createdAt - one.createdAt);
};

/** Only whoever names a phone number learns anything of its owner, or gives them something. */
const namedReceiver = (context: Context, receiverId: string | null | undefined) => {
  const receiver = receiverOf(context.store, { receiverId: receiverId ?? '' });
  // An unknown id and a receiver whose number the caller hasn't named get the same refusal, so the
  // answer doesn't tell which ids exist.
  return (hasNamed(context, receiver?.phone) && receiver) || refuse('user_not_found');
};

export const gifts = defineDomain({
  resolvers: {
    app: {
      GiftSaAccount: giftFields,
      Query: {
        get_gift_sa_account: (_, { input }, { store }) => findGift(store, input?.id) ?? null,
        get_gift_sa_accounts: (_, { input }, context) =>
          pageOf(ownGifts(context, input?.filter ?? {}), input),
        get_gift_sa_remaining_amount: (_, { input }, context) => {
          const receiver = namedReceiver(context, input?.receiverId);
          // With flexible room for 5,250,000 and 1,000,000 waiting, 4,250,000 is left, rounded
          // down to 4,200,000. The limit stays the fixed maximum.
          return {
            externalRemainingAmount: remainingFor(context.store, receiver),
            limitAmount: MAX_GIFT,
          };
        },
        get_gifting_categories: (_, { input }, context) => pageOf(categoriesFor(context), input),
        check_is_mavelo_user: (_, { input }, context) => {
          // This comes before the look-up, so a number without an account counts as well.
          countNamed(context, input?.phone);
          const known = accountFor(context.store, phoneOf(input?.phone));
          return {
            is_mavelo_user: !!known,
            id: known?.id ?? null,
            ...(known ? namesForOthers(known) : { first_name: null, last_name: null }),
          };
        },
      },
      Mutation: {
        sign_up_via_create_gift: (_, { input }, context) => {
          countNamed(context, input?.phone);
          const { id, first_name } = openAccountFor(context.store, input?.phone, input ?? {});
          return { user: { id, first_name } };
        },
        create_fs_gift_sa_account: (_, { input }, context) => {
          // The arguments are worked out before createGift runs, so a refused message or receiver
          // leaves nothing stored. A missing amount becomes 0, which is below the minimum and
          // refused.
          const gift = createGift(context.store, callerOf(context), {
            message: checkText(input?.message ?? '', 'giftMessage'),
            receiverId: namedReceiver(context, input?.receiverId).id,
            amount: input?.amount ?? 0,
            themeId: input?.themeId,
            relationship: input?.relationship ?? '',
            // A function, because the gift's id is only made inside createGift.
            linkOf: (id) => shareable(`gift-sa/${id}`, context),
          });
          return {
            status: 'success',
            receiverUid: gift.receiverId,
            pkg: toGiftPackage(gift),
            giftSaAccount: gift,
          };
        },
        claim_gift_sa_accounts: (_, __, context) => {
          // Claiming again at once gives a total of 0, since claimed gifts are no longer
          // claimable.
          const docs = claimGifts(context.store, callerOf(context));
          return { total: docs.length, docs };
        },
      },
    },
  },
  // Ending comes first: an ended gift stays with its stored receiver, so settling can't pass it on
  // to somebody who proves the number too late.
  catchUp: (store) => {
    endLate(store);
    settleReceivers(store);
    showFavourites(store);
  },
  awaits: awaitedTransfers,
  // Senders pay to the receiver's number, where the gift's content says that it is still theirs; nobody knows the number of
  // one who has left.
  owns: (store) =>
    allGifts(store).flatMap((gift) => {
      const receiver = receiverOf(store, gift);
      const named = { customerId: gift.senderId, content: gift.content };
      const isOver = !receiver || hasLeft(store, receiver.id);
      const accountNumbers = accountNumbersOf(receiver);
      return [savedFor(store, { ...named, accountNumbers }), savedFor(store, { ...named, isOver })];
    }),
  holds: heldInGifts,
  awaitsClaim: hasWaitingGift,
  controls: (store: Store) => ({
    /** Every gift as the back end keeps it. */
    all: () => allGifts(store),
  }),
});
