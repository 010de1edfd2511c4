// The profits that customers' own shares reach for the first time.
import { randomUUID } from 'node:crypto';
import { defineState, type Store } from '../../frame/store.ts';
import { stateOf, type StockAccount } from '../trading/records.ts';
import { holdingsOf } from '../trading/values.ts';

/**
 * A milestone is never removed here: viewing and expiry only set its times.
 */
export interface Milestone {
  id: string;
  customerId: string;
  code: string;
  /** In percent. */
  level: number;
  growthRate: number;
  at: number;
  viewedAt: number | null;
  /** Shares that have been sold may reach the same profits again. */
  expiredAt: number | null;
}

/** In percent. */
const LEVELS = [5, 10, 20, 30, 50, 75, 100, 150, 200, 300, 500];

export const milestonesOf = defineState('stocks.milestones', () => [] as Milestone[]);

/**
 * Compares one account's present growth with the levels already noted, and adds at most one
 * milestone for each holding.
 */
const noteFor = (store: Store, account: StockAccount) => {
  const { customerId } = account;
  const now = store.clock.now();
  // Viewed milestones stay among the known ones; otherwise a level would be told again right after
  // it was seen.
  const known = milestonesOf(store).filter(
    (milestone) => milestone.customerId === customerId && !milestone.expiredAt,
  );
  const holdings = holdingsOf(store, account);
  for (const milestone of known)
    if (!holdings.some(({ code }) => code === milestone.code)) milestone.expiredAt = now;
  for (const { code, price_data } of holdings) {
    const growthRate = price_data.total_growth.growth_rate;
    // Takes the highest level reached, which needs LEVELS in rising order: 35 gives 30, and
    // anything below 5 gives undefined.
    const level = LEVELS.findLast((one) => growthRate >= one);
    // The 0 covers a stock without milestones. A jump from nothing to 60% notes only 50, and the
    // skipped levels stay silent afterwards.
    const best = Math.max(0, ...known.filter((one) => one.code === code).map((one) => one.level));
    if (level === undefined || level <= best) continue;
    milestonesOf(store).push({
      id: randomUUID(),
      customerId,
      code,
      level,
      growthRate,
      at: now,
      viewedAt: null,
      expiredAt: null,
    });
  }
};

export const noteMilestones = (store: Store) => {
  for (const account of stateOf(store).accounts.values()) if (account.kind === 'own') noteFor(store, account);
};
