import { join } from 'node:path';
import { GraphQLError } from 'graphql';
import type { Route } from '../../frame/domain.ts';
import { serveFile } from '../../frame/files.ts';
import { answerPage } from '../../frame/html.ts';
import { bankAccounts } from './bankAccounts.ts';
import { login } from './login.ts';
import { margin } from './margin.ts';
import { opening } from './opening.ts';
import { openOrders, order } from './orders.ts';
import { drawFrame, type Page, type Text, type Visit } from './page.ts';
import { explain } from './problems.ts';
import { findTicket, PREFIX, type Outcome, type PageName } from './tickets.ts';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;

const PAGES: Record<PageName, Page> = {
  login,
  account: opening,
  order,
  'open-orders': openOrders,
  'bank-accounts': bankAccounts,
  margin,
};

/** The address to which a page leads when its work has ended. */
const END = `${PREFIX}/flow`;

const lead = (outcome: Outcome) =>
  new Response(null, { status: 303, headers: { location: `${END}/${outcome}` } });

/** Does what was sent; answers how the work has ended, or why it can't be done. */
const act = (page: Page, visit: Visit): { outcome?: Outcome; problem?: Text } => {
  try {
    return { outcome: page.act(visit) };
  } catch (error) {
    if (!(error instanceof GraphQLError)) throw error;
    return { problem: explain(error.message) };
  }
};

const ENDED = {
  language: 'vi',
  title: 'Trang đã hết hạn',
  problem: 'Bạn quay lại ứng dụng Mavelo và mở lại trang này nhé.',
} as const;

export const servePages: Route = async (request, store) => {
  const { pathname, searchParams: query } = new URL(request.url);
  if (pathname === `${PREFIX}/partner.css`) return serveFile(join(here, 'files'), 'partner.css', request);
  if (pathname.startsWith(`${END}/`))
    return answerPage(drawFrame({ language: 'vi', title: 'Đang quay lại Mavelo…' }));

  const [, , name = '', token = ''] = pathname.split('/');
  const ticket = findTicket(store, name, token);
  const customer = ticket && store.customers.get(ticket.customerId);
  if (!customer) return answerPage(drawFrame(ENDED), 404);
  if (ticket.outcome) return lead(ticket.outcome);

  const { language } = ticket;
  const say = ([vietnamese, english]: Text) => (language === 'en' ? english : vietnamese);
  const form = new URLSearchParams(request.method === 'POST' ? await request.text() : '');
  const visit: Visit = { store, customer, ticket, say, query, form };
  const page = PAGES[ticket.page];
  const { outcome, problem } = request.method === 'POST' ? act(page, visit) : {};
  if (outcome) {
    // The login's address serves again; all other work is done once.
    if (ticket.page !== 'login') ticket.outcome = outcome;
    return lead(outcome);
  }
  // What was refused is shown where it was typed.
  if (problem && form.get('step') !== 'confirm') form.delete('step');
  const content = page.draw(visit);
  return answerPage(
    drawFrame({ language, title: say(page.title), problem: problem && say(problem), content }),
  );
};
