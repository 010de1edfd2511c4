interface Tier {
  minThreshold?: number | null;
  matureInterestRate?: number | null;
}

interface Campaign {
  groupTiers?: readonly Tier[] | null;
  product?: { matureInterestRate?: { interestRate?: number | null } | null } | null;
}

interface Member {
  userId?: string | null;
  balance?: number | null;
}

/** Friends count who have saved, and the customer, who still can. */
export const saversAmong = (members: readonly Member[] | null | undefined, ownId?: string | null) =>
  (members ?? []).filter(({ userId, balance }) => userId === ownId || (balance ?? 0) > 0).length;

const sorted = (tiers: Campaign['groupTiers']) =>
  (tiers ?? []).toSorted((one, other) => (one.minThreshold ?? 0) - (other.minThreshold ?? 0));

/** The highest tier that a group with so many savers has reached. */
const reachedTier = (tiers: Campaign['groupTiers'], savers: number) =>
  sorted(tiers).findLast(({ minThreshold }) => savers >= (minThreshold ?? 0));

/** The tier that comes next. */
export const nextTier = (tiers: Campaign['groupTiers'], savers: number) =>
  sorted(tiers).find(({ minThreshold }) => savers < (minThreshold ?? 0));

/** What a group earns: by its tier, or, before the first of them, as the product does. */
export const rateOf = (campaign: Campaign | null | undefined, savers: number) =>
  reachedTier(campaign?.groupTiers, savers)?.matureInterestRate ??
  campaign?.product?.matureInterestRate?.interestRate ??
  undefined;

/** What each more saver is worth up to the highest tier, in percentage points. */
export const risePerMember = (startRate: number, tiers: Campaign['groupTiers']) => {
  const highest = sorted(tiers).at(-1);
  const rate = highest?.matureInterestRate ?? startRate;
  return { highestRate: rate, rise: (100 * (rate - startRate)) / (highest?.minThreshold || 1) };
};
