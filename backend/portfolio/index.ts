// What the home and the portfolio read of every product together. Products that are not kept here yet hold nothing.
import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { fundAssets } from '../funds/values.ts';
import { waitingForContract as waitingInGroups } from '../group-saving/deposits.ts';
import { groupSavings } from '../group-saving/terms.ts';
import { realEstateAssets } from '../real-estate/values.ts';
import { flexibleSavings, termSavings } from '../savings/balances.ts';
import { flexibleBalanceOf } from '../savings/flexible.ts';
import { waitingForContract } from '../savings/orders.ts';
import { payAndTellProfits } from '../savings/profits.ts';
import { heldInWithdrawals } from '../stocks/moves/withdrawals.ts';
import { heldInConversions } from '../stocks/trading/conversions.ts';
import { stockAssets } from '../stocks/trading/values.ts';

/** What moves from one of the customer's own accounts to another is in neither of them, and still theirs. */
const betweenAccounts = (store: Store, customerId: string) =>
  heldInConversions(store, customerId) + heldInWithdrawals(store, customerId, 'savings');

export const portfolio = defineDomain({
  resolvers: {
    app: {
      Query: {
        portfolio: (_, __, context) => {
          const { id } = callerOf(context);
          const stocks = stockAssets(context.store, id);
          const funds = fundAssets(context.store, id);
          const properties = realEstateAssets(context.store, id);
          return {
            savings_balance: flexibleSavings(context.store, id).totalBalance,
            certificate_of_deposit_balance: 0,
            certificate_of_deposit_temp_interest: 0,
            real_estate_balance: properties.balance,
            real_estate_interest: properties.interest,
            mf_balance: funds.balance,
            mf_profit: funds.profit,
            stock_total_balance: stocks.balance + betweenAccounts(context.store, id),
            stock_total_growth: stocks.growth,
            disposable_savings: flexibleBalanceOf(context.store, id),
          };
        },
        portfolioSavingsV2: (_, __, context) => {
          const { id } = callerOf(context);
          return {
            savings: flexibleSavings(context.store, id),
            termSavings: termSavings(context.store, id),
            groupSavings: groupSavings(context.store, id),
          };
        },
        total_pending_sign_contract_savings: (_, __, context) => {
          const { id } = callerOf(context);
          return { total_amount: waitingForContract(context.store, id) + waitingInGroups(context.store, id) };
        },
      },
    },
  },
  // After all products: some have just paid into the flexible savings, for a time that has passed.
  catchUp: payAndTellProfits,
});
