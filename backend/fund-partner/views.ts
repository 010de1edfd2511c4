// Accounts, holdings and orders as the app reads them.
import { connectionOf } from '../frame/connections.ts';
import type { Context } from '../frame/context.ts';
import { batchOf, closingTime } from '../funds/batches.ts';
import { findFund } from '../funds/catalogue.ts';
import { unitPriceOf } from '../funds/prices.ts';
import { costOf, exact, exactUnitsIn, rounded, sumOf, unitsIn, valueAt } from '../funds/records.ts';
import type {
  MfPartnerOrder,
  MfPartnerUserDc,
  QueryMf_Partner_OrdersArgs,
} from '../schema/generated/stock.d.ts';
import { BANK_ACCOUNT, PARTNER, toFund } from './partner.ts';
import { ordersIn, type Account, type Holding, type Order, type Subscription } from './records.ts';

const time = (at: number) => new Date(at).toISOString();

export const toAccount = ({ bank, ...account }: Account, origin: string): MfPartnerUserDc => ({
  id: account.id,
  created_at: time(account.createdAt),
  updated_at: time(account.updatedAt),
  user_id: account.customerId,
  partner_id: PARTNER.id,
  status: account.signedAt ? 'ACTIVE' : 'INACTIVE',
  register_action: account.action,
  rejected_reason: account.action === 'REJECTED' ? account.reason : null,
  partner_account_number: account.signedAt ? account.number : null,
  bank_info: bank && {
    bank_name: bank.bank_name,
    account_owner: bank.account_owner,
    account_number: bank.account_number,
  },
  preview_contract: account.action === 'APPROVED' ? origin + account.contract : null,
});

const payment = (order: Subscription) => ({
  id: `${order.id}-payment`,
  created_at: time(order.createdAt),
  transfer_message: order.content,
  amount: order.amount,
});

export const toOrder = (order: Order, now: number): MfPartnerOrder => {
  const isBuy = order.type === 'SUBSCRIPTION';
  // One that is not paid yet goes into the next batch as soon as it is; one that has ended unpaid goes into none.
  const batch = order.status === 'EXPIRED' ? null : batchOf(order.closesAt ?? closingTime(now));
  return {
    id: order.id,
    created_at: time(order.createdAt),
    updated_at: time(order.updatedAt),
    portfolio_id: order.holdingId,
    type: order.type,
    nav: order.nav ?? null,
    partner_trading_id: null,
    partner_order_id: order.id,
    order_amount: isBuy ? order.amount : null,
    order_quantity: isBuy ? null : unitsIn(order.lots),
    matching_amount: order.value ?? null,
    matching_quantity: order.units ?? null,
    fee_amount: order.fee ?? null,
    tax: isBuy ? null : (order.tax ?? null),
    receive_amount: isBuy ? null : (order.proceeds ?? null),
    // What the partner has refused brings nothing.
    cash_date: (order.status !== 'FAILED' && batch?.confirmed_at) || null,
    trading_date: batch?.traded_at ?? null,
    cut_off_time: batch?.blocked_at ?? null,
    status: order.status,
    order_source: 'MAVELO',
    payment_target: isBuy ? order.target : null,
    income_transaction: isBuy
      ? {
          ...payment(order),
          transfer_id: order.id.slice(-6),
          received_at: order.receivedAt ? time(order.receivedAt) : null,
        }
      : null,
    outcome_transaction: isBuy && order.target === 'EXTERNAL' ? { ...payment(order), ...BANK_ACCOUNT } : null,
  };
};

export const pageOfOrders = (orders: Order[], args: QueryMf_Partner_OrdersArgs, now: number) => {
  const page = connectionOf(orders, args, ({ id, status, type, holdingId }) => ({
    id,
    status,
    type,
    portfolioId: holdingId,
  }));
  const edges = page.edges.map(({ cursor, node }) => ({ cursor, node: toOrder(node, now) }));
  return { ...page, edges, nodes: edges.map(({ node }) => node) };
};

export const toHolding = (holding: Holding, { store, language }: Context) => {
  const fund = findFund(holding.fundCode)!;
  const nav = unitPriceOf(store, fund.code);
  const units = exactUnitsIn(holding.lots);
  const cost = costOf(holding.lots);
  const profit = valueAt(nav, holding.lots) - cost;
  const pending = ordersIn(store, holding).filter(({ status }) => status === 'PROCESSING');
  const bought = sumOf(pending.map((order) => (order.type === 'SUBSCRIPTION' ? order.amount : 0)));
  const sold = exactUnitsIn(pending.flatMap((order) => (order.type === 'REDEMPTION' ? order.lots : [])));
  return {
    id: holding.id,
    created_at: time(holding.createdAt),
    updated_at: null,
    profit,
    profit_percent: cost ? Math.round((profit / cost) * 10_000) / 100 : 0,
    balance_quantity: exact(units + sold),
    available_quantity: units,
    blocked_quantity: sold,
    nav,
    total_pending_subscription_amount: bought,
    total_pending_subscription_quantity: rounded(bought / nav),
    total_pending_redemption_amount: Math.round(sold * nav),
    total_pending_redemption_quantity: sold,
    fund: toFund(store, fund, language),
    // Asked for with arguments: it has a resolver of its own.
    orders: null,
  };
};
