import { ApolloLink } from '@apollo/client';
import { OperationTypeNode, type DocumentNode } from 'graphql';
import {
  finalize,
  raceWith,
  shareReplay,
  startWith,
  Subject,
  switchMap,
  take,
  tap,
  type Observable,
} from 'rxjs';
import type { EndPointContext } from '../constants';

type Answer = Observable<ApolloLink.Result>;

interface Asked {
  query: DocumentNode;
  variables: string;
  endPoint: unknown;
  since: number;
  /** Until when others may share its answer. */
  until: number;
  answer: Answer;
  /** What somebody has heard who asked the same later. */
  newer: Subject<ApolloLink.Result>;
  /** Whose answer it waits for: its own, until a newer question takes its connection. */
  awaited: Subject<Answer>;
}

/** The questions that have no answer yet. */
const underWay = new Set<Asked>();

/** The parts of a screen that opens ask one after the other, in ms. */
const MOMENT = 500;

/** So long a server that is there hardly ever takes, in ms. */
const USUAL = 1000;

/** Whether a server leaves somebody waiting. Screens with much to ask of it then had better begin with one question. */
export const isSilent = (endPoint: EndPointContext) =>
  [...underWay].some((asked) => asked.endPoint === endPoint && Date.now() - asked.since > USUAL);

/** The server tells of a change: answers that are on their way may be from before it. */
const endSharing = () =>
  underWay.forEach((asked) => {
    asked.until = 0;
  });

/**
 * Whoever asks the same in one moment gets one answer. Whoever asks later does so because something may have changed, or
 * because nothing comes: the client itself would let them wait for the old answer. When the newer one comes first, it is
 * everybody's, so that nothing old arrives after it; a refusal is not. No more than two are sent while nothing comes, as a
 * browser has six connections: the first one, which a slow server may still answer, and the newest.
 */
export const sharingLink = new ApolloLink((operation, forward) => {
  const { query, operationType } = operation;
  if (operationType !== OperationTypeNode.QUERY)
    return forward(operation).pipe(tap({ next: endSharing, error: endSharing }));
  const variables = JSON.stringify(operation.variables);
  const { endPoint, fetchOptions } = operation.getContext();
  const now = Date.now();
  // Whoever may leave before the answer takes it along: nobody else waits for it.
  const mayLeave = !!fetchOptions?.signal;
  const until = mayLeave ? now : now + MOMENT;
  const same = [...underWay].filter(
    (other) => other.query === query && other.variables === variables && other.endPoint === endPoint,
  );
  const last = same.at(-1);
  if (last && now < last.until) return last.answer;

  const newer = new Subject<ApolloLink.Result>();
  const awaited = new Subject<Answer>();
  const answer = awaited.pipe(
    startWith(forward(operation).pipe(raceWith(newer.pipe(take(1))))),
    switchMap((one) => one.pipe(tap({ complete: () => awaited.complete() }))),
    tap((result) => {
      if (!result.errors) same.forEach((older) => older.newer.next(result));
    }),
    finalize(() => underWay.delete(asked)),
    shareReplay({ refCount: true }),
  );
  const asked = { query, variables, endPoint, since: now, until, answer, newer, awaited };
  underWay.add(asked);
  if (!mayLeave) same.slice(1).forEach((between) => between.awaited.next(answer));
  return answer;
});
