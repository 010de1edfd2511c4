// The customer's sub-accounts at the partner securities firm, as the firm tells of them.
import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { refuse } from '../../frame/errors.ts';
import { address } from '../../frame/links.ts';
import { ZONE } from '../../frame/workingDays.ts';
import { buyingPowerOf, debtOf } from './loans.ts';
import { checkLogin } from './partnerLogins.ts';
import {
  accountOf,
  isOpen,
  numberOf,
  openOrdersOf,
  ordersOf,
  stateOf,
  type Order,
  type StockAccount,
} from './records.ts';
import { shareTransfers } from './transfers.ts';
import { holdingsOf, proportionsOf, worthOf } from './values.ts';

const TYPES = { normal: 'NM', margin: 'MG' } as const;

const iso = (time: number) => new Date(time).toISOString();
/** The firm tells days and times as clocks in Vietnam show them. */
const dayOf = (time: number) => iso(time + ZONE).slice(0, 10);
const timeOf = (time: number) => iso(time + ZONE).slice(11, 19);

const subAccountsOf = (context: Context) => {
  const customer = callerOf(context);
  checkLogin(context.store, customer.id);
  return (['normal', 'margin'] as const)
    .map((kind) => accountOf(context.store, customer, kind))
    .filter((account) => account !== undefined);
};

const subAccount = (context: Context, number: string) =>
  subAccountsOf(context).find((account) => account.number === number) ?? refuse('sub_account_not_found');

const custodyCodeOf = ({ number }: StockAccount) => number.slice(0, -2);

const headOf = (account: StockAccount) => ({
  id: account.id,
  created_at: iso(account.openedAt),
  updated_at: iso(account.changedAt),
  custody_code: custodyCodeOf(account),
  sub_account_id: account.id,
  sub_account_no: account.number,
  sub_account_type: TYPES[account.kind as keyof typeof TYPES],
});

const toOverview = (account: StockAccount, { store }: Context) => {
  const { shares, cost, cash, total, growth } = worthOf(store, account);
  return {
    ...headOf(account),
    market_value: shares,
    cost_value: cost,
    gain_loss_percent: growth.growth_rate,
    gain_loss_value: growth.growth_amount,
    total_loan: debtOf(store, account),
    // Open orders hold a part of it.
    total_money: total - shares,
    cash,
  };
};

const toDetail = (account: StockAccount, context: Context) => {
  const overview = toOverview(account, context);
  const total = overview.market_value + overview.total_money;
  return {
    ...overview,
    t0: 0,
    t1: 0,
    t2: 0,
    buying_power: buyingPowerOf(context.store, account),
    pending_match_value: overview.total_money - overview.cash,
    pending_receive_value: 0,
    loan_inday: 0,
    margin_debt: overview.total_loan,
    custody_fee: 0,
    other_fee: 0,
    dividend_value: 0,
    blocked_value: 0,
    holding_stock: overview.market_value,
    total_asset: total,
    nav: total - overview.total_loan,
    fee: 0,
    cash_advanced: 0,
    status: 'A',
  };
};

const toHoldings = (account: StockAccount, context: Context) => {
  const holdings = new Map(holdingsOf(context.store, account).map((holding) => [holding.code, holding]));
  return proportionsOf(context.store, account).map(({ code, percentage }) => {
    const { logo, quantity, sellable_quantity, average_price, price_data } = holdings.get(code)!;
    const { total_current_value, total_growth } = price_data;
    return {
      ...headOf(account),
      id: `${account.id}-${code}`,
      symbol: code,
      restrict_quantity: 0,
      await_restrict_quantity: 0,
      trade_quantity: sellable_quantity,
      total_volume: quantity,
      cost_price: average_price,
      market_value: total_current_value,
      cost_value: total_current_value - total_growth.growth_amount,
      gain_loss_percent: total_growth.growth_rate,
      gain_loss_value: total_growth.growth_amount,
      allocation: percentage / 100,
      logo: address(logo, context),
    };
  });
};

const toOrder = (order: Order, account: StockAccount, index: number) => {
  const { id, quantity, price, fill } = order;
  const ordered = quantity ?? 0;
  const placed = ordered * (price ?? 0);
  return {
    id,
    created_at: iso(order.createdAt),
    updated_at: iso(order.updatedAt),
    stt: index + 1,
    order_id: numberOf(order),
    symbol: order.code,
    sub_account: account.number,
    custody_code: custodyCodeOf(account),
    transaction_number: numberOf(order),
    transaction_date: dayOf(order.createdAt),
    transaction_time: timeOf(order.createdAt),
    execute_type: order.side,
    price_type: order.kind,
    quote_price: price,
    order_quantity: ordered,
    remain_quantity: ordered - (fill?.quantity ?? 0),
    execute_quantity: fill?.quantity ?? 0,
    match_price: fill?.price ?? null,
    cancel_quantity: order.status === 'CANCELLED' ? ordered : 0,
    adjust_quantity: 0,
    trade_place: 'HOSE',
    place_value: placed,
    // Nothing yet is not nothing at all.
    execute_value: fill?.value ?? (isOpen(order) ? null : 0),
    order_status: order.status,
    order_type: order.kind,
    cost_price: null,
    fee: fill?.fee ?? 0,
    tax_fee: fill?.tax ?? 0,
    actual_fee: fill?.fee ?? 0,
    provisional_value: placed,
    real_value: fill?.value ?? 0,
  };
};

/** Loans come and go as deposits and withdrawals do. */
const LOAN_NAMES = {
  DEPOSIT: { vi: 'Vay ký quỹ', en: 'Margin loan' },
  WITHDRAW: { vi: 'Trả nợ vay', en: 'Loan paid back' },
} as const;

/** What moved money on a sub-account, the oldest first. */
const transactionsOf = (account: StockAccount, { store }: Context) => {
  const trades = ordersOf(store, account.id).flatMap(({ code, side, fill }) =>
    fill ? [{ ...fill, type: side, code, amount: fill.value }] : [],
  );
  const moves = stateOf(store)
    .cash.filter(({ accountId }) => accountId === account.id)
    .map(({ createdAt, type, receiver, loan, ...moved }) => ({
      ...moved,
      at: createdAt,
      type: receiver ? ('CASH_TRANSFER' as const) : type,
      names: loan && LOAN_NAMES[type],
      // Only the sender is told where the money went.
      receiver: type === 'WITHDRAW' ? receiver : undefined,
    }));
  return [...moves, ...trades].toSorted((one, other) => one.at - other.at);
};

const NAMES = {
  BUY: { vi: 'Mua', en: 'Buy' },
  SELL: { vi: 'Bán', en: 'Sell' },
  DEPOSIT: { vi: 'Nạp tiền', en: 'Deposit' },
  WITHDRAW: { vi: 'Rút tiền', en: 'Withdrawal' },
  CASH_TRANSFER: { vi: 'Chuyển tiền giữa các tiểu khoản', en: 'Transfer between sub-accounts' },
} as const;

const toTransaction = (
  entry: ReturnType<typeof transactionsOf>[number],
  account: StockAccount,
  { language }: Context,
) => {
  const trade = 'code' in entry ? entry : null;
  const names = ('names' in entry && entry.names) || NAMES[entry.type];
  const name = `${names[language]} ${trade?.code ?? ''}`.trim();
  return {
    sub_account_no: account.number,
    transaction_date: iso(entry.at + ZONE),
    type: entry.type,
    transaction_name: name,
    stock_code: trade?.code ?? null,
    quantity: trade?.quantity ?? null,
    price: trade?.price ?? null,
    fee: entry.fee ?? 0,
    tax: trade?.tax ?? 0,
    amount: entry.amount,
    receive_account_no: ('receiver' in entry && entry.receiver) || null,
    receive_account_name: null,
    description: 'message' in entry ? entry.message : name,
  };
};

/** "23/12/2026" or "2026-12-23" as the latter, which can be compared. */
const sortable = (date: string | null | undefined) =>
  date?.includes('/') ? date.slice(0, 10).split('/').toReversed().join('-') : date?.slice(0, 10);

const isBetween = (time: number, from: string | null | undefined, to: string | null | undefined) => {
  const day = dayOf(time);
  return day >= (sortable(from) ?? '') && day <= (sortable(to) ?? '9');
};

/** Only the sender is told where the shares went. */
const toTransfer = (
  { from, to, code, quantity, at }: ReturnType<typeof shareTransfers>[number],
  account: StockAccount,
  context: Context,
) => {
  const receiver = from === account.id ? stateOf(context.store).accounts.get(to) : undefined;
  return {
    sub_account: account.number,
    transaction_date: dayOf(at),
    transaction_time: timeOf(at),
    transaction_name: context.language === 'en' ? `Transfer of ${code}` : `Chuyển ${code}`,
    stock_code: code,
    quantity,
    receive_sub_account: receiver?.number ?? null,
    receive_account_name: receiver ? (callerOf(context).kyc?.full_name ?? null) : null,
    description: null,
  };
};

export const partner: Resolvers<'stock'> = {
  Query: {
    st_partner_sub_account_assets_over_view: (_, __, context) => ({
      sub_account_assets_over_view: subAccountsOf(context).map((account) => toOverview(account, context)),
    }),
    st_partner_sub_account_asset_detail: (_, { input }, context) =>
      toDetail(subAccount(context, input.sub_account_no), context),
    st_partner_sub_account_portfolio: (_, { input }, context) => {
      const holdings = toHoldings(subAccount(context, input.sub_account_no), context);
      return { sub_account_portfolio: input.sort_type === 'ASC' ? holdings.toReversed() : holdings };
    },
    st_partner_sub_account_transactions: (_, { input }, context) => {
      const account = subAccountsOf(context).find(({ number }) => number === input.sub_account);
      if (!account)
        return {
          __typename: 'StPartnerSubAccountTransactionError',
          error_message: 'sub_account_not_found',
        };
      const { from_date, to_date, transaction_type: type } = input;
      const entries = transactionsOf(account, context).filter(
        (entry) =>
          isBetween(entry.at, from_date, to_date) && (!type || type === 'ALL' || type === entry.type),
      );
      return {
        __typename: 'StPartnerSubAccountTransactionResult',
        sub_account_transactions: entries.map((entry) => toTransaction(entry, account, context)),
      };
    },
    st_partner_internal_stock_transfer_history: (_, { input }, context) => {
      const account = subAccountsOf(context).find(({ number }) => number === input.sub_account_no);
      if (!account)
        return {
          __typename: 'StPartnerGetInternalStockTransferHistoryError',
          error_message: 'sub_account_not_found',
        };
      const transfers = shareTransfers(context.store).filter(
        ({ from, to, at }) =>
          [from, to].includes(account.id) && isBetween(at, input.from_date, input.to_date),
      );
      return {
        __typename: 'StPartnerGetInternalStockTransferHistoryResult',
        stock_transfer_history: transfers.toReversed().map((one) => toTransfer(one, account, context)),
      };
    },
    st_partner_order_history: (_, { input }, context) => {
      const account = subAccount(context, input.sub_account);
      const orders = ordersOf(context.store, account.id).filter(
        ({ createdAt, side }) =>
          isBetween(createdAt, input.start_date, input.end_date) &&
          (!input.execute_type || input.execute_type === 'ALL' || input.execute_type === side),
      );
      return {
        st_partner_orders: orders
          .toReversed()
          .slice(input.from ?? 0, input.to || undefined)
          .map((order, index) => toOrder(order, account, index)),
      };
    },
    st_partner_open_order_history: (_, { input }, context) => {
      const account = subAccount(context, input.sub_account);
      return {
        st_partner_orders: openOrdersOf(context.store, account.id)
          .toReversed()
          .map((order, index) => toOrder(order, account, index)),
      };
    },
  },
};
