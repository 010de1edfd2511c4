// The steps of an account opening at a partner, and what each customer has done of them.
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { defineState, type Store } from '../frame/store.ts';

/** Partners take no passport. */
export const isIdentified = ({ kyc }: Customer) =>
  kyc?.status === 'approved' && kyc.document_type?.toUpperCase() !== 'PASSPORT';

interface StepResult {
  id: string;
  status: 'SUCCESS' | 'FAILED';
  payload: string | null;
  createdAt: number;
  updatedAt: number;
}

interface Report {
  code: string;
  /** Left out when the partner shall look itself. */
  status?: string | null;
  payload?: string | null;
}

/** A step counts when it `holds`, not when the app says so. */
export const defineOpeningSteps = (
  partner: string,
  holds: Record<string, (customer: Customer, store: Store) => boolean>,
) => {
  /** By customer and step. */
  const resultsOf = defineState(`${partner}.steps`, () => new Map<string, StepResult>());
  return {
    codes: Object.keys(holds),
    resultOf: (store: Store, { id }: Customer, code: string) => resultsOf(store).get(`${id} ${code}`),
    store: (store: Store, customer: Customer, { code, status = 'SUCCESS', payload }: Report) => {
      const isSo = (Object.hasOwn(holds, code) && holds[code]) || refuse('step_not_found');
      const key = `${customer.id} ${code}`;
      const now = store.clock.now();
      const result: StepResult = {
        id: `${partner}-step-${customer.id}-${code.toLowerCase()}`,
        status: status === 'SUCCESS' && isSo(customer, store) ? 'SUCCESS' : 'FAILED',
        payload: payload ?? null,
        createdAt: resultsOf(store).get(key)?.createdAt ?? now,
        updatedAt: now,
      };
      resultsOf(store).set(key, result);
      return result;
    },
  };
};

/** A result as both partners' schemas show it. */
export const toStepResult = ({ createdAt, updatedAt, ...result }: StepResult) => ({
  ...result,
  created_at: new Date(createdAt).toISOString(),
  updated_at: new Date(updatedAt).toISOString(),
});
