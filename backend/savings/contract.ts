// The service contract: without it, money that has arrived waits.
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { activateWaiting } from './orders.ts';

export const signContract = (store: Store, customer: Customer) => {
  if (customer.confirm_contract) return;
  if (customer.kyc?.status !== 'approved' && customer.kyc?.status !== 'pending') refuse('kyc_required');
  customer.confirm_contract = true;
  customer.contract_signed_at = store.clock.date().toISOString();
  customer.documents = [
    ...customer.documents,
    { url: `/contracts/${customer.id}.pdf`, created_at: customer.contract_signed_at },
  ];
  activateWaiting(store, customer);
};
