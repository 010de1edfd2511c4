// A customer's points: what they have is the sum of what came and went.
import { randomUUID } from 'node:crypto';
import { defineState, type Store } from '../frame/store.ts';
import { accountsOfHolder } from '../identity/former.ts';

export interface PointMovement {
  pid: string;
  customerId: string;
  /** Whole points; below 0 when they were spent. */
  points: number;
  description: 'increase_monthly_aum' | 'place_order' | 'refund_points';
  at: number;
  /** What earned the points: the month's average assets, and the highest average before it. Whole dong. */
  monthlyAverage: number | null;
  highestAverage: number | null;
}

const movements = defineState('tiers.points', () => [] as PointMovement[]);

/** A customer's movements, the latest first. */
export const pointMovementsOf = (store: Store, customerId: string) =>
  movements(store)
    .filter((movement) => movement.customerId === customerId)
    .reverse()
    .toSorted((one, other) => other.at - one.at);

export const pointsOf = (store: Store, customerId: string) =>
  pointMovementsOf(store, customerId).reduce((sum, { points }) => sum + points, 0);

type NewMovement = Pick<PointMovement, 'customerId' | 'points' | 'description'> & Partial<PointMovement>;

export const movePoints = (store: Store, movement: NewMovement) => {
  const { customerId, points } = movement;
  if (!Number.isSafeInteger(points) || pointsOf(store, customerId) + points < 0)
    throw new RangeError(`${customerId} cannot move ${points} points`);
  movements(store).push({
    pid: randomUUID(),
    at: store.clock.now(),
    monthlyAverage: null,
    highestAverage: null,
    ...movement,
  });
};

/** One point for each 10,000 đ by which a month's average passes the highest one before. */
const DONG_PER_POINT = 10_000;

/** The same money earns none again, in whichever account. */
export const earnPoints = (store: Store, customerId: string, monthlyAverage: number, at: number) => {
  const averages = accountsOfHolder(store, customerId)
    .flatMap((id) => pointMovementsOf(store, id))
    .map((movement) => movement.monthlyAverage ?? 0);
  const highestAverage = Math.max(0, ...averages);
  const points = Math.floor((monthlyAverage - highestAverage) / DONG_PER_POINT);
  if (points <= 0) return;
  const description = 'increase_monthly_aum';
  movePoints(store, { customerId, points, description, at, monthlyAverage, highestAverage });
};
