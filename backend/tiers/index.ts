// The loyalty programme: every customer has a rank and an account of points, which buy vouchers.
import { callerOf, type Context } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { knownCustomer } from '../identity/accounts.ts';
import { seededCustomers } from '../identity/seeds.ts';
import { countedPageOf } from '../frame/paging.ts';
import { hasSavedBefore } from '../savings/eligibility.ts';
import { CATEGORIES, catalogueOf, findGift } from './catalogue.ts';
import { passTime } from './months.ts';
import { earnPoints, pointMovementsOf, pointsOf } from './points.ts';
import { setTier, tierOf, TIERS } from './ranks.ts';
import { toGift, toPointTransaction, toVoucher } from './views.ts';
import { CODE_PICTURES, orderVouchers, serveCodePicture, vouchersOf } from './vouchers.ts';

/** The rank with what it gives this customer: a first deposit is made once, whichever account it was. */
const ownTier = (store: Store, customerId: string) => {
  const tier = tierOf(store, customerId);
  if (!hasSavedBefore(store, customerId)) return tier;
  return { ...tier, tierBenefit: { ...tier.tierBenefit, fsProductSpecialOffer: null } };
};

const ownMovements = (context: Context) => pointMovementsOf(context.store, callerOf(context).id);
const ownVouchers = (context: Context) => vouchersOf(context.store, callerOf(context).id);

export const tiers = defineDomain({
  resolvers: {
    app: {
      Query: {
        vo_tiers: () => TIERS,
        vo_user_tier: (_, __, context) => {
          const { id } = callerOf(context);
          const tier = ownTier(context.store, id);
          return {
            tier,
            pointAccount: { balance: pointsOf(context.store, id) },
            isVipEligibility: tier.type === 'premium',
          };
        },
        vo_point_transactions: (_, { input }, context) => {
          const page = countedPageOf(ownMovements(context), input);
          return { ...page, docs: page.docs.map(toPointTransaction) };
        },
        vo_point_transaction: (_, { input }, context) => {
          const movement = ownMovements(context).find(({ pid }) => pid === input?.pid);
          return movement ? toPointTransaction(movement) : null;
        },
        vo_ub_categories: (_, __, { language }) =>
          CATEGORIES.map(({ id, title }) => ({ categoryId: id, categoryTitle: title[language] })),
        vo_ub_gifts: (_, { input }, context) => {
          const { appliedFromTierId: tier, parentCategoryId, fromQuantity, status } = input?.filter ?? {};
          const gifts = catalogueOf(context.store)
            .filter((gift) => !tier || gift.tier === tier)
            .filter((gift) => !parentCategoryId || gift.category === parentCategoryId)
            .filter((gift) => gift.quantity >= (fromQuantity ?? 0))
            .filter((gift) => !status || gift.isActive === (status === 'active'));
          const page = countedPageOf(gifts, input);
          return { ...page, docs: page.docs.map((gift) => toGift(gift, context)) };
        },
        vo_ub_gift: (_, { input }, context) => {
          const gift = findGift(context.store, input?.pid);
          return gift ? toGift(gift, context) : null;
        },
        vo_ub_vouchers: (_, { input }, context) => {
          const { status } = input?.filter ?? {};
          const page = countedPageOf(!status || status === 'success' ? ownVouchers(context) : [], input);
          return { ...page, docs: page.docs.map((voucher) => toVoucher(voucher, context)) };
        },
        vo_ub_voucher: (_, { input }, context) => {
          const voucher = ownVouchers(context).find(({ pid }) => pid === input?.pid);
          return voucher ? toVoucher(voucher, context) : null;
        },
      },
      Mutation: {
        place_gift_order: (_, { input }, context) => {
          const { pid, vouchers } = orderVouchers(context.store, callerOf(context).id, input ?? {});
          return { pid, status: 'success', ubVouchers: vouchers.map((one) => toVoucher(one, context)) };
        },
      },
    },
  },
  routes: { [CODE_PICTURES]: serveCodePicture },
  catchUp: passTime,
  seed: (store) => {
    const { invested, premium, premiumNew } = seededCustomers;
    const lastMonth = store.clock.now() - 31 * 24 * 60 * 60 * 1000;
    setTier(store, invested.id, 'silver');
    earnPoints(store, invested.id, 12_500_000, lastMonth);
    setTier(store, premium.id, 'diamond');
    earnPoints(store, premium.id, 864_000_000, lastMonth);
    setTier(store, premiumNew.id, 'diamond', true);
  },
  controls: (store: Store) => ({
    /** Gives the customer with this phone number or e-mail address a rank, until the month ends. */
    setTier: ({ customer, tier }: { customer: string; tier: string }) =>
      setTier(store, knownCustomer(store, customer).id, tier),
    /** Changes how many of a gift are left, or whether it is on sale. */
    changeGift: ({ pid, ...change }: { pid: string; quantity?: number; isActive?: boolean }) => {
      const gift = findGift(store, pid);
      if (!gift) throw new Error(`There is no gift "${pid}"`);
      Object.assign(gift, change);
    },
  }),
});
