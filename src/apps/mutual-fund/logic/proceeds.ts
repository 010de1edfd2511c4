import { proceedsOf, unitsTaken } from '@/core/funds';

interface UnitsFee {
  /** So many units cost this to sell; those held longest are sold first. */
  unit?: number | null;
  fee_rate?: number | null;
}

/** What a sale brings as far as it is known before it is traded: in dong, at today's price; nothing without one. */
export const estimateOf = (units: number, price: number | null | undefined, fees: readonly UnitsFee[]) => {
  if (!price) return undefined;
  const held = fees.reduce((sum, { unit }) => sum + (unit ?? 0), 0);
  const taken = unitsTaken(held, units);
  let left = taken;
  let fee = 0;
  for (const { unit, fee_rate } of fees) {
    const sold = Math.min(left, unit ?? 0);
    fee += sold * price * (fee_rate ?? 0);
    left -= sold;
  }
  return proceedsOf(taken * price, fee);
};
