// A basket is open to whoever pays for it, by the month or by the year, out of the own account's cash.
import { refuse } from '../../frame/errors.ts';
import { Followers } from '../../frame/followers.ts';
import { hasActed } from '../../frame/outside.ts';
import { definePassingState, defineState, type Store } from '../../frame/store.ts';
import { DAY, midnight, ZONE } from '../../frame/workingDays.ts';
import { move } from '../../ledger/ledger.ts';
import { languageOf, notify } from '../../notifications/notify.ts';
import { sessionAt } from '../market/sessions.ts';
import { ownAccount, recordCash } from '../trading/accounts.ts';
import { accountOf, accounts, cashIn } from '../trading/records.ts';
import { basketOf, itemsOf } from './baskets.ts';
import { findTheme, type Theme } from './catalogue.ts';
import { isPending, sellAll } from './groupOrders.ts';

export type Period = 'MONTH' | 'YEAR';

export interface Plan {
  id: string;
  type: Period;
  cost: number;
}

export const plansOf = ({ id }: Pick<Theme, 'id'>): Plan[] => [
  { id: `${id}-month`, type: 'MONTH', cost: 10_000 },
  { id: `${id}-year`, type: 'YEAR', cost: 109_000 },
];

export interface Payment {
  id: string;
  customerId: string;
  themeId: string;
  planId: string;
  amount: number;
  createdAt: number;
  status: 'PENDING' | 'SUCCESS' | 'FAILED';
}

export interface Subscription {
  id: string;
  customerId: string;
  themeId: string;
  planId: string;
  createdAt: number;
  changedAt: number;
  startedAt: number;
  /** The last moment that is paid for. */
  endsAt: number;
  /** From then on it isn't renewed. */
  unsubscribedAt: number | null;
  /** The money was short when it should have been renewed. */
  isUnpaid?: boolean;
}

export const subscriptionsOf = defineState('stocks.themes', () => ({
  payments: [] as Payment[],
  subscriptions: [] as Subscription[],
}));

const FEES = 'theme-subscriptions';
/** After the end of the subscription customers have so long to sell their basket themselves. */
const TIME_TO_SELL = 2 * DAY;
/** Those days may have been a weekend, so what is left is sold after a morning of trading. */
const AFTERNOON = 13 * 60 * 60_000;

export interface News {
  status: 'SUCCESS' | 'FAILED';
  failed_reason: 'BUYING_POWER_NOT_ENOUGH' | null;
}
/** Who waits for a payment, by customer. */
export const payers = definePassingState(() => new Followers<News>());

/** The last moment of the day before the same one of the next month, or of the same day in the next year. */
export const endOf = (start: number, type: Period) => {
  const day = new Date(midnight(start) + ZONE);
  if (type === 'MONTH') day.setUTCMonth(day.getUTCMonth() + 1);
  else day.setUTCFullYear(day.getUTCFullYear() + 1);
  return day.getTime() - ZONE + (type === 'YEAR' ? DAY : 0) - 1000;
};

export const subscriptionOf = (store: Store, customerId: string, themeId: string) =>
  subscriptionsOf(store).subscriptions.find(
    (one) => one.customerId === customerId && one.themeId === themeId,
  );

const isPaid = ({ endsAt }: Subscription, now: number) => endsAt >= now;

/** Its end has come, and the basket isn't sold yet. */
export const isForcedToSell = (store: Store, subscription?: Subscription) =>
  !!subscription && !isPaid(subscription, store.clock.now());

/** Refuses whoever may not buy a basket. */
export const checkSubscribed = (store: Store, customerId: string, themeId: string) => {
  const subscription = subscriptionOf(store, customerId, themeId);
  if (!subscription || !isPaid(subscription, store.clock.now())) refuse('tmt_theme_not_subscribe_yet');
};

/** Customers read the last eight digits as its code: those of orders begin at one. */
const FIRST_CODE = 20_000_001;

export const request = (store: Store, payment: Omit<Payment, 'id' | 'status'>) => {
  const { payments } = subscriptionsOf(store);
  const requested: Payment = {
    ...payment,
    id: `theme-payment-${FIRST_CODE + payments.length}`,
    status: 'PENDING',
  };
  payments.push(requested);
  return requested;
};

export const subscribe = (store: Store, customerId: string, themeId: string, planId: string) => {
  const theme = findTheme(themeId) ?? refuse('tmt_theme_not_found');
  const plan = plansOf(theme).find(({ id }) => id === planId) ?? refuse('tmt_subscription_plan_not_found');
  const customer = store.customers.get(customerId) ?? refuse('user_not_found');
  const isAsked = ({ status, ...one }: Payment) =>
    status === 'PENDING' && one.customerId === customerId && one.themeId === themeId;
  if (subscriptionsOf(store).payments.some(isAsked))
    refuse('tmt_already_has_pending_theme_subscription_transaction');
  if (subscriptionOf(store, customerId, themeId)) refuse('tmt_theme_already_subscribed');
  if (cashIn(store, ownAccount(store, customer)) < plan.cost) refuse('tmt_buying_power_not_enough');
  return request(store, { customerId, themeId, planId, amount: plan.cost, createdAt: store.clock.now() });
};

const nameFor = (store: Store, { customerId, themeId }: Payment) =>
  findTheme(themeId)!.name[languageOf(store, customerId)];

/** Takes the money, if it is there; answers whether it was. */
export const pay = (store: Store, payment: Payment, at = store.clock.now()) => {
  const { customerId, amount, id } = payment;
  const account = accountOf(store, { id: customerId }, 'own');
  const isPossible = !!account && cashIn(store, account) >= amount;
  payment.status = isPossible ? 'SUCCESS' : 'FAILED';
  if (isPossible) {
    move(store, { from: accounts.cash(account.id), to: FEES, amount, memo: id, at });
    const message = JSON.stringify({ themeName: nameFor(store, payment) });
    recordCash(store, account, { type: 'WITHDRAW', amount, message, at });
  }
  return isPossible;
};

/** Takes the money, and tells the customer how that went. */
const charge = (store: Store, payment: Payment, at = store.clock.now()) => {
  const { customerId, themeId, amount } = payment;
  const isPossible = pay(store, payment, at);
  const isHeld = basketOf(store, customerId, themeId).holdings.length > 0;
  const shortage = isHeld ? 'theme_basket_not_paid' : 'theme_not_paid';
  notify(store, customerId, isPossible ? 'theme_paid' : shortage, {
    amount,
    name: findTheme(themeId)!.name,
    link: 'stock-portfolio/FRS',
    at,
  });
  return isPossible;
};

/** What customers have released with their PIN. */
const chargeFirst = (store: Store) => {
  const { payments, subscriptions } = subscriptionsOf(store);
  for (const payment of payments) {
    const { customerId, themeId, planId, createdAt } = payment;
    if (payment.status !== 'PENDING' || !hasActed(store, 'theme payments', createdAt, 3)) continue;
    const now = store.clock.now();
    const isDone = charge(store, payment);
    if (isDone) {
      const { type } = plansOf({ id: themeId }).find(({ id }) => id === planId)!;
      subscriptions.push({
        id: payment.id.replace('payment', 'subscription'),
        customerId,
        themeId,
        planId,
        createdAt: now,
        changedAt: now,
        startedAt: now,
        endsAt: endOf(now, type),
        unsubscribedAt: null,
      });
    }
    payers(store).tell(
      customerId,
      isDone
        ? { status: 'SUCCESS', failed_reason: null }
        : { status: 'FAILED', failed_reason: 'BUYING_POWER_NOT_ENOUGH' },
    );
  }
};

/** Whether money has come for a subscription that has ended without it. Nobody who sells the basket is charged. */
const canPayLate = (store: Store, { customerId, themeId }: Subscription, cost: number) => {
  const account = accountOf(store, { id: customerId }, 'own');
  return (
    !!account &&
    cashIn(store, account) >= cost &&
    !isPending(store, customerId, themeId) &&
    basketOf(store, customerId, themeId).holdings.length > 0
  );
};

/** The next period is paid when one ends; whoever is short of money then has as long as the basket isn't sold. */
const renew = (store: Store, subscription: Subscription) => {
  const { customerId, themeId, planId } = subscription;
  const { type, cost } = plansOf({ id: themeId }).find(({ id }) => id === planId)!;
  const now = store.clock.now();
  while (subscription.unsubscribedAt === null && !isPaid(subscription, now)) {
    if (subscription.isUnpaid && !canPayLate(store, subscription, cost)) return;
    const at = subscription.isUnpaid ? now : subscription.endsAt + 1000;
    const payment = request(store, { customerId, themeId, planId, amount: cost, createdAt: at });
    subscription.isUnpaid = !charge(store, payment, at);
    subscription.changedAt = at;
    if (!subscription.isUnpaid) Object.assign(subscription, { startedAt: at, endsAt: endOf(at, type) });
  }
};

/** A subscription is over once nothing is left in its basket, which is sold when its owner doesn't do it. */
const end = (store: Store, subscription: Subscription) => {
  const { customerId, themeId, endsAt } = subscription;
  const items = itemsOf(store, basketOf(store, customerId, themeId));
  if (!items.length) return true;
  const now = store.clock.now();
  const isDue =
    now >= endsAt + TIME_TO_SELL &&
    now >= midnight(now) + AFTERNOON &&
    sessionAt(now).status === 'OPENING' &&
    !isPending(store, customerId, themeId);
  if (isDue && items.some(({ sellable }) => sellable > 0)) {
    subscription.unsubscribedAt ??= endsAt;
    sellAll(store, customerId, themeId);
  }
  return false;
};

export const advanceSubscriptions = (store: Store) => {
  chargeFirst(store);
  const state = subscriptionsOf(store);
  for (const subscription of state.subscriptions) renew(store, subscription);
  const now = store.clock.now();
  state.subscriptions = state.subscriptions.filter((one) => isPaid(one, now) || !end(store, one));
};

export const cancelSubscription = (store: Store, customerId: string, themeId: string) => {
  const subscription =
    subscriptionOf(store, customerId, themeId) ?? refuse('tmt_theme_subscription_not_found');
  subscription.unsubscribedAt ??= store.clock.now();
  subscription.changedAt = store.clock.now();
};
