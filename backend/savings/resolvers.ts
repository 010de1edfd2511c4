import { virtualAccountOf } from '../bank/accounts.ts';
import { callerOf, type Context } from '../frame/context.ts';
import type { Resolvers } from '../frame/domain.ts';
import type { PendingOrdersInput } from '../schema/generated/app.d.ts';
import { declareSent as isDeclaredForFunds, unpaidBuys } from '../funds/buying.ts';
import { giftAccount, sentBy } from '../gifts/gifts.ts';
import { toInvestmentPackage } from '../gifts/views.ts';
import { packagesOf } from '../real-estate/records.ts';
import { declareSent as isDeclaredForShares } from '../real-estate/transfers.ts';
import { toPackage as toSharePackage } from '../real-estate/views.ts';
import { previewPath, signWithCode } from './contract.ts';
import {
  createOrder,
  declareOrder,
  findOrder,
  flexibleLimit,
  flexibleRoom,
  isUnpaid,
  isWaitingForContract,
  ordersOf,
  type Order,
} from './orders.ts';
import { productsFor } from './eligibility.ts';
import { FLEXIBLE_OFFER, productResolvers, propertyResolvers } from './products.ts';
import { pageOf } from '../frame/paging.ts';
import { toPackage, toPendingOrder, toTermTransaction } from './views.ts';

const mine = (context: Context, kind: Order['kind']) =>
  ordersOf(context.store, callerOf(context).id).filter((order) => order.kind === kind);

const pendingOrders = (context: Context, input: PendingOrdersInput | null | undefined) => {
  const { transaction_status, transaction_type } = input?.filter ?? {};
  const asksForConfirmed = transaction_status === 'WAITING_CONFIRMATION';
  const isWanted = ({ declaredAt, creditedAt }: { declaredAt?: number; creditedAt?: number }) =>
    (transaction_status !== 'WAITING_PAYMENT' || !declaredAt) &&
    (!asksForConfirmed || !!(declaredAt ?? creditedAt));
  const isOpen = (order: Order) => isUnpaid(order) || (asksForConfirmed && isWaitingForContract(order));
  const savings = transaction_type === 'MUTUAL_FUND' ? [] : mine(context, 'fs').filter(isOpen);
  const funds = transaction_type === 'SAVINGS' ? [] : unpaidBuys(context.store, callerOf(context).id);
  const orders = [...savings, ...funds]
    .filter(isWanted)
    .toSorted((one, other) => other.createdAt - one.createdAt)
    .map((order) => ('side' in order ? order : toPendingOrder(order)));
  return pageOf(orders, input);
};

const own = (context: Context, matches: (order: Order) => boolean) =>
  findOrder(context.store, callerOf(context), matches);

const declared = (context: Context, matches: (order: Order) => boolean) => {
  declareOrder(context.store, own(context, matches));
  return { message: 'success' };
};

export const resolvers: Resolvers = {
  TSProduct: productResolvers,
  OfferProperty: propertyResolvers,
  PendingOrder: { __resolveType: (order) => ('side' in order ? 'BuyOrderResult' : 'TransactionResult') },
  Query: {
    ts_products: (_, { input }, { store, customer }) => {
      const products = productsFor(store, customer);
      const sorted =
        input?.sortBy === 'duration' ? products.toSorted((a, b) => a.duration - b.duration) : products;
      return pageOf(sorted, input);
    },
    offers: () => ({ total: 1, docs: [FLEXIBLE_OFFER] }),
    savings_remaining_amount: (_, __, context) => ({
      remaining_amount: flexibleRoom(context.store, callerOf(context)),
      limit_savings_amount: flexibleLimit(context.store, callerOf(context)),
    }),
    investment_package: (_, { input }, context) => {
      const { id } = callerOf(context);
      const gift = sentBy(context.store, id).find((one) => one.packageId === input?.id);
      if (gift) return toInvestmentPackage(gift);
      const shares = packagesOf(context.store, id).find((one) => one.id === input?.id);
      if (shares) return toSharePackage(context, shares);
      return toPackage(own(context, (order) => order.kind === 'fs' && order.id === input?.id));
    },
    pending_order: (_, { input }, context) => pendingOrders(context, input),
    payment_bank_info: (_, { origin, receiver_id }, context) => {
      const customer = callerOf(context);
      const isGift = origin === 'gift_sa';
      const account = isGift ? giftAccount(context.store, customer, receiver_id) : virtualAccountOf(customer);
      return [account ?? []].flat();
    },
  },
  Mutation: {
    create_package: (_, { input }, context) =>
      toPackage(
        createOrder(context.store, callerOf(context), {
          kind: 'fs',
          productPid: input.offer,
          amount: input.saving_amount,
          rewardAmount: input.use_reward ? (input.use_reward_amount ?? 0) : 0,
        }),
      ),
    create_ts_account: (_, { input }, context) =>
      toTermTransaction(
        context.store,
        createOrder(context.store, callerOf(context), { kind: 'ts', ...input }),
      ),
    confirm_payment: (_, { input }, context) =>
      isDeclaredForFunds(context.store, callerOf(context), input.order_id) ||
      isDeclaredForShares(context.store, callerOf(context), input.transaction_id)
        ? { message: 'success' }
        : declared(context, (order) => order.kind === 'fs' && order.partId === input.transaction_id),
    confirm_ts_payment: (_, { input }, context) =>
      declared(context, (order) => order.kind === 'ts' && order.id === input.pid),
    generate_savings_contract_preview: (_, __, context) => ({
      url: context.origin + previewPath(context.store, callerOf(context)),
    }),
    update_user: (_, { input }, context) => {
      const customer = callerOf(context);
      if (input?.confirm_contract) signWithCode(context.store, customer);
      return customer;
    },
  },
};
