// What the customer has wished for and nobody has answered, and what they were told is done. Both outlive the app. All that
// is kept are hashes, which hold the customer, too: nobody else's wish is ever taken for theirs.
import { generateUUID, hash256, loadStorage, saveStorage } from '../config';
import { store } from '../state';
import { normalizeDate } from '../utils/dates';
import { serverNow } from '../utils/serverTime';

type Maybe<Value> = Value | null | undefined;

/**
 * Tells whether a record that the server has may be what was just sent. Ask about the date and the id last. Where records
 * have no id, equal wishes share a name in its place. What was refused or cancelled since (`isOver`) is none: whoever
 * wishes for the same again gets it.
 */
export type IsNew = (date?: string | null, id?: string | null, isOver?: boolean) => boolean;

/** Asks the server what it has done. A look that can't read it rejects, or it would say that nothing was done. */
export type LookUp<Answer> = (isNew: IsNew) => Promise<Maybe<Answer>>;

/** For a look that reads by a call which never fails. */
export const mustRead = <Value>(value: Maybe<Value>): Value => {
  if (value === undefined || value === null) throw new Error('The server does not tell what it has done');
  return value;
};

export interface Found<Answer> {
  answer: Answer;
  /** When it was done, as far as the server tells. */
  at: number;
}

/** What a look has brought. */
export interface Fate<Answer> {
  found?: Found<Answer>;
  /** Nobody knows whether there is anything. */
  isUnread?: boolean;
  /** It has come to nothing. */
  isOver?: boolean;
}

interface Wish {
  /** By which the server knows a repetition. */
  id: string;
  /** When it was sent first, by the server's clock. */
  since: number;
  /** So long an equal wish may be another try. */
  until: number;
}

/** What a sent wish is known by. What is not given here is filled in when it is sent. */
export interface SentWish extends Partial<Pick<Wish, 'id' | 'since'>> {
  /** What is wished for, as far as the variables don't tell. */
  about?: string | number | null;
  /** What else it is known by: whoever wants that next may mean the same. */
  alias?: string | number | null;
  /** The variables that are no part of it: the proof, the reason, and what time or an earlier try may have changed. */
  beside?: readonly string[];
  /** What can't be looked up is forgotten with the app. */
  lookUp?: LookUp<unknown>;
  /** Whoever wants it twice can have it twice. */
  isRepeatable?: boolean;
  /** Asked when no equal wish has come true: nothing is sent without a yes. */
  isStillPossible?: () => Promise<boolean>;
  /** An equal wish was open already. */
  isRepeated?: boolean;
  /** A look has found nothing of it before it was sent again. */
  isMissing?: boolean;
  /** What an equal wish has done: this one was not sent. */
  earlier?: Found<unknown>;
  /** The server says that it has had the request before. */
  isSentTwice?: boolean;
}

const WISH_LIFE = 15 * 60_000;
/**
 * What can be done twice would be by whoever tries again later in the day. After that, servers may have forgotten the id,
 * and their lists have gone on.
 */
const DAY = 24 * 3600_000;
/** Servers tell times to the second, and the phone knows theirs hardly better. */
export const ABOUT = 10_000;

interface KeptWish extends Wish {
  isKept: boolean;
  /** A repetition was refused, which says nothing about the first one. */
  isRefused?: boolean;
}

/** By what was wished for. */
const open = new Map<string, KeptWish>();

interface Told {
  id: string;
  /** When it was done. */
  at: number;
  /** No other record is called so. Older versions haven't kept this: their names count as shared. */
  isOwn?: boolean;
}

/** What the customer was told is done. */
const told: Told[] = [];

const STORAGE_KEY = 'open_wishes';

interface Kept {
  open: [key: string, wish: KeptWish][];
  told: typeof told;
}

const isAlive = (wish?: Wish): wish is Wish => !!wish && serverNow() < wish.until;

const keep = () => {
  const kept: Kept = {
    open: [...open].filter(([, wish]) => wish.isKept && isAlive(wish)),
    told: told.filter(({ at }) => serverNow() - at < DAY),
  };
  return saveStorage(STORAGE_KEY, JSON.stringify(kept));
};

const read = (text: string | null): Partial<Kept> => {
  try {
    return (JSON.parse(text ?? '{}') ?? {}) as Partial<Kept>;
  } catch {
    return {};
  }
};

/** Begins with what the app's last run has left. */
export const recallWishes = async () => {
  const kept = read(await loadStorage(STORAGE_KEY));
  open.clear();
  for (const [key, wish] of kept.open ?? []) open.set(key, wish);
  told.splice(0, Infinity, ...(kept.told ?? []));
};

let recalled: Promise<void> | undefined;

/** Another server knows of no wish. */
export const forgetWishes = () => {
  open.clear();
  told.splice(0);
  recalled = Promise.resolve();
  void keep();
};

const nameOf = (id: string) => hash256(`${store.getState().user?.id ?? ''} ${id}`);

export const noteTold = (ids: readonly Maybe<string>[], at: number, sharedName?: string) => {
  for (const id of ids) if (id) told.push({ id: nameOf(id), at, isOwn: id !== sharedName });
  void keep();
};

/**
 * A record is new when it came since a wish was sent, and the customer wasn't told of it: an equal wish of a moment ago
 * answers no later one. Partners may date a record later than the customer was told of it, even on the next morning. Of
 * records without an id, each that was told of stands for one that was there by then.
 */
const newSince = (sentAt: number): IsNew => {
  const since = sentAt - ABOUT;
  const known = told.filter(({ at, isOwn }) => isOwn || at >= since);
  return (date, id) => {
    const doneAt = normalizeDate(date).valueOf();
    if (!(doneAt >= since)) return false;
    const name = nameOf(id ?? '');
    const index = known.findIndex((one) => one.id === name && (one.isOwn || doneAt <= one.at + ABOUT));
    if (index >= 0) known.splice(index, 1);
    return index < 0;
  };
};

/** Looks what became of a wish. */
export const findFate = async <Answer>(lookUp: LookUp<Answer>, sentAt: number): Promise<Fate<Answer>> => {
  let at = 0;
  let isOver = false;
  const isNew = newSince(sentAt);
  try {
    const answer = await lookUp((date, id, hasEnded = false) => {
      if (!isNew(date, id)) return false;
      if (hasEnded) isOver = true;
      else at = Math.max(at, normalizeDate(date).valueOf());
      return !hasEnded;
    });
    return answer ? { found: { answer, at } } : { isOver };
  } catch {
    return { isUnread: true };
  }
};

/** It has turned out what became of it: the next one is a new wish. */
export const closeWish = ({ id }: SentWish) => {
  for (const [key, wish] of open) {
    if (wish.id !== id) continue;
    open.delete(key);
    if (wish.isKept) void keep();
  }
};

/** Its repetition was refused. If a look has found nothing, the first one may only be late. */
export const noteRefusal = ({ id }: SentWish, isUnread = false) => {
  for (const wish of open.values()) {
    if (wish.id !== id) continue;
    wish.isRefused = true;
    if (!isUnread) wish.until = Math.min(wish.until, wish.since + WISH_LIFE);
  }
  void keep();
};

/** There is nothing to send: an equal wish has come true, or this one no longer can. */
class NothingToSend extends Error {
  override name = 'NothingToSend';
}

/**
 * Answers the id by which the server knows a wish. An equal wish is the same one while nobody knows what became of the
 * first. Not every server knows ids: what it has done isn't sent again.
 */
export const beginWish = async (sent: SentWish, key: string, alias?: string): Promise<string> => {
  await (recalled ??= recallWishes());
  const earlier = open.get(key);
  // With a new access token the same press comes here once more.
  if (isAlive(earlier) && earlier.id !== sent.id) {
    Object.assign(sent, { id: earlier.id, since: earlier.since, isRepeated: true });
    const fate = sent.lookUp && (await findFate(sent.lookUp, earlier.since));
    sent.earlier = fate?.found;
    if (sent.earlier) throw new NothingToSend();
    sent.isMissing = !!fate && !fate.isUnread;
    // A server answers the same id as it did the first time, whatever has changed since.
    if (fate?.isOver || (earlier.isRefused && !fate?.isUnread)) {
      closeWish(sent);
      sent.isRepeated = false;
    }
  }
  if (sent.isStillPossible && !(await sent.isStillPossible())) throw new NothingToSend();
  // Another press may have ended it meanwhile, and begun the next one.
  let wish = open.get(key);
  if (!isAlive(wish)) {
    const since = serverNow();
    const until = since + (sent.isRepeatable ? DAY : WISH_LIFE);
    wish = { id: generateUUID(), since, until, isKept: !!sent.lookUp };
    open.set(key, wish);
    if (alias && !isAlive(open.get(alias))) open.set(alias, wish);
    // Whoever closes the app before the answer comes may wish for the same when it opens again.
    if (wish.isKept) await keep();
  }
  const { id, since } = wish;
  Object.assign(sent, { id, since });
  return id;
};
