import { join } from 'node:path';
import { GraphQLError } from 'graphql';
import type { Route } from '../../frame/domain.ts';
import { serveFile } from '../../frame/files.ts';
import { answerPage } from '../../frame/html.ts';
import type { Language } from '../../notifications/notify.ts';
import { bankAccounts } from './bankAccounts.ts';
import { login } from './login.ts';
import { margin } from './margin.ts';
import { opening } from './opening.ts';
import { openOrders, order } from './orders.ts';
import { drawFrame, type Page, type Text, type Visit } from './page.ts';
import { explain } from './problems.ts';
import { findTicket, noteOpened, PREFIX, type Outcome, type PageName } from './tickets.ts';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;

const PAGES: Record<PageName, Page> = {
  login,
  account: opening,
  order,
  'open-orders': openOrders,
  'bank-accounts': bankAccounts,
  margin,
};

/** Leads to the address that tells the app how the work has ended. */
const lead = (language: Language, outcome: Outcome) =>
  new Response(null, { status: 303, headers: { location: `${PREFIX}/${language}/flow/${outcome}` } });

/** Does what was sent; answers how the work has ended, or why it can't be done. */
const act = (page: Page, visit: Visit): { outcome?: Outcome; problem?: Text } => {
  try {
    return { outcome: page.act(visit) };
  } catch (error) {
    if (!(error instanceof GraphQLError)) throw error;
    return { problem: explain(error.message) };
  }
};

const ENDED: Text = ['Trang đã hết hạn', 'This page has expired'];
const OPEN_AGAIN: Text = [
  'Hãy quay lại ứng dụng Mavelo và mở lại trang này.',
  'Please go back to the Mavelo app and open this page again.',
];
const LEAVING: Text = ['Đang quay lại Mavelo…', 'Returning to Mavelo…'];

export const servePages: Route = async (request, store) => {
  const { pathname, searchParams: query } = new URL(request.url);
  if (pathname === `${PREFIX}/partner.css`) return serveFile(join(here, 'files'), 'partner.css', request);
  const [, , spoken, name = '', token = ''] = pathname.split('/');
  const language = spoken === 'en' ? 'en' : 'vi';
  const say = ([vietnamese, english]: Text) => (language === 'en' ? english : vietnamese);
  if (name === 'flow') return answerPage(drawFrame({ language, title: say(LEAVING) }));

  // Read before the ticket is looked at: of two that come at once, the second finds the work done.
  const form = new URLSearchParams(request.method === 'POST' ? await request.text() : '');
  const ticket = findTicket(store, name, token);
  const customer = ticket && store.customers.get(ticket.customerId);
  const sayEnded = () =>
    answerPage(drawFrame({ language, title: say(ENDED), problem: say(OPEN_AGAIN) }), 404);
  if (!customer) return sayEnded();
  if (ticket.outcome) return lead(language, ticket.outcome);
  if (request.method !== 'POST') noteOpened(store, ticket);
  else if ((ticket.takenUntil ?? Infinity) <= store.clock.now()) return sayEnded();

  const visit: Visit = { store, customer, ticket, say, query, form };
  const page = PAGES[ticket.page];
  const { outcome, problem } = request.method === 'POST' ? act(page, visit) : {};
  if (outcome) {
    // The login's address serves again; all other work is done once.
    if (ticket.page !== 'login') ticket.outcome = outcome;
    return lead(language, outcome);
  }
  // What was refused is shown where it was typed.
  if (problem && form.get('step') !== 'confirm') form.delete('step');
  const content = page.draw(visit);
  return answerPage(
    drawFrame({ language, title: say(page.title), problem: problem && say(problem), content }),
  );
};
