import { savedFor } from '../bank/unasked.ts';
import { defineDomain } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { balanceOf } from '../ledger/ledger.ts';
import { serveCertificate } from './certificate.ts';
import { endedPlans, INSURERS } from './plans.ts';
import {
  accountOf,
  allPolicies,
  awaitedTransfers,
  followPolicies,
  heldByInsurers,
  paymentStatusOf,
  policiesOf,
  statusOf,
} from './policies.ts';
import { resolvers } from './resolvers.ts';

export const insurance = defineDomain({
  resolvers: { stock: resolvers },
  routes: { '/certificates/': serveCertificate },
  catchUp: followPolicies,
  awaits: awaitedTransfers,
  owns: (store) => allPolicies(store).map((policy) => savedFor(store, policy)),
  holds: heldByInsurers,
  controls: (store: Store) => ({
    /** A customer's policies with their payments, as the back end keeps them. */
    policies: ({ customerId }: { customerId: string }) =>
      policiesOf(store, customerId).map((policy) => ({
        ...policy,
        status: statusOf(store, policy),
        payment: paymentStatusOf(policy),
      })),
    /** What all customers have paid to the insurers. */
    premiums: () => INSURERS.reduce((sum, { id }) => sum + balanceOf(store, accountOf(id)), 0),
    /** From now on the plan is sold no more. */
    endPlan: ({ planId }: { planId: string }) => void endedPlans(store).add(planId),
  }),
});
