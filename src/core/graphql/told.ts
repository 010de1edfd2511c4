import { normalizeDate } from '../utils/dates';
import { serverNow } from '../utils/serverTime';

/** Tells whether a record that the server has may be what was just sent. Ask about the date and the id last. */
export type IsNew = (date?: string | null, id?: string | null) => boolean;

/** What the customer was told is done. */
const told: { id: string; at: number }[] = [];

export const noteTold = (ids: readonly (string | null | undefined)[]) => {
  for (const id of ids) if (id) told.push({ id, at: serverNow() });
};

/** The next customer has been told of nothing. */
export const forgetTold = () => void told.splice(0);

/** So long an equal wish counts as another try. Later the customer has seen what the first one has done. */
export const WISH_LIFE = 15 * 60_000;
/** Servers tell times to the second, and the phone knows theirs hardly better. */
const ABOUT = 10_000;

/**
 * A record is new when it came since a wish was sent, and the customer wasn't told of it: an equal wish of a moment ago
 * answers no later one. Where answers carry no id, equal wishes share a name in its place: each that was told of stands
 * for one record.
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
