/*
 * Answers the term savings queries and mutations for the signed-in customer. Most resolvers take
 * the caller from the context, read or change that customer's accounts through the term modules,
 * and shape the result with the view functions; the rollover list needs no caller. Nothing is
 * stored here, so a history is rebuilt from orders and movements on each request.
 */
import { callerOf, type Context } from '../frame/context.ts';
import type { Resolvers } from '../frame/domain.ts';
import { refuse } from '../frame/errors.ts';
import { ordersOf } from './orders.ts';
import { countedPageOf, pageOf } from '../frame/paging.ts';
import { findProduct, PRODUCTS } from './products.ts';
import { chooseSettlement, ownTermAccount, termAccountsOf, termMovements } from './term.ts';
import { toAccount, toMovement } from './termViews.ts';
import { createTermWithdrawal, previewTermWithdrawal } from './termWithdrawals.ts';
import { toTermTransaction } from './views.ts';

const customerIdOf = (context: Context) => callerOf(context).id;

/** Purchases and everything that came after them, the newest first. */
const transactionsOf = (context: Context) => {
  const { store } = context;
  const customerId = customerIdOf(context);
  // Orders have their own store and row shape, so just the term purchases are picked here and
  // merged with the movements below.
  const purchases = ordersOf(store, customerId).filter((order) => order.kind === 'ts');
  const movements = termMovements(store).filter((movement) => movement.customerId === customerId);
  // ISO times sort correctly as text, and the sort is stable. A settlement and the reinvestment it
  // triggers carry the same time, so reversing the movements first puts the later recorded
  // reinvestment on top.
  return [
    ...movements.toReversed().map((movement) => toMovement(store, movement)),
    ...purchases.map((order) => toTermTransaction(store, order)),
  ].toSorted((a, b) => (b.createdAt ?? '').localeCompare(a.createdAt ?? ''));
};

type Row = ReturnType<typeof transactionsOf>[number];

/** A new term is part of both accounts' history. */
const concerns = (row: Row, accountPid: string) =>
  row.accountId === accountPid ||
  (row.description === 'reinvest' && 'settlementRef' in row && row.settlementRef?.refId === accountPid);

/**
 * Puts the product asked for first, even a special one, which then carries isRollover false. The
 * rest are non-special and skip that pid, so it isn't listed twice.
 */
const rolloverProducts = (pid: string) => {
  const own = findProduct(pid);
  const others = PRODUCTS.filter((product) => !product.specialProduct && product.pid !== pid);
  return [...(own ? [own] : []), ...others].map((product) => ({
    ...product,
    isRollover: !product.specialProduct,
  }));
};

export const termResolvers: Resolvers = {
  Query: {
    ts_accounts: (_, { input }, context) => {
      // Status is compared on the finished view, where an account without an end reads 'active';
      // one past its maturity but not settled yet still counts as active.
      const rows = termAccountsOf(context.store, customerIdOf(context))
        .map((account) => toAccount(context.store, account))
        .filter((account) => !input?.status || account.status === input.status);
      return countedPageOf(rows, input);
    },
    ts_account: (_, { input }, context) =>
      toAccount(context.store, ownTermAccount(context.store, customerIdOf(context), input?.pid)),
    ts_transactions: (_, { input }, context) => {
      // Whatever isn't a filter goes on to pageOf, which gets rows that are already filtered, so
      // pages count matches only.
      const { status, type, accountPid, ...page } = input ?? {};
      const isWanted = (row: Row) =>
        (!status || row.status === status) &&
        (!type || row.type === type) &&
        (!accountPid || concerns(row, accountPid));
      return pageOf(transactionsOf(context).filter(isWanted), page);
    },
    ts_transaction: (_, { input }, context) => {
      // Searches the caller's own rows, so another customer's pid is refused just like an unknown
      // one.
      const row = transactionsOf(context).find(({ pid }) => pid === input?.pid);
      return row ?? refuse('order_not_found');
    },
    ts_rollover_products: (_, { input }) => rolloverProducts(input?.productPid ?? ''),
    preview_ts_withdrawal: (_, { input }, context) => {
      const preview = previewTermWithdrawal(context.store, callerOf(context), input);
      const { amount, interestRate, interest, tax, total } = preview;
      return {
        amount,
        interestRate,
        interestAmount: interest,
        taxAmount: tax,
        feeAmount: 0,
        totalAmount: total,
        status: null,
        notes: null,
      };
    },
  },
  Mutation: {
    update_ts_account: (_, { input }, context) => {
      // Ownership is settled before chooseSettlement changes the account in place.
      const account = ownTermAccount(context.store, customerIdOf(context), input.accountPid);
      chooseSettlement(context.store, account, input);
      return { message: 'success', id: account.pid, pid: account.pid };
    },
    create_ts_withdrawal: (_, { input }, context) =>
      toMovement(context.store, createTermWithdrawal(context.store, callerOf(context), input)),
  },
};
