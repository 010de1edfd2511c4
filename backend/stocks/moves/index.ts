// Money and shares that leave the customer's own stock account, or come into it from other products.
import { callerOf, type Context } from '../../frame/context.ts';
import { defineDomain, mergeResolvers, type Resolvers } from '../../frame/domain.ts';
import { refuse } from '../../frame/errors.ts';
import type { Store } from '../../frame/store.ts';
import { cashCode } from '../trading/accounts.ts';
import { advanceConversions, heldInConversions } from '../trading/conversions.ts';
import { byPin } from '../trading/pinned.ts';
import type { CashMovement } from '../trading/records.ts';
import { conversions } from './conversions.ts';
import { depositFromSavings } from './deposits.ts';
import { isClosed } from '../trading/switches.ts';
import {
  heldInWithdrawals,
  payWithdrawals,
  returnWithdrawal,
  withdrawToBank,
  withdrawToSavings,
} from './withdrawals.ts';

/**
 * Shared by both ways out of the account. The switch is checked before byPin is called, so a
 * closed withdrawal never gets as far as the PIN.
 */
const withdrawal = (context: Context, pin: string, withdraw: () => CashMovement) => {
  if (isClosed(context, 'disable_frs_withdrawal')) refuse('block_create_frs_withdrawal');
  // Keeps the whole movement out of the answer; the app gets its amount and its code. Without a
  // result, both stay empty.
  const { result, ...answer } = byPin(context, pin, withdraw);
  return {
    ...answer,
    amount: result && result.amount,
    withdraw_transaction_id: result && cashCode(result.id),
  };
};

const cashMoves: Resolvers<'frs-stock'> = {
  Mutation: {
    // The input may be missing; the answer is then null, and neither the switch nor the PIN is
    // looked at.
    create_frs_withdrawal_transaction_v2: (_, { input }, context) =>
      input
        ? withdrawal(context, input.pin_code, () =>
            withdrawToBank(context.store, callerOf(context), input.amount),
          )
        : null,
    withdraw_to_savings: (_, { amount, pin_code }, context) =>
      withdrawal(context, pin_code, () => withdrawToSavings(context.store, callerOf(context), amount)),
    // Deposits have a switch of their own, so they can stay open while withdrawals are closed. The
    // answer names its id differently and has no amount, hence no use of withdrawal here.
    deposit_from_savings: (_, { amount, pin_code }, context) => {
      if (isClosed(context, 'disable_frs_deposit')) refuse('block_convert_fs_to_frs');
      const { result, ...answer } = byPin(context, pin_code, () =>
        depositFromSavings(context.store, callerOf(context), amount),
      );
      return { ...answer, deposit_transaction_id: result && cashCode(result.id) };
    },
  },
};

export const stockMoves = defineDomain({
  resolvers: { 'frs-stock': mergeResolvers([cashMoves, conversions]) },
  // The mutations only start a withdrawal or conversion. Its later steps happen here, as the
  // store's clock moves on.
  catchUp: (store) => {
    payWithdrawals(store);
    advanceConversions(store);
  },
  // Money under way has left the cash balance but still belongs to the customer, so both sums are
  // reported as held.
  holds: (store, customerId) => heldInWithdrawals(store, customerId) + heldInConversions(store, customerId),
  controls: (store: Store) => ({
    /** The bank sends back a withdrawal that is under way. */
    returnWithdrawal: ({ id }: { id: string }) => returnWithdrawal(store, id),
  }),
});
