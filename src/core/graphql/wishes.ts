// What the customer has wished for and nobody has answered, and what they know of it.
import { normalizeDate } from '../utils/dates';
import { serverNow } from '../utils/serverTime';

type Maybe<Value> = Value | null | undefined;

/**
 * Tells whether a record that the server has may be what was just sent. Ask about the date and the id last. Where records
 * have no id, equal wishes share a name in its place; `mark` is what tells such a record from others in a list, then.
 */
export type IsNew = (date?: string | null, id?: string | null, mark?: string | null) => boolean;

interface Search<Found> {
  /** Asks the server what it has done. */
  lookUp: (isNew: IsNew) => Promise<Maybe<Found>>;
  /** Names the records that an answer is about. */
  idsOf: (found: Found) => readonly Maybe<string>[];
}

interface Wish<Id = unknown> {
  /** By which the server knows a repetition. */
  id: Id;
  since: number;
  /** There once an answer has failed to come. */
  search?: Search<any>;
}

/** What a sent wish is known by; filled in when it is sent. */
export interface SentWish {
  /** What is wished for, as far as the variables don't tell. */
  about?: string | number;
  key?: string;
  /** When it was sent first, by the server's clock. */
  since?: number;
}

/** So long an equal wish counts as another try. Later the customer has seen what the first one has done. */
const WISH_LIFE = 15 * 60_000;
/** Servers tell times to the second, and the phone knows theirs hardly better. */
const ABOUT = 10_000;

/** By what was wished for. */
const open = new Map<string, Wish<any>>();

/** What the customer was told is done. */
const told: { id: string; at: number }[] = [];

/** Every text in the lists that the customer has seen while a wish was unclear. */
const shown = new Set<string>();

const isAlive = ({ since }: Wish) => serverNow() - since < WISH_LIFE;

export const noteTold = (ids: readonly Maybe<string>[]) => {
  for (const id of ids) if (id) told.push({ id, at: serverNow() });
};

/** Whatever shows the customer records names them here: an unclear wish that stands among them is unclear no longer. */
export const noteShown = (records: unknown) => {
  if (![...open.values()].some(({ search }) => search)) return shown.clear();
  JSON.stringify(records, (_, value: unknown) => {
    if (typeof value === 'string') shown.add(value);
    return value;
  });
};

/** The next customer has been told and shown nothing. What is unclear stays so: the last one may come back. */
export const forgetTold = () => {
  told.splice(0);
  shown.clear();
};

/** Another server knows of no wish. */
export const forgetWishes = () => {
  forgetTold();
  open.clear();
};

/**
 * A record is new when it came since a wish was sent, and the customer wasn't told of it: an equal wish of a moment ago
 * answers no later one. Of records without an id, each that was told of stands for one.
 */
export const newSince = (sentAt: number): IsNew => {
  const since = sentAt - ABOUT;
  const known = told.filter(({ at }) => at >= since).map(({ id }) => id);
  return (date, id) => {
    if (!(normalizeDate(date).valueOf() >= since)) return false;
    const index = known.indexOf(id ?? '');
    if (index >= 0) known.splice(index, 1);
    return index < 0;
  };
};

/** What became of a wish: "seen" when the customer has come across it. Who can't find out knows nothing. */
const fateOf = async ({ since, search }: Wish) => {
  if (!search) return undefined;
  let isSeen = false;
  const isNew = newSince(since);
  const found = await search
    .lookUp((date, id, mark = id) => {
      const isIt = isNew(date, id);
      isSeen ||= isIt && shown.has(mark ?? '');
      return isIt;
    })
    .catch(() => undefined);
  if (!found) return undefined;
  if (!isSeen) return 'done';
  noteTold(search.idsOf(found));
  return 'seen';
};

/** There is nothing to send: the first try has come through. The search tells what it has done. */
class DoneAlready extends Error {
  override name = 'DoneAlready';
}

/**
 * Answers the id by which the server knows a wish. An equal wish is the same one while nobody knows what became of the
 * first, and a new one from then on. Not every server knows ids: what it has done isn't sent again.
 */
export const beginWish = async <Id>(sent: SentWish, key: string, makeId: () => Id): Promise<Id> => {
  let wish: Wish<Id> | undefined = open.get(key);
  const fate = wish && (isAlive(wish) ? await fateOf(wish) : 'seen');
  if (fate === 'seen') {
    // Another press may have seen the same, and begun the new wish meanwhile.
    const newest = open.get(key);
    wish = newest === wish ? undefined : newest;
  }
  if (!wish) {
    wish = { id: makeId(), since: serverNow() };
    open.set(key, wish);
  }
  const { id, since } = wish;
  Object.assign(sent, { key, since });
  if (fate === 'done') throw new DoneAlready();
  return id;
};

/** No answer has come: the wish stays as it is until the search finds something. The first search knows best. */
export const leaveOpen = (key = '', search: Search<any>) => {
  const wish = open.get(key);
  if (wish) wish.search ??= search;
  return wish?.search ?? search;
};

export const closeWish = (key = '') => void open.delete(key);
