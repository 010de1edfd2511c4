// What a trade costs beside the shares themselves.
import type { AccountKind } from './records.ts';

/** Of the value, by account. */
const FEE_RATES: Record<AccountKind, number> = {
  own: 0.0015,
  broker: 0.0025,
  // So little that the money of sold shares buys them back there.
  normal: 0.00027,
  margin: 0.00027,
};
/** Whoever sells pays it, with a gain or a loss. */
const TAX_RATE = 0.001;

export const feeRateOf = (kind: AccountKind) => FEE_RATES[kind];

const share = (value: number, rate: number) => Math.floor(Number((value * rate).toFixed(6)));
export const feeOf = (kind: AccountKind, value: number) => share(value, feeRateOf(kind));

/**
 * What a purchase pays beside its shares. In the own account and at the broker customers may order for all the money that
 * there is, so there the fee is at most what the shares leave of it.
 */
export const buyFeeOf = (kind: AccountKind, value: number, money: number) => {
  const fee = feeOf(kind, value);
  const isCut = (kind === 'own' || kind === 'broker') && money >= value;
  return isCut ? Math.min(fee, money - value) : fee;
};

export const taxOf = (value: number) => share(value, TAX_RATE);

/**
 * What a buy takes from reward and cash. The reward pays for the shares, and for the fee only as far as the cash is
 * too little for that.
 */
export const splitCost = (value: number, fee: number, { cash, reward }: { cash: number; reward: number }) => {
  const fromReward = Math.min(reward, value + Math.max(0, fee - cash));
  return { fromReward, fromCash: value + fee - fromReward };
};
