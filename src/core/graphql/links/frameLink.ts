import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { from, mergeMap } from 'rxjs';
import { afterFrame } from '@/platform/frame';

/** A screen that opens asks for all it shows: it is drawn first, then the questions go out. */
export const frameLink = new ApolloLink((operation, forward) =>
  operation.operationType === OperationTypeNode.QUERY
    ? from(afterFrame()).pipe(mergeMap(() => forward(operation)))
    : forward(operation),
);
