import { useCallback, useEffect, useRef } from 'react';
import type { ReadState } from '../utils/readState';
import { useDrawnState } from './useDrawnState';

export interface Answer<Data, Failure = unknown> {
  data?: Data | null;
  error?: Failure;
}

/** What a question is for: to show something at last, to renew it because the customer asks for that, to show more. */
export type Purpose = 'first' | 'refresh' | 'more';

export interface Known<Data, Failure = unknown> {
  data?: Data;
  /** What the data is about. */
  about?: unknown;
  /** What the newest question is about. */
  asked?: unknown;
  /** Of the newest question, until it is answered. */
  purpose?: Purpose;
  /** What it was for, if it has brought nothing. */
  missed?: Purpose;
  /** Why the newest question has got no answer. */
  error?: Failure;
  isAnswered: boolean;
}

interface Asked {
  purpose?: Purpose;
  /** Tells one thing from another where the same component asks about several. */
  about?: unknown;
}

/** More of a list is asked for before its end is in sight, and is mostly there before a sign of it could be read, in ms. */
const UNSEEN = 200;

const isThere = <Data>(data: Data | null | undefined): data is Data => data !== undefined && data !== null;

/**
 * What a component knows of something that a server has: all that reads from servers stands on this. Of several questions
 * the newest one's answer counts. What was read stands while it is read anew, and when that fails. `first` says that a
 * question comes as soon as the component is there.
 */
export const useReading = <Data, Failure = unknown>(first?: 'first') => {
  type State = Known<Data, Failure>;
  const { known, latest, note, show, change } = useDrawnState<State>({ purpose: first, isAnswered: false });
  const newest = useRef(0);

  /** Never rejects. Whoever was overtaken by a newer question gets the answer, too, and knows it by `isNewest`. */
  const ask = useCallback(
    async <Found extends Answer<Data, Failure>>(
      question: () => Promise<Found>,
      { purpose = 'first', about }: Asked = {},
    ) => {
      const own = (newest.current += 1);
      note((before) => ({ ...before, purpose, asked: about, missed: undefined, error: undefined }));
      const sign = purpose === 'more' ? setTimeout(show, UNSEEN) : undefined;
      if (!sign) show();
      const answer = await question().catch((error: Failure) => ({ error }) as Found);
      clearTimeout(sign);
      const { data, error } = answer;
      const isNewest = own === newest.current;
      const found = isThere(data) ? { data, about } : { missed: purpose };
      if (isNewest)
        change((before) => ({ ...before, ...found, error, purpose: undefined, isAnswered: true }));
      return { answer, isNewest };
    },
    [note, show, change],
  );

  const forget = useCallback(() => {
    newest.current += 1;
    change(() => ({ isAnswered: false }));
  }, [change]);

  // Nobody waits for an answer on a screen that is closed.
  useEffect(
    () => () => {
      newest.current += 1;
    },
    [],
  );

  return { known, latest, ask, forget };
};

// These read no more of it than they need: a component is drawn anew when something changes that it has read.

/** What the data has to be about: the same as the newest question, if nothing else is wanted. */
const topicOf = (known: Known<unknown>, wanted?: unknown) => (wanted === undefined ? known.asked : wanted);

/** The data, unless it is about something else. */
export const dataIn = <Data>(known: Known<Data>, wanted?: unknown) =>
  isThere(known.data) && known.about === topicOf(known, wanted) ? known.data : undefined;

/** The data; that about something else stands until the newest question is answered. */
export const dataUntilAnswered = <Data>(known: Known<Data>) =>
  isThere(known.data) && known.purpose ? known.data : dataIn(known);

export const stateIn = (known: Known<unknown>, wanted?: unknown): ReadState => {
  if (dataIn(known, wanted) !== undefined) return 'read';
  return known.purpose || known.asked !== topicOf(known, wanted) ? 'loading' : 'failed';
};
