interface Offer {
  property_price?: number | null;
  num_of_shares?: number | null;
}

/** What a share cost when the company sold it. */
export const originalPrice = (offer?: Offer | null) =>
  (offer?.property_price ?? 0) / (offer?.num_of_shares || 1);

interface Package {
  amount?: number | null;
  num_of_shares?: number | null;
  offer?: Offer | null;
  installments?: readonly { amount: number | null }[] | null;
}

/**
 * What earns the profit where another customer was given more or less for the shares than the company had asked: what is
 * paid of the original price.
 */
export const originalPaid = ({ amount, num_of_shares, offer, installments }: Package) => {
  const original = Math.round(originalPrice(offer) * (num_of_shares ?? 0));
  if (!original || !amount || original === amount) return undefined;
  return (installments ?? []).reduce((paid, open) => paid - (open.amount ?? 0), original);
};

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
  const gross = Math.round(price * shares);
  const [fee, tax] = [Math.round(gross * FEE), Math.round(gross * TAX)];
  return { fee, tax, net: gross - fee - tax };
};
