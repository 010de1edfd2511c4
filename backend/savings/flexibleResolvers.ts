import { callerOf, type Context } from '../frame/context.ts';
import type { Resolvers } from '../frame/domain.ts';
import { expiredBuys } from '../funds/buying.ts';
import { packagesOf, unpaidProfitOf, withdrawableOf, type Package } from './flexible.ts';
import { historyOf, transactionsOf } from './history.ts';
import { ordersOf } from './orders.ts';
import { countedPageOf, pageOf } from '../frame/paging.ts';
import { toPendingOrder } from './views.ts';
import { createWithdrawal, withdrawalFeeOf } from './withdrawals.ts';

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

const toPackage = (pack: Package) => ({
  id: pack.id,
  package_id: pack.code,
  interest_starting_date: new Date(pack.startedAt).toISOString(),
  maturity_date: null,
  balance: pack.balance,
  interest_amount: pack.received,
  net_temp_interest: unpaidProfitOf(pack),
});

const distribution = (packages: Package[]) => {
  const total = sum(packages.map(({ balance }) => balance));
  const byRate = Map.groupBy(packages, ({ interestRate }) => interestRate);
  const groups = [...byRate].map(([interest_rate, pkgs]) => {
    const balance = sum(pkgs.map((pack) => pack.balance));
    return {
      interest_rate,
      net_interest_rate: pkgs[0]?.netInterestRate,
      total_balance: balance,
      percent: total ? balance / total : 0,
      pkgs: pkgs.map(toPackage),
    };
  });
  return { total_balance: total, groups };
};

const own = ({ store, ...context }: Context) => [store, callerOf({ store, ...context }).id] as const;

export const flexibleResolvers: Resolvers = {
  Query: {
    fs_withdrawable_amount: (_, __, context) => ({ amount: withdrawableOf(...own(context)) }),
    has_savings_pending_withdraw: (_, __, context) => ({
      fs: historyOf(...own(context), { statuses: ['new'], description: ['savings_withdrawal'] }).length > 0,
    }),
    total_fs_profit_received: (_, __, context) =>
      sum(packagesOf(...own(context)).map(({ received }) => received)),
    portfolio_savings: (_, __, context) => distribution(packagesOf(...own(context))),
    groupTransactions: (_, { input }, context) =>
      pageOf(historyOf(...own(context), input?.filter ?? {}), input),
    transactions: (_, { input }, context) => {
      const ids = input?.filter?.transactionIds;
      const rows = transactionsOf(...own(context));
      return pageOf(ids ? rows.filter((row) => row.ids.some((id) => ids.includes(id))) : rows, input);
    },
    expired_orders: (_, { input }, context) => {
      const savings = ordersOf(...own(context)).filter((order) => order.kind === 'fs' && order.cancelledAt);
      const orders = [...savings, ...expiredBuys(...own(context))]
        .toSorted((one, other) => other.createdAt - one.createdAt)
        .map((order) => ('side' in order ? order : toPendingOrder(order)));
      return countedPageOf(orders, input);
    },
    deposit_withdraw: (_, { input }, context) => {
      const row = historyOf(...own(context)).find(({ ids }) => ids.includes(input?.id ?? ''));
      if (!row) return null;
      const { transaction_id: deposit_token, status, ...movement } = row;
      return {
        ...movement,
        id: input?.id,
        deposit_token,
        status: status === 'success' ? 'approved' : status,
      };
    },
    savings_fee: (_, { input }, { store }) => ({
      immediate_paid_amount: withdrawalFeeOf(store, input?.amount ?? 0),
      future_paid_amount: 0,
    }),
  },
  Mutation: {
    create_withdrawal: (_, { input }, context) => {
      const { id, code, at } = createWithdrawal(context.store, callerOf(context), input);
      return [{ id, transaction_id: code, created_at: new Date(at).toISOString() }];
    },
  },
};
