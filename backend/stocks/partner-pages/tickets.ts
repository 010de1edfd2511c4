// Each page of the firm is opened for one customer, by an address that nobody can guess and that soon ends. Whoever has
// the address acts for the customer: all but the login, which asks for a code, end with the customer's session.
import type { Customer } from '../../frame/customer.ts';
import type { Context } from '../../frame/context.ts';
import { randomToken } from '../../frame/secrets.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { isCurrent } from '../../identity/sessions.ts';

const MINUTE = 60_000;
/** The app keeps the login's address from one sign-in to the next; the page itself opens nothing without a code. */
const LIFE = { login: 30 * 24 * 60 * MINUTE, order: 30 * MINUTE, others: 15 * MINUTE };
/** After its page was opened. The app opens the page for longer: it tells of an order whose answer was lost. */
const ORDER_IS_TAKEN = 15 * MINUTE;

export type PageName = 'login' | 'account' | 'order' | 'open-orders' | 'bank-accounts' | 'margin';

/** How a page's work has ended. The app reads it in the address that the page leads to. */
export type Outcome = 'success' | 'failed' | 'pending';

export interface Ticket {
  page: PageName;
  customerId: string;
  sessionId?: string;
  endsAt: number;
  /** Until when an order is taken. */
  takenUntil?: number;
  /** What an order is for. */
  subAccount?: string;
  code?: string;
  side?: 'BUY' | 'SELL';
  /** With which the customer has just logged in: its form may come again, since the answer was lost. */
  usedCode?: string;
  /** Work that is done can't be done again. */
  outcome?: Outcome;
}

export const PREFIX = '/securities';

const ticketsOf = defineState('partner-pages.tickets', () => new Map<string, Ticket>());

type Work = Pick<Ticket, 'page' | 'subAccount' | 'code' | 'side'>;

/** The address of a page for a customer, and until when it works. */
export const openPage = ({ store, origin, language, session }: Context, customer: Customer, work: Work) => {
  const tickets = ticketsOf(store);
  const now = store.clock.now();
  for (const [token, { endsAt }] of tickets) if (endsAt <= now) tickets.delete(token);
  const { page } = work;
  const toldEnd = now + LIFE[page === 'login' || page === 'order' ? page : 'others'];
  const ticket: Ticket = { ...work, customerId: customer.id, sessionId: session?.id, endsAt: toldEnd };
  if (page === 'order') {
    // Until the told end the app opens the page again: whoever comes back at the last minute has time for their order, too.
    ticket.endsAt += ORDER_IS_TAKEN;
    ticket.takenUntil = now + ORDER_IS_TAKEN;
  }
  const token = randomToken();
  tickets.set(token, ticket);
  // The language stands in the address: a page that has ended speaks it, too.
  // The app adds to the query of an order's page, and begins one for the login's.
  const query = work.subAccount ? `?account=${work.subAccount}` : '';
  return {
    webview_url: `${origin}${PREFIX}/${language}/${work.page}/${token}${query}`,
    expired_at: new Date(toldEnd).toISOString(),
  };
};

export const findTicket = (store: Store, page: string, token: string) => {
  const ticket = ticketsOf(store).get(token);
  if (!ticket || ticket.page !== page || ticket.endsAt <= store.clock.now()) return undefined;
  return page === 'login' || isCurrent(store, ticket.customerId, ticket.sessionId) ? ticket : undefined;
};

/** Call it when a page is opened: an order is taken there for as long as at first. */
export const noteOpened = (store: Store, ticket: Ticket) =>
  void (ticket.takenUntil &&= store.clock.now() + ORDER_IS_TAKEN);
