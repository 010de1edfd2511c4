import { callerOf, type Context } from '../frame/context.ts';
import type { Customer } from '../frame/customer.ts';
import { defineDomain } from '../frame/domain.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { findCustomer, wordsIfLeft } from '../identity/accounts.ts';
import { phoneOf } from '../identity/contacts.ts';
import { countFriends, countName } from '../identity/lookUps.ts';
import { avatarOf } from '../frame/links.ts';
import type { GetReferralV4sInput, UserContactInput } from '../schema/generated/app.d.ts';
import { countedPageOf } from '../frame/paging.ts';
import { giveTrial } from '../tiers/ranks.ts';
import { applyCode, canBeBrought, friendBehind, partnerOf, whyInvalid } from './codes.ts';
import { sharePermissions, tellFriends } from './friends.ts';
import { failReferral, nextRefereeReward, referralsBy, SCHEME_ID, settleRewards } from './referrals.ts';
import { seedReferrals } from './seeds.ts';
import { earnedBy, fullNameOf, rewardTransactions, toReferral, toReferralDetail } from './views.ts';

type CodeInput = { input?: { referral_code?: string | null } | null };
const codeOf = ({ input }: CodeInput) => input?.referral_code ?? '';

const nameBehind = (code: string, referrer: Customer | undefined) =>
  partnerOf(code) ?? (referrer ? fullNameOf(referrer) : null);

const validate = (_: unknown, args: CodeInput, context: Context) => {
  countFriends(context, [{ phone: codeOf(args) }]);
  const customer = callerOf(context);
  const isNew = canBeBrought(context.store, customer);
  const invalid_code =
    whyInvalid(context.store, customer, codeOf(args)) ?? (isNew ? null : 'NOT_A_NEW_CUSTOMER');
  const isPartnerCode = !!partnerOf(codeOf(args));
  return { valid: !invalid_code, invalid_code, isPartnerCode, redirect_url: null };
};

const apply = (context: Context, code: string) => {
  const { store } = context;
  countFriends(context, [{ phone: code }]);
  const customer = callerOf(context);
  const referrer = applyCode(store, customer, code);
  return {
    id: referrer?.id ?? null,
    name: nameBehind(code, referrer),
    first_name: referrer?.first_name ?? null,
    last_name: referrer?.last_name ?? null,
    trialTier: referrer ? giveTrial(store, customer.id, referrer.id) : null,
  };
};

const myReferrals = (context: Context, input: GetReferralV4sInput | null | undefined) => {
  const all = referralsBy(context.store, callerOf(context).id);
  const rows = all.map(toReferral).filter(({ status }) => input?.filter?.statuses?.includes(status) ?? true);
  return {
    ...countedPageOf(rows, input),
    totalReferralsRewardsAmount: all.reduce((sum, referral) => sum + earnedBy(referral), 0),
  };
};

const myPendingReward = (context: Context) => {
  const next = nextRefereeReward(context.store, callerOf(context).id);
  if (!next) return null;
  return {
    referrerFullName: wordsIfLeft(next.referrer)?.[context.language] ?? fullNameOf(next.referrer),
    expectedNextRewardFulfilledAt: next.dueAt ? new Date(next.dueAt).toISOString() : null,
    estimatedRewardAmount: next.amount,
    schemeId: SCHEME_ID,
  };
};

/** Each customer is named by the phone number as it was asked about. */
const customersAmong = (context: Context, contacts: UserContactInput[]) => {
  countFriends(context, contacts);
  return contacts.flatMap(({ phone }) => {
    const customer = findCustomer(context.store, phoneOf(phone));
    return customer ? { phone, referral_code: customer.referral_code } : [];
  });
};

export const referral = defineDomain({
  resolvers: {
    app: {
      Query: {
        get_referrer: (_, args, context) => {
          countFriends(context, [{ phone: codeOf(args) }]);
          const referrer = friendBehind(context.store, callerOf(context), codeOf(args));
          countName(context, referrer?.phone);
          return { name: nameBehind(codeOf(args), referrer) };
        },
        validate_referral_code: validate,
        validate_referral_code_v2: validate,
        referrals_v4: (_, { input }, context) => myReferrals(context, input),
        referral_detail: (_, { input }, context) => {
          const mine = referralsBy(context.store, callerOf(context).id);
          const one = mine.find(({ referee }) => referee.id === input?.refereeId);
          return one ? toReferralDetail(one) : refuse('customer_not_found');
        },
        pending_referee_reward: (_, __, context) => myPendingReward(context),
        get_mavelo_users_from_contacts: (_, { input }, context) =>
          customersAmong(context, input?.userContacts ?? []),
      },
      Mutation: {
        apply_referral_code: (_, args, context) => apply(context, codeOf(args)),
        create_user_share_permission: (_, { input }, context) => {
          sharePermissions(context.store).set(callerOf(context).id, input);
          return input;
        },
      },
      Referee: {
        avatar: ({ avatar = null }, _, context) => avatarOf({ avatar }, context),
      },
      User: {
        source_info: ({ referred_code }) => (referred_code ? [{ source: 'referral' }] : []),
        reward_transactions: (customer, _, { store }) => rewardTransactions(store, customer),
      },
    },
  },
  seed: seedReferrals,
  catchUp: (store) => {
    settleRewards(store);
    tellFriends(store);
  },
  controls: (store: Store) => ({
    /** The company finds that a friend was not brought honestly. */
    failReferral: ({ refereeId, notes }: { refereeId: string; notes?: string }) =>
      failReferral(store, refereeId, notes),
  }),
});
