/*
 * Joins the trade in property shares to the rest of the backend: GraphQL resolvers, the public
 * page of an offer, seeds, and hooks for what happens as time passes. Resolvers take the customer
 * from the context, read the lists in stateOf(store) or hand the wish to the trading and
 * instalment functions, and page the results. Those lists are shared with catchUp, which moves
 * bills, offers and packages on in a fixed order.
 */
import { sentBackTo } from '../bank/unasked.ts';
import { callerOf, type Context } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { readBooks } from '../ledger/ledger.ts';
import { countedPageOf, pageOf } from '../frame/paging.ts';
import type { GetInvestmentPackagesInput } from '../schema/generated/app.d.ts';
import { payInstallment, remindOfDues } from './installments.ts';
import { trade } from './people.ts';
import { PROPERTIES, toProperty } from './properties.ts';
import { packagesOf, stateOf, type BuyRequest, type SellRequest } from './records.ts';
import { propertyPage } from './page.ts';
import { payDueProfits } from './profits.ts';
import { seedRealEstate } from './seeds.ts';
import {
  cancelBuyRequest,
  cancelSellRequest,
  createBuyRequest,
  createSellRequest,
  endLate,
  payProceeds,
} from './trading.ts';
import { awaitedTransfers, settleCovered } from './transfers.ts';
import { heldInRealEstate } from './values.ts';
import { packageStatus, toPackage, viewFields } from './views.ts';

/**
 * A request in one of these counts as 'waiting' for the filter in ownRequests; one in another
 * status counts as over.
 */
const WAITING = ['started', 'accepted'];

const ownPackages = (context: Context, filter: GetInvestmentPackagesInput['filter']) => {
  const { store } = context;
  const types = filter?.types ?? (filter?.type ? [filter.type] : undefined);
  // Packages here are of one type, so a filter that leaves it out gets an empty list. If both
  // types and type are given, types decides.
  if (types && !types.includes('high_gain')) return [];
  return packagesOf(store, callerOf(context).id).filter(
    (one) => !filter?.statuses || filter.statuses.includes(packageStatus(one)),
  );
};

/** What the customer buys and sells, the latest first. */
const ownRequests = (context: Context, status: string | null | undefined) => {
  const { id } = callerOf(context);
  const { sellRequests, buyRequests } = stateOf(context.store);
  const own: (SellRequest | BuyRequest)[] = [
    ...sellRequests.filter(({ sellerId }) => sellerId === id),
    ...buyRequests.filter(({ buyerId }) => buyerId === id),
  ];
  // Without a status everything stays. 'waiting' keeps started and accepted requests; another word
  // keeps the rest, because both sides of the comparison are false for those.
  return own
    .filter((one) => !status || WAITING.includes(one.status) === (status === 'waiting'))
    .toSorted((one, other) => other.createdAt - one.createdAt);
};

export const realEstate = defineDomain({
  resolvers: {
    app: {
      ...viewFields,
      TradingRequest: { __resolveType: ({ __typename }) => __typename },
      Query: {
        primary_sell_offers: (_, { input }, context) => {
          callerOf(context);
          const docs = PROPERTIES.map((property) => ({
            id: `offer-${property.id}`,
            price_per_share: property.price,
            price_confirmed: property.isTraded,
            property: toProperty(property, context),
          }));
          // Only an explicit false empties the list; true, null or no filter gives all offers.
          return pageOf(input?.filter?.soldout === false ? [] : docs, input);
        },
        sell_requests: (_, { input }, context) => {
          callerOf(context);
          const statuses = input?.filter?.statuses ?? ['started'];
          // A request with no shares left is hidden whatever statuses are asked for, even if its
          // status is still 'started'.
          const open = stateOf(context.store).sellRequests.filter(
            ({ status, sharesLeft }) => sharesLeft > 0 && statuses.includes(status),
          );
          return pageOf(open.toReversed(), input);
        },
        sell_request: (_, { input }, context) => {
          const { id } = callerOf(context);
          const request = stateOf(context.store).sellRequests.find((one) => one.id === input?.id);
          // Strangers see a request only while it is started, its seller in any status. For an
          // unknown id both comparisons fail, so the request is there whenever isShown is true.
          const isShown = request?.status === 'started' || request?.sellerId === id;
          return isShown ? request! : refuse('sell_request_not_open');
        },
        buy_request: (_, { input }, context) => {
          const { id } = callerOf(context);
          const { buyRequests } = stateOf(context.store);
          // The buyer is part of the search: somebody else's request is refused in the same way as
          // an id that doesn't exist.
          return (
            buyRequests.find((one) => one.id === input?.id && one.buyerId === id) ??
            refuse('buy_request_not_found')
          );
        },
        get_trading_requests: (_, { input }, context) =>
          countedPageOf(ownRequests(context, input?.filter?.status), input),
        investment_packages: (_, { input }, context) => {
          const page = pageOf(ownPackages(context, input?.filter), input);
          // Views are made after paging, so only the packages on this page are worked out.
          return { ...page, docs: page.docs.map((one) => toPackage(context, one)) };
        },
      },
      Mutation: {
        create_buy_request: (_, { input }, context) =>
          createBuyRequest(context.store, callerOf(context), input ?? {}),
        create_sell_request: (_, { input }, context) =>
          createSellRequest(context.store, callerOf(context), input ?? {}),
        cancel_buy_request: (_, { input }, context) =>
          cancelBuyRequest(context.store, callerOf(context), input?.id),
        cancel_sell_request: (_, { input }, context) =>
          cancelSellRequest(context.store, callerOf(context), input?.id),
        // The package comes back with its new transactions still open; they are paid when the bill
        // is settled.
        pay_installment: (_, { input }, context) =>
          toPackage(context, payInstallment(context.store, callerOf(context), input ?? {})),
      },
    },
  },
  routes: { '/trading/buy/': propertyPage },
  seed: seedRealEstate,
  // The order counts. trade comes before payProceeds, so a sale made in this pass is on the books
  // by then. remindOfDues is last because it goes by the owner, shares and paidAt of each package:
  // a due settled by an earlier step is not announced any more.
  catchUp: (store) => {
    settleCovered(store);
    endLate(store);
    payDueProfits(store);
    trade(store);
    payProceeds(store);
    remindOfDues(store);
  },
  awaits: awaitedTransfers,
  // A holding says the same on all of its bills, also once it is somebody else's.
  owns: (store) =>
    stateOf(store)
      .bills.map((bill) => sentBackTo(store, bill))
      .toReversed(),
  holds: heldInRealEstate,
  controls: (store: Store) => ({
    /** The book of shares, and that of dong. */
    books: () => {
      // These are the store's own arrays, not copies: whoever keeps them sees later changes, and
      // must not change them.
      const { packages, sellRequests, buyRequests, bills } = stateOf(store);
      // Sets the shares that a property has beside the sum over its packages. passShares takes
      // from one package what it gives to another, so a sale leaves that sum as it was.
      const shares = PROPERTIES.map((property) => ({
        property: property.id,
        shares: property.shares,
        held: packages
          .filter(({ propertyId }) => propertyId === property.id)
          .reduce((total, one) => total + one.shares, 0),
      }));
      return { shares, packages, sellRequests, buyRequests, bills, balances: readBooks(store).balances };
    },
  }),
});
