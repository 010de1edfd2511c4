// What a sale brings, as far as it is known before it is traded.

/** Of what is sold, as a fraction: the law sets it. */
const TAX_RATE = 0.001;

interface UnitsFee {
  /** So many units cost this to sell; those held longest are sold first. */
  unit?: number | null;
  fee_rate?: number | null;
}

/** In dong, at today's price; nothing while the price isn't known. */
export const estimateOf = (units: number, price: number | null | undefined, fees: readonly UnitsFee[]) => {
  if (!price) return undefined;
  let left = units;
  let fee = 0;
  for (const { unit, fee_rate } of fees) {
    const sold = Math.min(left, unit ?? 0);
    fee += sold * price * (fee_rate ?? 0);
    left -= sold;
  }
  const value = units * price;
  const tax = value * TAX_RATE;
  return {
    value: Math.round(value),
    fee: Math.round(fee),
    tax: Math.round(tax),
    received: Math.round(value) - Math.round(fee) - Math.round(tax),
  };
};
