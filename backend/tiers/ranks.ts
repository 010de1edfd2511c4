// The ranks of the loyalty programme, and who holds which.
import { defineState, type Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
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
  id: String(place + 1),
  pid: String(place + 1),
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
    pointSystemEnabled: true,
    priorityHotlineEnabled: place > 1,
    birthdayPresentEnabled: place > 1,
    referralTrialEnabled: name === 'diamond',
    fsProductOffer: name === 'diamond' ? DIAMOND_OFFER : null,
    fsProductSpecialOffer: name === 'diamond' ? FIRST_DEPOSIT_OFFER : null,
    tsProductOffers: name === 'diamond' ? DIAMOND_PRODUCTS : [],
    createdAt: CREATED_AT,
    updatedAt: CREATED_AT,
  },
});

export const TIERS = RANKS.map(toTier);
const [regular] = TIERS;

type Tier = (typeof TIERS)[number];

interface Membership {
  rank: string;
  /** Promised whatever the customer saves. */
  isPromised: boolean;
}

const membershipsOf = defineState('tiers.ranks', () => new Map<string, Membership>());

export const setTier = (store: Store, customerId: string, rank: string, isPromised = false) => {
  if (!TIERS.some(({ name }) => name === rank)) throw new Error(`There is no tier "${rank}"`);
  membershipsOf(store).set(customerId, { rank, isPromised });
};

export const isPromised = (store: Store, customerId: string) =>
  !!membershipsOf(store).get(customerId)?.isPromised;

interface Trial {
  rank: string;
  endsAt: number;
}

const trialsOf = defineState('tiers.trials', () => new Map<string, Trial>());

/** The customer's own rank, or a higher one that is being tried at this moment. */
export const tierOf = (store: Store, customerId: string, at = store.clock.now()): Tier => {
  const trial = trialsOf(store).get(customerId);
  const ranks = [membershipsOf(store).get(customerId)?.rank, trial && trial.endsAt > at && trial.rank];
  return TIERS.findLast(({ name }) => ranks.includes(name)) ?? regular!;
};

/** The rank that so much earns, on average over a month. */
export const tierFor = (average: number): Tier =>
  TIERS.findLast(({ minThreshold }) => average >= minThreshold) ?? regular!;

export const benefitsOf = (store: Store, customerId: string, at?: number) =>
  tierOf(store, customerId, at).tierBenefit;

const DAYS_TO_TRY = 30;

/** Lets a friend try the rank below that of whoever has invited them, where that rank gives trials. */
export const giveTrial = (store: Store, friendId: string, referrerId: string) => {
  const referrerTier = tierOf(store, referrerId);
  const tier = TIERS[TIERS.indexOf(referrerTier) - 1];
  if (!referrerTier.tierBenefit.referralTrialEnabled || !tier) return null;
  trialsOf(store).set(friendId, { rank: tier.name, endsAt: store.clock.now() + DAYS_TO_TRY * DAY });
  return { pid: `trial-${friendId}`, tier };
};

/** Ends the trials that are over by then; answers whose rank has changed by that, and when. */
export const endTrials = (store: Store, until: number) =>
  [...trialsOf(store)].flatMap(([customerId, { endsAt }]) => {
    if (endsAt > until) return [];
    const before = tierOf(store, customerId, endsAt - 1);
    trialsOf(store).delete(customerId);
    return before === tierOf(store, customerId) ? [] : [{ customerId, at: endsAt }];
  });
