import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { finalize, Observable, type Subscription } from 'rxjs';
import { EndPointContext } from '../constants';

/** A browser has six connections to a server. Two follow what changes, and the PIN's check needs one. */
const FEW = 2;

let open = 0;
const waiting = new Set<() => void>();

const inTurn = (question: Observable<ApolloLink.Result>) =>
  new Observable<ApolloLink.Result>((observer) => {
    let running: Subscription | undefined;
    const end = () => {
      open -= 1;
      const [next] = waiting;
      next?.();
    };
    const begin = () => {
      waiting.delete(begin);
      open += 1;
      running = question.pipe(finalize(end)).subscribe(observer);
    };
    if (open < FEW) begin();
    else waiting.add(begin);
    return () => {
      waiting.delete(begin);
      running?.unsubscribe();
    };
  });

let isNeeded = false;

/** From the sign-in until the customer is through, partners' answers leave room for what leads in. */
export const keepRoom = (isOnTheWayIn: boolean) => {
  isNeeded = isOnTheWayIn;
};

/**
 * The server behind which the partners stand may take half a minute to answer. What a sign-in asks of it goes out a few at
 * a time, so that the PIN's check doesn't wait behind it. What a screen asks for later goes at once.
 */
export const roomLink = new ApolloLink((operation, forward) =>
  isNeeded &&
  operation.operationType === OperationTypeNode.QUERY &&
  operation.getContext().endPoint === EndPointContext.Stock
    ? inTurn(forward(operation))
    : forward(operation),
);
