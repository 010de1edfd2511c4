interface Tier {
  minThreshold?: number | null;
  matureInterestRate?: number | null;
}

interface Campaign {
  groupTiers?: readonly Tier[] | null;
  product?: { matureInterestRate?: { interestRate?: number | null } | null } | null;
}

const sorted = (tiers: Campaign['groupTiers']) =>
  (tiers ?? []).toSorted((one, other) => (one.minThreshold ?? 0) - (other.minThreshold ?? 0));

/** The highest tier that a group of so many members has reached. */
const reachedTier = (tiers: Campaign['groupTiers'], members: number) =>
  sorted(tiers).findLast(({ minThreshold }) => members >= (minThreshold ?? 0));

/** The tier that comes next. */
export const nextTier = (tiers: Campaign['groupTiers'], members: number) =>
  sorted(tiers).find(({ minThreshold }) => members < (minThreshold ?? 0));

/** What a group earns: by its tier, or, before the first of them, as the product does. */
export const rateOf = (campaign: Campaign | null | undefined, members: number) =>
  reachedTier(campaign?.groupTiers, members)?.matureInterestRate ??
  campaign?.product?.matureInterestRate?.interestRate ??
  undefined;

/** What each more member is worth up to the highest tier, in percentage points. */
export const risePerMember = (startRate: number, tiers: Campaign['groupTiers']) => {
  const highest = sorted(tiers).at(-1);
  const rate = highest?.matureInterestRate ?? startRate;
  return { highestRate: rate, rise: (100 * (rate - startRate)) / (highest?.minThreshold || 1) };
};
