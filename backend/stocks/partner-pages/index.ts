// The partner securities firm's own pages, which the app shows in a web view, and the customer's main account there.
import { callerOf, type Context } from '../../frame/context.ts';
import type { Customer } from '../../frame/customer.ts';
import { defineDomain, type Resolvers } from '../../frame/domain.ts';
import { refuse, reply } from '../../frame/errors.ts';
import type { Store } from '../../frame/store.ts';
import { isAdult } from '../../identity/age.ts';
import { findStock } from '../market/stocks.ts';
import { findSubAccount } from '../partner-money/subAccounts.ts';
import { checkLogin, endLogin } from '../trading/partnerLogins.ts';
import { accountOf } from '../trading/records.ts';
import { sendFirmCode, sentFirmCode, spendFirmCode } from './codes.ts';
import {
  apply,
  awaitDecision,
  custodyCodeOf,
  decide,
  logIn,
  mainAccountOf,
  refuseCustomer,
} from './mainAccounts.ts';
import { servePages } from './serve.ts';
import { openPage, PREFIX } from './tickets.ts';

const iso = (time: number) => new Date(time).toISOString();

const toMainAccount = (store: Store, customer: Customer) => {
  const account = mainAccountOf(store, customer);
  if (!account) return null;
  return {
    id: `rodizo-${customer.id}`,
    created_at: iso(account.startedAt),
    updated_at: iso(account.changedAt),
    uid: customer.uid,
    custody_code: custodyCodeOf(store, customer),
    status: account.status,
    binding_method: account.status === 'APPROVED' ? (account.boundBy ?? 'OTP') : null,
    vsd_status: account.status === 'APPROVED' ? 'C' : null,
  };
};

/** What the firm needs before it opens an account: an adult with an identity card and a phone. */
const missing = (store: Store, { kyc, phone, verified_phone }: Customer) => {
  const invalid = (error_code: string, error_message: string) => ({ error_code, error_message });
  if (kyc?.status === 'pending' || kyc?.manual_review === 'new')
    return invalid('invalid_kyc', 'manual_review_status_must_be_success');
  if (kyc?.status !== 'approved') return invalid('invalid_kyc', 'document_not_verified');
  if (kyc.document_type === 'passport') return invalid('invalid_kyc', 'document_type_must_be_id_card');
  if (!isAdult(store, kyc.birthday)) return invalid('invalid_kyc', 'user_must_be_of_age');
  if (!phone || !verified_phone) return invalid('invalid_phone_number', 'phone_number_invalid');
  return undefined;
};

/** Refuses whoever has not linked an account, or has to log in again. */
const linkedCustomer = (context: Context) => {
  const customer = callerOf(context);
  checkLogin(context.store, customer.id);
  if (!accountOf(context.store, customer, 'normal')) refuse('account_not_found');
  return customer;
};

const NOTHING = {
  st_partner_main_account: null,
  open_account_url: null,
  error_code: null,
  error_message: null,
  step: 0,
};

const resolvers: Resolvers<'stock'> = {
  Query: {
    st_partner_main_account: (_, __, context) => toMainAccount(context.store, callerOf(context)),
    st_partner_login_webview: (_, __, context) => {
      const customer = callerOf(context);
      return custodyCodeOf(context.store, customer) ? openPage(context, customer, { page: 'login' }) : null;
    },
    st_partner_bank_account_webview: (_, __, context) =>
      openPage(context, linkedCustomer(context), { page: 'bank-accounts' }),
    st_partner_margin_product_webview: (_, __, context) => {
      const customer = linkedCustomer(context);
      // Whoever has the account already needs no page for it.
      return accountOf(context.store, customer, 'margin')
        ? null
        : openPage(context, customer, { page: 'margin' });
    },
    st_partner_order_webview: (_, { input }, context) => {
      const customer = linkedCustomer(context);
      const { sub_account_no: subAccount, symbol, action } = input;
      if (!findSubAccount(context.store, customer, subAccount)) refuse('account_not_found');
      if (action === 'SHOW') return openPage(context, customer, { page: 'open-orders', subAccount });
      const code = findStock(symbol)?.code ?? refuse('stock_not_found');
      const side = action === 'SELL' ? 'SELL' : 'BUY';
      return openPage(context, customer, { page: 'order', subAccount, code, side });
    },
  },
  Mutation: {
    st_partner_request_open_account: (_, { input }, context) => {
      const { store } = context;
      const customer = callerOf(context);
      const known = mainAccountOf(store, customer);
      const isOver = known && (known.status !== 'NEW' || known.signedAt !== undefined);
      if (isOver && !(known.status === 'REJECTED' && input.restart)) {
        awaitDecision(store, customer);
        return { ...NOTHING, st_partner_main_account: toMainAccount(store, customer) };
      }
      const problem = missing(store, customer);
      if (problem) return { ...NOTHING, ...problem };
      const { step } = apply(store, customer, !!input.restart);
      const { webview_url } = openPage(context, customer, { page: 'account' });
      return { ...NOTHING, open_account_url: webview_url, step };
    },
    st_partner_switch_to_pending_review: (_, __, context) => {
      const customer = callerOf(context);
      awaitDecision(context.store, customer);
      return toMainAccount(context.store, customer);
    },
    st_partner_send_otp: (_, { input }, context) => {
      const { store } = context;
      const customer = callerOf(context);
      const send = () => {
        // The code only goes to the phone that the firm knows.
        if (input.phone !== customer.phone) refuse('invalid_contact');
        if (!custodyCodeOf(store, customer)) refuse('account_not_found');
        return { trans_id: sendFirmCode(store, customer).id };
      };
      return reply(send, { trans_id: null });
    },
    st_partner_verify_otp: (_, { input }, context) => {
      const { store } = context;
      const customer = callerOf(context);
      const verify = () => {
        spendFirmCode(store, customer, input.otp, input.trans_id);
        logIn(store, customer, 'OTP');
        return {};
      };
      return reply(verify, {});
    },
  },
};

export const partnerPages = defineDomain({
  resolvers: { stock: resolvers },
  routes: { [PREFIX]: servePages },
  catchUp: decide,
  controls: (store: Store) => ({
    /** The code of the customer's latest login or signature there. */
    sentCode: ({ customerId }: { customerId: string }) => sentFirmCode(store, customerId),
    /** The firm won't open an account for this customer. */
    refuse: ({ customerId }: { customerId: string }) => refuseCustomer(store, customerId),
    /** The customer has to log in again. */
    endLogin: ({ customerId }: { customerId: string }) => endLogin(store, customerId),
  }),
});
