import { useCallback } from 'react';
import { hash256 } from '@/core/config';
import { beginWish, sendOnce, type IsNew, type Once } from '@/core/graphql';
import { useReading, type Answer } from '@/core/reading';
import { sign } from '@/core/session/walletSignature';
import { store } from '@/core/state';
import { readStateOf, useLatest } from '@/core/utils';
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

/** Reads a path when it is asked to; nothing when that fails. */
export const useGet = <Data>(path: string, initial?: Data, options: CallOptions = {}) => {
  const { known, ask } = useReading<Data>();
  const latest = useLatest({ path, options });

  const fetchData = useCallback(
    async (call: CallOptions = {}): Promise<Data | undefined> => {
      const { path: asked, options: held } = latest.current;
      const params = { ...held.params, ...call.params };
      const headers = { ...held.headers, ...call.headers };
      const { answer } = await ask(async () => ({
        data: await zlpApiClient.get<Data>(asked, { params, headers }),
      }));
      return answer.data;
    },
    [ask, latest],
  );

  const { data = initial, error, purpose } = known();
  return {
    data,
    loading: !!purpose,
    error,
    fetchData,
    state: readStateOf(data, !error),
  };
};

/** Sends to a path; a body is signed. Rejects with the server's refusal. */
export const usePost = <Data>(path: string, initial?: Data, options: CallOptions = {}) => {
  const { known, ask } = useReading<Data>();

  const post = async (body?: object, call: CallOptions = {}): Promise<Data> => {
    const { headers, ...rest } = { ...options, ...call };
    const signed = { ...rest, headers: { ...(body && sign(body)), ...headers } };
    const send = () => zlpApiClient.post<Data>(path, body, signed);
    const { answer } = await ask<Answer<Data>>(async () => ({ data: await send() }));
    if (answer.error) throw toZLPError(answer.error);
    return answer.data as Data;
  };
  const { data = initial, error, purpose } = known();
  return { data, loading: !!purpose, error: error && toZLPError(error), post };
};

/** Nobody knows whether the server has done it. */
export class UnclearOutcome extends Error {}

interface Wish<Answer> extends Pick<Once<Answer>, 'again'> {
  headers?: CallOptions['headers'];
  /** Asks the server what it has done meanwhile. */
  lookUp: (isNew: IsNew) => Promise<Answer | undefined>;
  /** Names the record that an answer is about, as `lookUp` does for `isNew`. An answer that names none tells nothing. */
  idOf: (answer: Partial<Answer>) => string | undefined;
}

interface Reply<Answer> {
  done?: Answer;
  refusal?: unknown;
}

/** A refusal without a name comes from somewhere on the way, and says nothing about an earlier try. */
const isRefusal = (error: unknown) =>
  error instanceof AnswerError && error.status < 500 && !!error.body?.name;

/** Sends what moves money; the same wish keeps the id of its signature, by which the server knows it. */
export const postOnce = async <Answer>(
  path: string,
  body: object,
  { headers, lookUp, idOf, again }: Wish<Answer>,
): Promise<Answer> => {
  const key = hash256(store.getState().zlp.phone + path + JSON.stringify(body));
  let signedOut: unknown;
  const { answer } = await sendOnce<Reply<Answer>>(
    async ({ wish }) => {
      const signature = sign(body, await beginWish(wish, key));
      try {
        const options = { headers: { ...signature, ...headers } };
        const done = await zlpApiClient.post<Answer | null>(path, body, options);
        return done && idOf(done) ? { done } : undefined;
      } catch (error) {
        if (isRefusal(error)) return { refusal: toZLPError(error) };
        if (error instanceof NotSignedIn) signedOut = error;
        throw error;
      }
    },
    async (isNew) => {
      const done = await lookUp(isNew);
      return done && { done };
    },
    { again, idsOf: ({ done }) => [done && idOf(done)] },
  );
  if (!answer) throw signedOut ?? new UnclearOutcome();
  if (answer.refusal) throw answer.refusal;
  return answer.done as Answer;
};
