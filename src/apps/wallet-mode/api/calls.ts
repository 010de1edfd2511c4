import { useCallback, useRef, useState } from 'react';
import { newSince, noteTold, WISH_LIFE, type IsNew } from '@/core/graphql';
import { sign } from '@/core/session/walletApi';
import { store } from '@/core/state';
import { serverNow, useLatest, type ReadState } from '@/core/utils';
import { AnswerError, NotSignedIn, zlpApiClient, type CallOptions, type ErrorDetails } from './client';

/** The server has refused; the message is its name for that. */
export class ZLPError extends Error {
  constructor(
    name: string,
    readonly details?: ErrorDetails,
  ) {
    super(name);
  }
}

const toZLPError = (error: unknown) =>
  error instanceof AnswerError && error.body
    ? new ZLPError(error.body.name ?? 'UNKNOWN_ERROR', error.body.details)
    : error;

/** Reads a path. A failure is kept in `error`; what was read before stands. */
export const useGet = <Data>(path: string, initial?: Data, options: CallOptions = {}) => {
  const [data, setData] = useState(initial);
  const [error, setError] = useState<unknown>();
  const [loading, setLoading] = useState(false);
  const latest = useLatest({ path, options });
  const series = useRef(0);

  const fetchData = useCallback(
    async (call: CallOptions = {}): Promise<Data | undefined> => {
      const own = (series.current += 1);
      const isLatest = () => own === series.current;
      const held = latest.current.options;
      setLoading(true);
      setError(undefined);
      try {
        const answer = await zlpApiClient.get<Data>(latest.current.path, {
          params: { ...held.params, ...call.params },
          headers: { ...held.headers, ...call.headers },
        });
        if (isLatest()) setData(answer);
        return answer;
      } catch (failure) {
        if (isLatest()) setError(failure);
        return undefined;
      } finally {
        if (isLatest()) setLoading(false);
      }
    },
    [latest],
  );

  const withoutData = error ? 'failed' : 'loading';
  const state: ReadState = data === undefined ? withoutData : 'read';
  return { data, loading, error, fetchData, state };
};

/** Sends to a path; a body is signed. Rejects with the server's refusal. */
export const usePost = <Data>(path: string, initial?: Data, options: CallOptions = {}) => {
  const [data, setData] = useState(initial);
  const [error, setError] = useState<unknown>();
  const [loading, setLoading] = useState(false);

  const post = async (body?: object, call: CallOptions = {}): Promise<Data> => {
    setLoading(true);
    setError(undefined);
    const { headers, ...rest } = { ...options, ...call };
    try {
      const answer = await zlpApiClient.post<Data>(path, body, {
        ...rest,
        headers: { ...(body && sign(body)), ...headers },
      });
      setData(answer);
      return answer;
    } catch (failure) {
      const refusal = toZLPError(failure);
      setError(refusal);
      throw refusal;
    } finally {
      setLoading(false);
    }
  };
  return { data, loading, error, post };
};

/** Nobody knows whether the server has done it. */
export class UnclearOutcome extends Error {}

interface Attempt {
  signature: ReturnType<typeof sign>;
  since: number;
}

/** What went out and was not answered, by customer and wish. */
const unanswered = new Map<string, Attempt>();

const attemptAt = (wish: string, body: object) => {
  const known = unanswered.get(wish);
  if (known && serverNow() - known.since < WISH_LIFE) return known;
  const attempt = { signature: sign(body), since: serverNow() };
  unanswered.set(wish, attempt);
  return attempt;
};

interface Once<Answer> {
  headers?: CallOptions['headers'];
  /** Asks the server what it has done meanwhile. */
  lookUp: (isNew: IsNew) => Promise<Answer | undefined>;
  /** Names the record that an answer is about, as `lookUp` does for `isNew`. */
  idOf: (answer: Answer) => string | undefined;
}

/**
 * Sends what moves money. After a lost answer the server is asked what it has done since then. As long as nothing is
 * found, the same wish keeps its signature, so that the server does it once.
 */
export const postOnce = async <Answer>(
  path: string,
  body: object,
  { headers, lookUp, idOf }: Once<Answer>,
): Promise<Answer> => {
  const wish = store.getState().zlp.phone + path + JSON.stringify(body);
  const attempt = attemptAt(wish, body);
  const tell = (answer: Answer) => {
    unanswered.delete(wish);
    noteTold([idOf(answer)]);
    return answer;
  };
  try {
    const options = { headers: { ...attempt.signature, ...headers } };
    return tell(await zlpApiClient.post<Answer>(path, body, options));
  } catch (error) {
    if (error instanceof NotSignedIn) throw error;
    // A refusal without a name comes from somewhere on the way, and says nothing about an earlier try.
    if (error instanceof AnswerError && error.status < 500 && error.body?.name) {
      unanswered.delete(wish);
      throw toZLPError(error);
    }
    const found = await lookUp(newSince(attempt.since)).catch(() => undefined);
    if (!found) throw new UnclearOutcome();
    return tell(found);
  }
};
