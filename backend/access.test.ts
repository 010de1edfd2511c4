// Every field of every schema, called by nobody and by another customer with the ids of customers who have something. The
// list comes from the schemas, so new fields are in it. An id opens a field when the answer differs from that for an id
// that nobody has. Which ids open which fields is found by their owners; strangers try the same ones.
import { deserialize } from 'node:v8';
import { types } from 'node:util';
import { getNamedType, parse, subscribe } from 'graphql';
import { domains } from './domains.ts';
import {
  fields,
  idNamesOf,
  schemaOf,
  select,
  takesId,
  UNKNOWN,
  writeCall,
  type Called,
} from './everyField.ts';
import { idOf, openFilled, OWNERS, STRANGER, tokenFor, type Caller } from './filled.ts';
import { createContext } from './frame/context.ts';
import { forgetNamed } from './identity/lookUps.ts';
import type { Domain } from './frame/domain.ts';
import { MOST_NAMES } from './frame/questions.ts';
import { seededCustomers, type Backend } from './index.ts';
import { stocks } from './stocks/market/stocks.ts';
import { ask, signature } from './testing.ts';
import { openWith } from './turns.ts';

const CONTACTS = OWNERS.flatMap((name) => [seededCustomers[name].phone, seededCustomers[name].email]);

/** Whoever has a group's link joins it. */
const JOIN = 'add_member_to_gs_group';

/** What is told to whoever has been given an id. */
const GIVEN_OUT = [
  // Whose a phone number is, and that it is taken.
  /^(check_is_mavelo_user|get_mavelo_users_from_contacts|get_referrer|validate_referral_code|validate_referral_code_v2) 0\d+$/,
  /^(apply_referral_code|sign_up_via_create_gift|send_\w+|update_my_\w+|reset_\w+) 0\d+$/,
  /^(check_is_mavelo_user|sign_up_via_create_gift) customer-/,
  // Gifts and groups open by their links.
  /^get_gift_sa_account ([\da-f-]{36}|0\d+)$/,
  / gsg-/,
  /^gs_group (gsa-|customer-|\d+$)/,
  // The picture of a voucher's code has an address that nobody can guess.
  /^\/voucher-codes\//,
  // Shares of buildings are offered to everybody.
  /[ /]re-sell-/,
  /^sell_request (re-package|customer)-/,
];

/** What strangers use up is counted by stranger, and what they send arrives. */
const PASSING = /^(identity\.(sessions|codes|guesses|messages|knownDevices)|frame\.|notifications|push)/;

const ID = /^(id|pid|uid|phone|number|transactionId)$/;
/** Shorter ones stand in other texts by chance. */
const SHORTEST_SECRET = 10;
const isListed = (code: string) => stocks.some((stock) => stock.code === code);

/** All that a back end keeps of the owners: their records as texts, and an id of each kind with its owner. */
const readKept = (backend: Backend) => {
  const { states, customers } = deserialize(backend.snapshot()) as Record<string, Map<string, unknown>>;
  const owners = new Set<unknown>(OWNERS.map(idOf));
  const records = new Set<string>();
  const ids = new Map<string, { id: string; owner: unknown }>();
  const secrets = new Set<string>(CONTACTS);
  const walk = (place: string, value: unknown, owner?: unknown, isRecorded = false): void => {
    if (typeof value !== 'object' || !value) return;
    if (types.isMap(value)) {
      for (const [key, one] of value) walk(place, one, owners.has(key) ? key : owner, isRecorded);
      return;
    }
    if (types.isSet(value) || Array.isArray(value)) {
      for (const one of value) walk(place, one, owner, isRecorded);
      return;
    }
    const whose = Object.values(value).find((one) => owners.has(one)) ?? owner;
    if (whose && !isRecorded) records.add(`${place} ${JSON.stringify(value)}`);
    const { kind: type, side } = value as { kind?: string; side?: string };
    for (const [key, one] of Object.entries(value)) {
      const kind = `${place}.${key} ${type ?? side}`;
      if (whose && typeof one === 'string' && ID.test(key) && !isListed(one)) {
        if (one.length >= SHORTEST_SECRET) secrets.add(one);
        if (!ids.has(kind)) ids.set(kind, { id: one, owner: whose });
      }
      walk(`${place}.${key}`, one, whose, isRecorded || !!whose);
    }
  };
  walk('customers', customers);
  for (const [name, state] of states!) walk(name, state, undefined, PASSING.test(name));
  return {
    records,
    secrets: [...secrets],
    ids: [...new Map([...ids.values()].map((one) => [one.id, one])).values()],
  };
};

// Thousands of refusals: none of them needs to know where it was made.
Error.stackTraceLimit = 0;

/** New in every answer. */
const PASSING_PARTS = /[\da-f]{8}-[\da-f-]{27}|\d+/g;

/** Whether a subscription lets somebody in. */
const follow = async ({ store }: Backend, caller: Caller, called: Called, id: string) => {
  const customer = (caller && store.customers.get(idOf(caller))) ?? null;
  const followed = await subscribe({
    schema: schemaOf(called.endpoint),
    document: parse(`subscription { ${writeCall(called, id)} { __typename } }`),
    contextValue: createContext(store, new Request('http://localhost:4000'), { session: null, customer }),
  });
  if (!(Symbol.asyncIterator in followed)) return 'refused';
  await followed.return(undefined);
  return 'followed';
};

/** What a field answers for each id, without the id itself. */
const answersOf = async (
  backend: Backend,
  caller: Caller,
  called: Called,
  ids: string[],
): Promise<string[]> => {
  const { endpoint, kind, field } = called;
  if (kind === 'subscription')
    return Promise.all(takesId(called) ? ids.map((id) => follow(backend, caller, called, id)) : []);
  if (ids.length > MOST_NAMES) {
    const first = await answersOf(backend, caller, called, ids.slice(0, MOST_NAMES));
    return [...first, ...(await answersOf(backend, caller, called, ids.slice(MOST_NAMES)))];
  }
  const selected = select(field.type);
  const calls = ids.map((id, index) => `a${index}: ${writeCall(called, id)} ${selected && '{ ...Told }'}`);
  const told = selected && `fragment Told on ${getNamedType(field.type).name} ${selected}`;
  const asked = { endpoint, token: tokenFor(backend, caller), headers: signature() };
  const { data, errors = [] } = await ask(backend, `${kind} { ${calls.join('\n')} } ${told}`, asked);
  if (data === undefined) throw new Error(`${field.name}: ${errors[0]?.message}`);
  // One refusal empties the whole answer when a field can't be null.
  if (!data && ids.length > 1)
    return (await Promise.all(ids.map((id) => answersOf(backend, caller, called, [id])))).flat();
  return ids.map((id, index) => {
    const refusals = errors.filter(({ path }) => path?.[0] === `a${index}`).map(({ message }) => message);
    return JSON.stringify([data?.[`a${index}`], refusals]).replaceAll(id, '');
  });
};

/** The ids that open a field, and which of the owners' secrets it tells without being asked for them. */
const findOpen = async (
  backend: Backend,
  caller: Caller,
  called: Called,
  { ids, secrets = [] }: { ids: string[]; secrets?: string[] },
) => {
  const answers = await answersOf(backend, caller, called, [UNKNOWN, ...ids, UNKNOWN]);
  const [first, ...others] = answers.map((answer) => answer.replace(PASSING_PARTS, ''));
  // An answer that is new each time says nothing of the id.
  const isStable = others.pop() === first;
  return {
    open: ids.filter((_, index) => isStable && others[index] !== first),
    told: secrets.filter((secret) => answers.some((answer) => answer.includes(secret))),
  };
};

/** What everybody's ids name. */
const CATALOGUE =
  /^(product|campaign|stock_?asset|theme|plan|insurer|fund|partner|asset|category|type|parent|extra_info|integration_step|stock_news|device|client|app_instance|freshchat_restore|receiver|gift|appliedFromTier|parentCategory|settlementProduct|specified_stock|schedule)/i;
const ownIdsOf = ({ field }: Called) => idNamesOf(field.args).filter((name) => !CATALOGUE.test(name));

/** A field that takes a record's id and stands here was opened by no owner: it is tried by strangers with all ids. */
const UNOPENED = `
  transactions ts_transactions mark_as_read_notifications update_watch_list_categories_order news_chat_subscribed
  mutual_fund_asset add_mf_favorite gs_campaign vo_ub_gift get_stock_list
  referral_detail claim_reward thematic_sell_all_basket_portfolio get_frs_stock_transaction
  get_stock_transactions_history update_stock_account cancel_stock_order st_partner_verify_otp`;

const routes = Object.values<Domain>(domains)
  .flatMap(({ routes: own }) => Object.entries(own ?? {}))
  // A document for everybody is written anew each time.
  .filter(([prefix]) => !prefix.endsWith('.pdf'));

/** What each route answers when its address names an id, without the id itself. */
const pagesOf = (backend: Backend, caller: Caller, id: string) =>
  Promise.all(
    routes.map(async ([prefix, route]) => {
      const path = `${prefix.replace(/\/$/, '')}/${id}?id=${id}&customer=${id}`;
      const headers = { authorization: caller ? `Bearer ${tokenFor(backend, caller)}` : '' };
      const response = await route(new Request(`http://localhost:4000${path}`, { headers }), backend.store);
      // Whoever follows something is told later.
      const isStream = response.headers.get('content-type') === 'text/event-stream';
      const text = isStream ? '' : await response.text();
      return { path, answer: `${response.status} ${text}`.replaceAll(id, '') };
    }),
  );

const findPages = async (backend: Backend, caller: Caller, ids: string[]) => {
  const unknown = await pagesOf(backend, caller, UNKNOWN);
  const pages = await Promise.all(ids.map((id) => pagesOf(backend, caller, id)));
  return pages
    .flatMap((ofId) => ofId.filter(({ answer }, index) => answer !== unknown[index]!.answer))
    .map(({ path }) => path);
};

const isGivenOut = (found: string) => GIVEN_OUT.some((pattern) => pattern.test(found));

test('nobody opens what belongs to another customer', async () => {
  const backend = await openFilled();
  const { records, ids, secrets } = readKept(backend);
  const owners = openWith([], { snapshot: backend.snapshot() });
  const opened = new Map<Called, string[]>(fields.map((called) => [called, []]));
  for (const owner of OWNERS) {
    const own = ids.flatMap((one) => (one.owner === idOf(owner) ? one.id : []));
    for (const called of fields.filter(takesId))
      opened.get(called)!.push(...(await findOpen(owners, owner, called, { ids: own })).open);
  }
  const unopened = [...opened].flatMap(([called, open]) =>
    open.length || !ownIdsOf(called).length ? [] : called.field.name,
  );
  expect(unopened.filter((name) => !UNOPENED.split(/\s+/).includes(name))).toEqual([]);

  const all = ids.map(({ id }) => id);
  const found: string[] = [];
  for (const caller of [undefined, STRANGER] as const) {
    for (const [called, known] of opened) {
      if (called.field.name === JOIN) continue;
      // Whoever has named a phone number knows more than an id.
      forgetNamed(backend.store, idOf(STRANGER));
      // What changes something may do so without a word, and what no owner has opened may open for others.
      const isUntried =
        !known.length && (called.kind === 'mutation' ? takesId(called) : !!ownIdsOf(called).length);
      const { open, told } = await findOpen(backend, caller, called, {
        ids: isUntried ? all : known,
        secrets,
      });
      found.push(...[...open, ...told].map((one) => `${called.field.name} ${one}`));
    }
    found.push(...(await findPages(backend, caller, all)));
  }
  expect(found.filter((one) => !isGivenOut(one))).toEqual([]);
  const after = readKept(backend).records;
  expect([...records].filter((record) => !after.has(record))).toEqual([]);
});
