import { ApolloLink } from '@apollo/client';
import { OperationTypeNode, type DocumentNode } from 'graphql';
import { finalize, raceWith, shareReplay, Subject, take, tap, type Observable } from 'rxjs';

interface Asked {
  query: DocumentNode;
  variables: string;
  endPoint: unknown;
  /** Until when others may share its answer. */
  until: number;
  answer: Observable<ApolloLink.Result>;
  /** What somebody has heard who asked the same later. */
  newer: Subject<ApolloLink.Result>;
}

/** The questions that have no answer yet. */
const underWay = new Set<Asked>();

/** The parts of a screen that opens ask one after the other, in ms. */
const MOMENT = 500;

/** The server tells of a change: answers that are on their way may be from before it. */
const endSharing = () =>
  underWay.forEach((asked) => {
    asked.until = 0;
  });

/**
 * Who asks the same in one moment gets one answer. Who asks later does so because something may have changed, or because
 * nothing comes: the client itself would let them wait for the old answer. When the newer one comes first, it is
 * everybody's, so that nothing old arrives after it; a refusal is not.
 */
export const sharingLink = new ApolloLink((operation, forward) => {
  const { query, operationType } = operation;
  if (operationType !== OperationTypeNode.QUERY)
    return forward(operation).pipe(tap({ next: endSharing, error: endSharing }));
  const variables = JSON.stringify(operation.variables);
  const { endPoint } = operation.getContext();
  const now = Date.now();
  const same = [...underWay].filter(
    (other) => other.query === query && other.variables === variables && other.endPoint === endPoint,
  );
  const last = same.at(-1);
  if (last && now < last.until) return last.answer;

  const newer = new Subject<ApolloLink.Result>();
  const answer = forward(operation).pipe(
    raceWith(newer.pipe(take(1))),
    tap((result) => {
      if (!result.errors) same.forEach((older) => older.newer.next(result));
    }),
    finalize(() => underWay.delete(asked)),
    shareReplay({ refCount: true }),
  );
  const asked = { query, variables, endPoint, until: now + MOMENT, answer, newer };
  underWay.add(asked);
  return answer;
});
