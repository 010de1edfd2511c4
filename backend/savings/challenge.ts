// The question challenge: one answer a customer, before the first savings.
import { readDocument } from '../documents/index.ts';
import { callerOf } from '../frame/context.ts';
import type { Resolvers } from '../frame/domain.ts';
import { refuse, reply } from '../frame/errors.ts';
import type { Customer } from '../frame/customer.ts';
import type { Store } from '../frame/store.ts';
import { hasSavedBefore, holdsSavings } from './eligibility.ts';

interface Challenges {
  coding_challenge?: { enabled?: boolean };
}

const isOpen = (store: Store) =>
  readDocument<Challenges>(store, 'documents/configs/onboarding_challenges')?.coding_challenge?.enabled ===
  true;

/** The first answer counts. Who sends the same one again has not heard that it arrived. */
const answer = (store: Store, customer: Customer, isRight: boolean) => {
  const known = customer.completed_challenge;
  if (known === isRight) return;
  if (known !== null) refuse('challenge_answered');
  if (holdsSavings(customer) || hasSavedBefore(store, customer.id) || !isOpen(store))
    refuse('challenge_closed');
  customer.completed_challenge = isRight;
};

export const challengeResolvers: Resolvers = {
  User: {
    // Nobody is invited to it who has saved here before: it earns them nothing.
    completed_challenge: ({ id, completed_challenge }, _, { store }) =>
      completed_challenge ?? (hasSavedBefore(store, id) ? false : null),
  },
  Mutation: {
    complete_challenge: (_, { completed }, context) => {
      const customer = callerOf(context);
      return reply(() => {
        answer(context.store, customer, completed);
        return {};
      }, {});
    },
  },
};
