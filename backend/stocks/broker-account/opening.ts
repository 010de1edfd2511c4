// What the broker does with an application, from the identity check to the open account.
import { randomDigits, randomToken } from '../../frame/secrets.ts';
import type { Customer } from '../../frame/customer.ts';
import { hasActed } from '../../frame/outside.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { provenEmail } from '../../identity/accounts.ts';
import { sendMessage } from '../../identity/messages.ts';
import { languageOf, notify } from '../../notifications/notify.ts';
import { openAccount } from '../trading/accounts.ts';
import {
  allApplications,
  applicationOf,
  type BrokerApplication,
  type EkycStatus,
} from '../trading/brokerApplications.ts';
import { accountOf } from '../trading/records.ts';

export const PREFIX = '/partner/broker';
const PORTFOLIO = 'stock-portfolio/WS';
/** Whoever opened the page in a browser of its own may still be there; after that a clerk calls. */
const CALLS_AFTER: Partial<Record<EkycStatus, number>> = { MANUAL: 10, MANUAL_SUPPORT: 10, MANUAL_IOS: 300 };

/** Whom the broker doesn't want, by customer: for tests. */
const refusedOf = defineState('broker-account.refused', () => new Set<string>());

export const refuseCustomer = (store: Store, customerId: string) => void refusedOf(store).add(customerId);

/** Letters open a contract: they go where the customer has proved to be reached. */
export const letterBox = (customer: Customer) => provenEmail(customer) ?? customer.phone;

const write = (store: Store, { customerId }: BrokerApplication, [vi, en]: [string, string]) => {
  const to = letterBox(store.customers.get(customerId)!);
  if (to) sendMessage(store, to, languageOf(store, customerId) === 'en' ? en : vi);
};

/** The identity check has ended. Whoever has passed it gets the contract. */
export const endCheck = (store: Store, application: BrokerApplication, status: EkycStatus) => {
  application.ekyc = { status, at: store.clock.now() };
  if (status !== 'APPROVED' || application.contract) return;
  const { customerId, contract } = Object.assign(application, { contract: randomToken() });
  const link = `${store.settings.address}${PREFIX}/${languageOf(store, customerId)}/contract/${contract}`;
  write(store, application, [
    `ACBS đã xác minh danh tính của bạn. Hãy ký hợp đồng mở tài khoản tại đây: ${link}`,
    `ACBS has verified your identity. Please sign the contract for your account: ${link}`,
  ]);
};

/** The app can't see how a check ended in another browser, or that there was none. What the broker has seen itself stands. */
export const reportCheck = (store: Store, application: BrokerApplication, status: string) => {
  const isUnseen = status === 'MANUAL_IOS' || status === 'MANUAL_SUPPORT';
  const { ekyc } = application;
  if (isUnseen && (!ekyc || ekyc.status === 'REJECTED')) endCheck(store, application, status);
};

export const signContract = (application: BrokerApplication, bank: NonNullable<BrokerApplication['bank']>) =>
  void Object.assign(application, { bank, refId: application.refId ?? randomToken() });

/** The customer lets the app trade. The second signature is the first one. */
export const signAuthorisation = (store: Store, application: BrokerApplication) =>
  (application.signature ??= { ekycId: randomDigits(12), at: store.clock.now() });

export const findApplication = (store: Store, field: 'contract' | 'refId', secret: string | null) =>
  secret ? allApplications(store).find((application) => application[field] === secret) : undefined;

/** A clerk calls who could not be recognised by the pictures: Mavelo knows most of them. */
const isKnown = ({ kyc }: Customer, { holder }: BrokerApplication) =>
  kyc?.status === 'approved' &&
  (!holder || holder.toLocaleUpperCase('vi') === kyc.full_name.toLocaleUpperCase('vi'));

const open = (store: Store, customer: Customer, application: BrokerApplication) => {
  const { id } = customer;
  if (refusedOf(store).has(id)) {
    application.isRefused = true;
    return notify(store, id, 'broker_refused', { link: 'stock' });
  }
  const { number } = openAccount(store, customer, 'broker');
  notify(store, id, 'broker_opened', { link: PORTFOLIO });
  return write(store, application, [
    `ACBS đã mở tài khoản chứng khoán ${number} của bạn.`,
    `ACBS has opened your securities account ${number}.`,
  ]);
};

/** The broker's clerks call within seconds, and open accounts within three. */
export const decide = (store: Store) => {
  for (const application of allApplications(store)) {
    const { customerId, ekyc, signature, isRefused } = application;
    const customer = store.customers.get(customerId);
    if (!customer || isRefused || accountOf(store, customer, 'broker')) continue;
    const callsAfter = ekyc && CALLS_AFTER[ekyc.status];
    if (callsAfter && hasActed(store, 'broker', ekyc.at, callsAfter))
      endCheck(store, application, isKnown(customer, application) ? 'APPROVED' : 'REJECTED');
    if (signature && hasActed(store, 'broker', signature.at, 3)) open(store, customer, application);
  }
};

export const noteSeen = (store: Store, customer: Customer) => {
  const application = applicationOf(store, customer);
  if (application) application.isSeen = true;
};
