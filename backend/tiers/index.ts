// The loyalty programme: every customer has a rank and an account of points.
import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import { defineState, type Store } from '../frame/store.ts';
import { knownCustomer } from '../identity/accounts.ts';
import { seededCustomers } from '../identity/seeds.ts';
import { DIAMOND_OFFER, DIAMOND_PRODUCTS, FIRST_DEPOSIT_OFFER } from '../savings/products.ts';

const CREATED_AT = '2024-01-01T00:00:00.000Z';

interface Rank {
  name: string;
  from: number;
  to: number;
  autoWithdrawalLimit: number;
}

const RANKS: Rank[] = [
  { name: 'regular', from: 0, to: 20_000_000, autoWithdrawalLimit: 50_000_000 },
  { name: 'silver', from: 20_000_000, to: 100_000_000, autoWithdrawalLimit: 100_000_000 },
  { name: 'gold', from: 100_000_000, to: 1_000_000_000, autoWithdrawalLimit: 200_000_000 },
  { name: 'diamond', from: 1_000_000_000, to: 0, autoWithdrawalLimit: 500_000_000 },
];

const toTier = ({ name, from, to, autoWithdrawalLimit }: Rank, place: number) => ({
  id: `tier-${name}`,
  pid: `tier-${name}`,
  code: name,
  name,
  type: name === 'diamond' ? 'premium' : 'standard',
  minThreshold: from,
  maxThreshold: to,
  isDefault: place === 0,
  createdAt: CREATED_AT,
  updatedAt: CREATED_AT,
  tierBenefit: {
    pid: `benefit-${name}`,
    autoWithdrawalEnabled: place > 0,
    autoWithdrawalLimit,
    pointSystemEnabled: place > 0,
    priorityHotlineEnabled: place > 1,
    birthdayPresentEnabled: place > 1,
    // The app does not show trials yet: a friend's code would lead nowhere.
    referralTrialEnabled: false,
    fsProductOffer: name === 'diamond' ? DIAMOND_OFFER : null,
    fsProductSpecialOffer: name === 'diamond' ? FIRST_DEPOSIT_OFFER : null,
    tsProductOffers: name === 'diamond' ? DIAMOND_PRODUCTS : [],
    createdAt: CREATED_AT,
    updatedAt: CREATED_AT,
  },
});

const TIERS = RANKS.map(toTier);
const [regular] = TIERS;

interface Membership {
  tier: (typeof TIERS)[number];
  points: number;
}

const membershipsOf = defineState('tiers.memberships', () => new Map<string, Membership>());

const setTier = (store: Store, customerId: string, name: string, points: number) => {
  const tier = TIERS.find((one) => one.name === name);
  if (!tier) throw new Error(`There is no tier "${name}"`);
  membershipsOf(store).set(customerId, { tier, points });
};

const tierOf = (store: Store, customerId: string) => membershipsOf(store).get(customerId)?.tier ?? regular;

export const benefitsOf = (store: Store, customerId: string) => tierOf(store, customerId).tierBenefit;

/** What a customer of this rank lets a friend try: the rank below their own. */
export const trialFrom = (store: Store, referrerId: string) => {
  const tier = tierOf(store, referrerId);
  if (!tier.tierBenefit.referralTrialEnabled) return null;
  return { pid: `trial-${referrerId}`, tier: TIERS[TIERS.indexOf(tier) - 1] };
};

export const tiers = defineDomain({
  resolvers: {
    app: {
      Query: {
        vo_tiers: () => TIERS,
        vo_user_tier: (_, __, context) => {
          const { tier, points } = membershipsOf(context.store).get(callerOf(context).id) ?? {
            tier: regular,
            points: 0,
          };
          return { tier, pointAccount: { balance: points }, isVipEligibility: tier.type === 'premium' };
        },
      },
    },
  },
  seed: (store) => {
    setTier(store, seededCustomers.invested.id, 'silver', 1_250);
    setTier(store, seededCustomers.premium.id, 'diamond', 86_400);
    setTier(store, seededCustomers.premiumNew.id, 'diamond', 0);
  },
  controls: (store: Store) => ({
    /** Gives the customer with this phone number or e-mail address a rank. */
    setTier: ({ customer, tier, points = 0 }: { customer: string; tier: string; points?: number }) =>
      setTier(store, knownCustomer(store, customer).id, tier, points),
  }),
});
