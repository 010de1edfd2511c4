// Real estate as the schema's types show it.
import type { Context } from '../frame/context.ts';
import type { Resolvers } from '../frame/domain.ts';
import { address, avatarOf } from '../frame/links.ts';
import { withoutOurName } from '../identity/ourNames.ts';
import { codeOf, contentOf, isOpen } from './installments.ts';
import { gainOf } from './packages.ts';
import { PEOPLE } from './people.ts';
import { profitOf } from './profits.ts';
import { propertyOf, toOfferProperty } from './properties.ts';
import {
  amountDue,
  amountOf,
  billOf,
  type BuyRequest,
  type Due,
  interestAt,
  isPaidUp,
  type Package,
  packageOf,
  paidAmountOf,
  paidPerShare,
  type SellRequest,
  sellRequestOf,
  type Transaction,
} from './records.ts';
import { openBuyRequest } from './trading.ts';

/**
 * Compares with undefined because 0 is a valid time too.
 */
const time = (milliseconds: number | undefined) =>
  milliseconds === undefined ? null : new Date(milliseconds).toISOString();

/**
 * Payment wins over cancellation where both times are set.
 */
const statusOf = ({ paidAt, cancelledAt }: Transaction) => {
  if (paidAt) return 'SUCCESS';
  return cancelledAt ? 'CANCELLED' : 'NEW';
};

/** The customer gets the money. */
const PAID_OUT: Transaction['description'][] = ['sell_shares', 'receive_profit'];

/**
 * Income and outcome are meant from the company's side: a customer's payment is income. The last
 * three fields are defaults, which the transactions of a buy request replace.
 */
const toTransaction = (transaction: Transaction) => ({
  id: transaction.id,
  transaction_id: transaction.id,
  transaction_type: PAID_OUT.includes(transaction.description) ? 'outcome' : 'income',
  description: transaction.description,
  amount: transaction.amount,
  reward_amount: transaction.rewardAmount,
  status: statusOf(transaction),
  created_at: time(transaction.createdAt),
  approved_date: time(transaction.paidAt),
  confirmed_payment: false,
  booking: false,
  deposit_withdraw: null,
});

/**
 * The shares are looked at first: a package that was sold off may still have open instalments and
 * is completed all the same.
 */
export const packageStatus = (one: Package) => {
  if (one.shares === 0) return 'COMPLETED';
  return isPaidUp(one) ? 'BOOKED' : 'PAYING INSTALLMENTS';
};

/** What of a package its owner sees, and who thinks of buying a part of it. */
export const toPackage = ({ store, language }: Context, one: Package) => {
  const property = propertyOf(one);
  // Rounded for each due by itself: 3 shares at 333,333.4 show 1,000,000. An instalment's amount
  // is what is still to be paid, so it drops to 0 once paid, while its total stays.
  const amountFor = (due: Due) => amountDue(one, due);
  // Pending means that a transaction made for this instalment is still open; a closed one leaves
  // it free to be paid again.
  const isPending = ({ id }: Due) => one.transactions.some((made) => made.dueId === id && isOpen(made));
  // The map makes a new array, so reversing it leaves the stored order alone. The first entry then
  // is the last one stored, which latest_transaction relies on.
  const transactions = one.transactions.map(toTransaction).reverse();
  return {
    id: one.id,
    package_id: codeOf(one),
    prefix_package_id: contentOf(one),
    type: 'high_gain',
    status: packageStatus(one),
    partner_source: 'mavelo',
    num_of_shares: one.shares,
    amount: amountOf(one),
    paid_amount: paidAmountOf(one),
    interest_amount: profitOf(one, store.clock.now()),
    interest_amount_term_end: interestAt(one, property.profit, store.clock.now(), one.endsAt),
    profit_commit: property.profit,
    pay_once: one.installments.length === 1,
    management_fee: property.fee,
    management_fee_schedule: one.fees.map((due) => ({
      id: due.id,
      date: time(due.at),
      amount: amountFor(due),
      status: due.paidAt ? 'approved' : 'new',
    })),
    installments: one.installments.map((due) => ({
      id: due.id,
      date: time(due.at),
      amount: due.paidAt ? 0 : amountFor(due),
      total: amountFor(due),
      pending: isPending(due),
    })),
    offer: {
      id: `offer-${property.id}`,
      interest_rate: property.profit,
      net_interest_rate: property.profit,
      management_fee: property.fee,
      start_date: time(one.createdAt),
      created_at: time(one.createdAt),
      property: toOfferProperty(property, language),
      property_price: property.price * property.shares,
      num_of_shares: property.shares,
    },
    latest_transaction: transactions[0] ?? null,
    transactions,
  };
};

/**
 * Looks among the customers first, then among the people who trade by themselves. A seller found
 * in neither still gets an id and the default picture, with null as the name.
 */
const sellerOf = ({ sellerId }: SellRequest, _: unknown, context: Context) => {
  const customer = context.store.customers.get(sellerId);
  const person = customer ?? PEOPLE.find(({ id }) => id === sellerId);
  const avatar = avatarOf(customer, context) ?? address('/static/avatars/default.svg', context);
  return {
    id: sellerId,
    first_name: person ? withoutOurName(person.first_name) : null,
    avatar: avatar ?? null,
  };
};

/** Others see what is for sale: not how much its owner has, nor what they have paid when, nor with what. */
const toOffered = (context: Context, one: Package, isOwner: boolean) => {
  // Built in full first, then blanked by the fields after the spread, which must stay after it. A
  // field added to toPackage is shown to everybody unless it is blanked here as well.
  const shown = toPackage(context, one);
  if (isOwner) return shown;
  return {
    ...shown,
    amount: null,
    num_of_shares: null,
    status: null,
    paid_amount: null,
    interest_amount: null,
    interest_amount_term_end: null,
    latest_transaction: null,
    transactions: [],
    installments: [],
    management_fee_schedule: [],
  };
};

/**
 * The stored requests keep their own field names; these resolvers turn them into the schema's.
 * num_of_shares is all that was offered, shares_left what nobody has taken.
 */
const sellRequestFields: Resolvers['SellRequestResult'] = {
  user: sellerOf,
  // Without a signed-in customer the buyer is undefined, which matches no request, so the answer
  // is null.
  my_buy_request: ({ id }, _, { store, customer }) => openBuyRequest(store, customer?.id, id) ?? null,
  num_of_shares: ({ shares }) => shares,
  shares_left: ({ sharesLeft }) => sharesLeft,
  // Read from the seller's package at each query, so it rises when the seller pays another
  // instalment while the offer is open.
  paid_amount_per_share: (request, _, { store }) => paidPerShare(packageOf(store, request)!),
  diff_price: (request, _, { store }) => gainOf(packageOf(store, request), request.price),
  created_at: ({ createdAt }) => time(createdAt),
  // The offer's seller sees the whole package. Without a signed-in customer the ids can't be
  // equal, and the reduced view is given.
  investment_package: (request, _, context) =>
    toOffered(context, packageOf(context.store, request)!, request.sellerId === context.customer?.id),
};

const buyRequestFields: Resolvers['BuyRequestResult'] = {
  num_of_shares: ({ shares }) => shares,
  created_at: ({ createdAt }) => time(createdAt),
  sell_request: (request, _, { store }) => sellRequestOf(store, request),
  transactions: (request: BuyRequest, _, { store }) => {
    // The payment is not kept as a transaction of its own but made from the bill each time. An
    // ended bill shows as cancelled, whether the buyer gave up or the time ran out.
    const { id, amount, rewardAmount, createdAt, sentAt, paidAt, endedAt, content } = billOf(store, request);
    const payment: Transaction = {
      id,
      description: 'buy_shares',
      amount,
      rewardAmount,
      createdAt,
      paidAt,
      cancelledAt: endedAt,
    };
    // confirmed_payment only tells that the buyer says the money was sent; the status turns to
    // SUCCESS when it has come in. Request 510001 has the token RB510001 and the transfer content
    // MVLRB510001.
    return [
      {
        ...toTransaction(payment),
        confirmed_payment: !!sentAt,
        deposit_withdraw: {
          id,
          deposit_token: `RB${request.number}`,
          prefix_deposit_token: content,
          amount,
        },
      },
    ];
  },
};

/**
 * With satisfies the fields are checked against the schema's resolvers, while the object keeps its
 * own narrower type.
 */
export const viewFields = {
  SellRequestResult: sellRequestFields,
  BuyRequestResult: buyRequestFields,
} satisfies Resolvers;
