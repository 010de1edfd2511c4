interface Offer {
  property_price?: number | null;
  num_of_shares?: number | null;
}

/** What a share cost when the company sold it. */
export const originalPrice = (offer?: Offer | null) =>
  (offer?.property_price ?? 0) / (offer?.num_of_shares || 1);

interface Holding {
  paid_amount?: number | null;
  num_of_shares?: number | null;
}

/** What is asked for a share: what was paid into it, and the profit. It is rounded only where it is shown. */
export const askingPrice = ({ paid_amount, num_of_shares }: Holding, profit: number) =>
  (paid_amount ?? 0) / (num_of_shares || 1) + profit;

const FEE = 0.01;
const TAX = 0.02;

/** What is left of a sale. */
export const proceedsOf = (price: number, shares: number) => {
  const gross = price * shares;
  return { fee: gross * FEE, tax: gross * TAX, net: gross - gross * FEE - gross * TAX };
};
