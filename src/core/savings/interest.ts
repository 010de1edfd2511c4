// What savings earn. Amounts are whole dong, rates yearly fractions, and a year has 365 days.

const YEAR = 365;
/** Of the interest that is left after the fee. */
export const TAX_RATE = 0.05;

interface Term {
  amount: number;
  feeRate: number;
  holdingDays: number;
  interestRate: number;
}

/** The profit when each day's net interest earns interest itself; not rounded. */
export const compoundInterestTermSaving = (
  principal: number,
  days: number,
  interestRate: number,
  feeRate: number,
  taxRate: number,
) => principal * ((1 + ((interestRate - feeRate) * (1 - taxRate)) / YEAR) ** days - 1);

/** What the customer gets when the term ends. */
export const calculateActualReceiveTermSaving = ({ amount, feeRate, holdingDays, interestRate }: Term) => {
  const interest = Math.round(amount * (interestRate / YEAR) * holdingDays);
  const managementFee = Math.round(amount * (feeRate / YEAR) * holdingDays);
  const tax = Math.round((interest - managementFee) * TAX_RATE);
  const netInterest = interest - managementFee - tax;
  return {
    actualReceive: amount + netInterest,
    tax,
    interest,
    netInterest,
    managementFee,
    compoundInterest: Math.round(
      compoundInterestTermSaving(amount, holdingDays, interestRate, feeRate, TAX_RATE),
    ),
  };
};

const PREVIEWED = [
  { month: 1, days: 30 },
  { month: 3, days: 90 },
  { month: 6, days: 180 },
  { month: 12, days: YEAR },
];

/** What a flexible deposit earns when it is left alone for some months. */
export const getFSProfitPreview = (amount: number, interestRate: number, feeRate: number) =>
  PREVIEWED.map(({ month, days: holdingDays }) => ({
    month,
    net_interest_amount: calculateActualReceiveTermSaving({ amount, feeRate, holdingDays, interestRate })
      .netInterest,
  }));
