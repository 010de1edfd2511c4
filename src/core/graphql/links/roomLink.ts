import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { Kind, OperationTypeNode, type DocumentNode } from 'graphql';
import { finalize, Observable, type Subscription } from 'rxjs';
import { hasFewConnections } from '@/platform/connections';
import { EndPointContext } from '../constants';

/** How many questions may be on their way, to all partners and to one. */
interface Room {
  all: number;
  each: number;
}

/** The PIN's check needs a connection, and a partner that is silent leaves one to the others. */
const ON_THE_WAY_IN: Room = { all: 2, each: 1 };

/** A browser has six connections to a server. Two follow what changes, and one is for our own answers. */
const FEW: Room = { all: 3, each: 2 };
const ENOUGH: Room = { all: Infinity, each: Infinity };

interface Question {
  partner: string;
  begin: () => void;
}

let room = ENOUGH;
const underWay: Question[] = [];
const waiting = new Set<Question>();

const hasRoom = ({ partner }: Question) =>
  underWay.length < room.all && underWay.filter((one) => one.partner === partner).length < room.each;

const beginNext = () => {
  for (const question of waiting) {
    if (!hasRoom(question)) continue;
    waiting.delete(question);
    underWay.push(question);
    question.begin();
  }
};

const inTurn = (partner: string, answer: Observable<ApolloLink.Result>) =>
  new Observable<ApolloLink.Result>((observer) => {
    let running: Subscription | undefined;
    const end = () => {
      underWay.splice(underWay.indexOf(question), 1);
      beginNext();
    };
    const question: Question = {
      partner,
      begin: () => {
        running = answer.pipe(finalize(end)).subscribe(observer);
      },
    };
    waiting.add(question);
    beginNext();
    return () => {
      waiting.delete(question);
      running?.unsubscribe();
    };
  });

/** Fields begin with the name of the partner that knows the answer: `savings_account`, `mf_partner`. */
const partnerIn = (query: DocumentNode) => {
  const [field] = getMainDefinition(query).selectionSet.selections;
  return field?.kind === Kind.FIELD ? field.name.value.split('_', 1)[0]! : '';
};

/** From the sign-in until the customer is through, partners' answers leave room for what leads in. */
export const keepRoom = (isOnTheWayIn: boolean) => {
  room = isOnTheWayIn ? ON_THE_WAY_IN : hasFewConnections ? FEW : ENOUGH;
  beginNext();
};

/**
 * The server behind which the partners stand may take half a minute to answer. What is asked of it goes out a few at a
 * time where it would hold up everything else: neither our own answers nor those of the other partners wait for a silent
 * one.
 */
export const roomLink = new ApolloLink((operation, forward) =>
  operation.operationType === OperationTypeNode.QUERY &&
  operation.getContext().endPoint === EndPointContext.Stock
    ? inTurn(partnerIn(operation.query), forward(operation))
    : forward(operation),
);
