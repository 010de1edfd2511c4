// A customer's way to a first stock, as the app leads along it.
import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { defineState } from '../../frame/store.ts';
import { stepsOf } from '../gifts/rewards.ts';

/** Customers who were told that they have arrived. */
const arrived = defineState('stocks.firstSteps', () => new Set<string>());

/**
 * The id is derived from the customer's own, so every call gives the same one. The deposit and
 * first order come from stepsOf, and only the walk-through is remembered here.
 */
const userState = (context: Context) => {
  const customer = callerOf(context);
  const taken = stepsOf(context.store, customer);
  return {
    id: `steps-${customer.id}`,
    user_id: customer.id,
    has_completed_walk_through: arrived(context.store).has(customer.id),
    has_deposit: taken.FRS_DEPOSIT,
    has_place_buying_order: taken.BUY_FRS_STOCK,
    created_at: null,
    updated_at: null,
  };
};

export const firstSteps: Resolvers<'frs-stock'> = {
  UserStateResult: {
    __resolveType: (answer) => ('id' in answer ? 'UserState' : 'UserStateNotFoundError'),
  },
  Query: { user_state: (_, __, context) => userState(context) },
  Mutation: {
    complete_walk_through: (_, __, context) => {
      // The customer has to be added before userState reads the set, or the answer would still say
      // false. A repeated call changes nothing, as a Set keeps an id once.
      arrived(context.store).add(callerOf(context).id);
      return { status: 'success', error_message: null, user_state: userState(context) };
    },
  },
};
