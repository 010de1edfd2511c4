import { ApolloLink } from '@apollo/client';
import { OperationTypeNode, type DocumentNode } from 'graphql';
import { finalize, shareReplay } from 'rxjs';

interface Asked {
  query: DocumentNode;
  variables: string;
  endPoint: unknown;
  at: number;
  answer: ReturnType<ApolloLink.RequestHandler>;
}

/** The questions that have no answer yet. */
const underWay = new Set<Asked>();

/** The parts of a screen that opens ask one after the other, in ms. */
const MOMENT = 500;

/**
 * Who asks the same in one moment gets one answer. Who asks later does so because something may have changed, or because
 * nothing comes: the client itself would let them wait for the old answer.
 */
export const sharingLink = new ApolloLink((operation, forward) => {
  const { query, operationType } = operation;
  if (operationType !== OperationTypeNode.QUERY) return forward(operation);
  const variables = JSON.stringify(operation.variables);
  const { endPoint } = operation.getContext();
  const at = Date.now();
  const same = [...underWay].find(
    (other) =>
      other.query === query &&
      other.variables === variables &&
      other.endPoint === endPoint &&
      at - other.at < MOMENT,
  );
  if (same) return same.answer;

  const answer = forward(operation).pipe(
    finalize(() => underWay.delete(asked)),
    shareReplay({ refCount: true }),
  );
  const asked = { query, variables, endPoint, at, answer };
  underWay.add(asked);
  return answer;
});
