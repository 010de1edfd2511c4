// Redemptions: units leave the holding with the order, and their money goes to the customer's bank account.
import type { Customer } from '../frame/customer.ts';
import { hasBankAccount } from '../bank/accounts.ts';
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { closingTime } from '../funds/batches.ts';
import { MIN_SELL_UNITS, type Fund } from '../funds/catalogue.ts';
import { unitPriceOf } from '../funds/prices.ts';
import { rounded, splitLots, unitsIn } from '../funds/records.ts';
import { proceedsOf } from '../funds/selling.ts';
import { openAccountOf } from './opening.ts';
import { ACTOR, findPartnerFund, MIN_REMAINING, SELL_LIMIT } from './partner.ts';
import { holdingIn, holdingsOf, nextId, stateOf, type Account, type Redemption } from './records.ts';
import { checkTotp } from './totp.ts';

/** The app knows this refusal by its words. */
const MF_DC_ERROR_OVER_SELL_LIMIT = 'Lệnh vượt hạn mức giao dịch bán. Vui lòng nâng hạn mức để đặt lệnh';
/** How long the partner takes to raise a limit, in seconds. */
const UPGRADE = 5;

const isUpgraded = (store: Store, { upgradeAskedAt }: Account) =>
  upgradeAskedAt !== undefined && hasActed(store, ACTOR, upgradeAskedAt, UPGRADE);

export const askForUpgrade = (store: Store, customer: Customer) => {
  openAccountOf(store, customer).upgradeAskedAt ??= store.clock.now();
};

/** What selling so many units costs now. */
export const feeFor = (store: Store, customer: Customer, fund: Fund, units: number) => {
  const holding = holdingsOf(store, customer.id).find(({ fundCode }) => fundCode === fund.code);
  const { taken } = splitLots(holding?.lots ?? [], rounded(units));
  return proceedsOf(fund, taken, unitPriceOf(store, fund.code), store.clock.now()).fee;
};

interface Wish {
  fund_id: string;
  quantity: number;
  totp: string;
}

export const redeem = (store: Store, customer: Customer, { fund_id, quantity, totp }: Wish) => {
  const account = openAccountOf(store, customer);
  const fund = findPartnerFund(fund_id) ?? refuse('fund_not_found');
  if (!hasBankAccount(customer)) refuse('bank_account_required');
  const holding = holdingIn(store, customer.id, fund.code);
  const left = rounded(unitsIn(holding.lots) - quantity);
  if (!(quantity >= MIN_SELL_UNITS) || quantity !== rounded(quantity)) refuse('units_too_few');
  if (left < 0) refuse('units_not_enough');
  if (left > 0 && left < MIN_REMAINING) refuse('remaining_units_too_few');
  const isOverLimit = quantity * unitPriceOf(store, fund.code) > SELL_LIMIT;
  if (isOverLimit && !isUpgraded(store, account)) refuse(MF_DC_ERROR_OVER_SELL_LIMIT);
  checkTotp(store, account, totp);
  const now = store.clock.now();
  const { taken, kept } = splitLots(holding.lots, quantity);
  holding.lots = kept;
  const order: Redemption = {
    id: nextId(store),
    type: 'REDEMPTION',
    status: 'PROCESSING',
    customerId: customer.id,
    holdingId: holding.id,
    fundCode: fund.code,
    lots: taken,
    closesAt: closingTime(now),
    createdAt: now,
    updatedAt: now,
  };
  stateOf(store).orders.push(order);
  return order;
};
