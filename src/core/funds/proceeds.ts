// What a sale of units brings.

/** Of what is sold, as a fraction: the law sets it. */
const TAX_RATE = 0.001;

/** In whole dong, by the value of the units and the fee. */
export const proceedsOf = (exactValue: number, exactFee: number) => {
  const value = Math.round(exactValue);
  const fee = Math.round(exactFee);
  const tax = Math.round(value * TAX_RATE);
  return { value, fee, tax, received: value - fee - tax };
};
