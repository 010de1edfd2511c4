// The way to an account at the broker: the identity check there, the contract that comes by e-mail, and the signature
// that lets the app trade for the customer.
import type { Customer } from '../../frame/customer.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { accountOf } from './records.ts';

export type EkycStatus = 'APPROVED' | 'REJECTED' | 'MANUAL' | 'MANUAL_IOS' | 'MANUAL_SUPPORT';

export interface BrokerApplication {
  customerId: string;
  ekyc?: { status: EkycStatus; at: number };
  /** As it stands on the card that the broker has seen. */
  holder?: string;
  /** Opens the contract; it stands in the letter alone. */
  contract?: string;
  /** To which the broker pays. */
  bank?: { name: string; number: string };
  /** Names the signature that is still to come; there once the contract is signed. */
  refId?: string;
  signature?: { ekycId: string; at: number };
  isRefused?: boolean;
  /** The customer has seen that the account is open. */
  isSeen?: boolean;
}

const applicationsOf = defineState('stocks.broker-applications', () => new Map<string, BrokerApplication>());

export const allApplications = (store: Store) => [...applicationsOf(store).values()];

export const applicationOf = (store: Store, { id }: Pick<Customer, 'id'>) => applicationsOf(store).get(id);

/** Goes on with the application that was begun, or begins one. */
export const applyAtBroker = (store: Store, { id }: Pick<Customer, 'id'>) => {
  const application = { ...applicationsOf(store).get(id), customerId: id };
  applicationsOf(store).set(id, application);
  return application;
};

/** Whoever leaves wants no account there any more, nor letters about it. */
export const forgetApplication = (store: Store, customerId: string) =>
  void applicationsOf(store).delete(customerId);

/** Where the opening stands; nothing for whoever has neither an account nor begun to open one. */
export const openingOf = (store: Store, customer: Customer) => {
  const application = applicationOf(store, customer);
  const isOpen = !!accountOf(store, customer, 'broker');
  if (!application && !isOpen) return undefined;
  const { ekyc, refId, signature, isRefused, isSeen = false } = application ?? { isSeen: true };
  const underWay = refId ? 'PENDING' : 'NEW';
  return {
    status: isOpen ? 'APPROVED' : isRefused ? 'REJECTED' : underWay,
    ref_id: refId ?? null,
    auth_signed_status: signature || !application ? 'success' : null,
    ekyc_status: application ? (ekyc?.status ?? null) : 'APPROVED',
    is_first_approval_visit: isOpen && !isSeen,
  };
};

/** The bank account to which the broker pays: the one named to it, else the one that the app knows. */
export const brokerBankOf = (store: Store, customer: Customer) => {
  const { bank_info: known } = customer;
  return (
    applicationOf(store, customer)?.bank ??
    (known ? { name: known.bank_name, number: known.account_number } : undefined)
  );
};
