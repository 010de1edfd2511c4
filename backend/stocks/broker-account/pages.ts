// The broker's own pages. The app shows two of them in its web view, and reads in their addresses how the work has ended.
import { join } from 'node:path';
import { GraphQLError } from 'graphql';
import { callerName } from '../../frame/caller.ts';
import { languageIn } from '../../frame/context.ts';
import type { Customer } from '../../frame/customer.ts';
import type { Route } from '../../frame/domain.ts';
import { serveFile } from '../../frame/files.ts';
import { answerPage, type Html } from '../../frame/html.ts';
import type { Store } from '../../frame/store.ts';
import { languageOf } from '../../notifications/notify.ts';
import { drawFrame, type Text } from '../partner-pages/page.ts';
import { explain } from '../partner-pages/problems.ts';
import { check, start } from './check.ts';
import { PREFIX } from './opening.ts';
import { authorisation, contract } from './signatures.ts';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;

export interface Visit {
  store: Store;
  /** Whose tries count: nobody is signed in here. */
  caller: string;
  /** Whose page it is; nobody's is the first one. */
  customer?: Customer;
  /** At the end of the address. */
  secret: string;
  query: URLSearchParams;
  form: URLSearchParams;
  say: (text: Text) => string;
}

export interface Page {
  title: Text;
  /** Whose work it is; a page without it is open to everybody. */
  customerOf?: (visit: Visit) => string | undefined;
  /** Where who has done the work already is led. */
  isOver?: (visit: Visit) => string | undefined;
  draw: (visit: Visit) => Html;
  /** Does what was sent; answers where that leads, or the page shows again. */
  act: (visit: Visit) => string | undefined | Promise<string | undefined>;
}

const PAGES: Record<string, Page> = { '': start, check, contract, delegacy: authorisation };

const BROKER = { name: 'ACBS', colour: '#0b6b74' };
const ENDED: Text = ['Trang đã hết hạn', 'This page has expired'];
const OPEN_AGAIN: Text = [
  'Hãy quay lại ứng dụng Mavelo và mở lại trang này.',
  'Please go back to the Mavelo app and open this page again.',
];
const DONE: Text = ['ACBS đã nhận thông tin', 'ACBS has what it needs'];

const act = async (page: Page, visit: Visit): Promise<{ next?: string; problem?: string }> => {
  try {
    return { next: await page.act(visit) };
  } catch (error) {
    if (!(error instanceof GraphQLError)) throw error;
    return { problem: visit.say(explain(error.message)) };
  }
};

export const servePages: Route = async (request, store) => {
  const { pathname, searchParams: query } = new URL(request.url);
  const path = pathname.slice(PREFIX.length + 1).split('/');
  if (path[0] === 'files') return serveFile(join(here, 'files'), path[1] ?? '', request);
  // The app opens two addresses that know no language: there the phone's counts. All others begin with it. Whoever is
  // known reads their own.
  const isSpoken = path[0] === 'vi' || path[0] === 'en';
  let language: 'vi' | 'en' = isSpoken ? (path.shift() === 'en' ? 'en' : 'vi') : languageIn(request);
  const [name = '', secret = ''] = path;
  const say = ([vietnamese, english]: Text) => (language === 'en' ? english : vietnamese);
  if (name === 'completed' || name === 'ket-qua')
    return answerPage(drawFrame({ firm: BROKER, language, title: say(DONE) }));

  const page = Object.hasOwn(PAGES, name) ? PAGES[name] : undefined;
  const form = new URLSearchParams(request.method === 'POST' ? await request.text() : '');
  const caller = callerName({ customer: null, request });
  const visit: Visit = { store, caller, secret, query, form, say };
  visit.customer = store.customers.get(page?.customerOf?.(visit) ?? '');
  if (visit.customer) language = languageOf(store, visit.customer.id);
  const frame = { firm: BROKER, language } as const;
  if (!page || (page.customerOf && !visit.customer))
    return answerPage(drawFrame({ ...frame, title: say(ENDED), problem: say(OPEN_AGAIN) }), 404);

  const over = page.isOver?.(visit);
  const { next = over, problem } = request.method === 'POST' && !over ? await act(page, visit) : {};
  if (next)
    return new Response(null, { status: 303, headers: { location: `${PREFIX}/${language}/${next}` } });
  return answerPage(drawFrame({ ...frame, title: say(page.title), problem, content: page.draw(visit) }));
};
