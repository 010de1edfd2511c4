// The savings that a partner's wallet sells to its own customers. They come in with their phone number and a code, whether
// or not they have an account of the main app.
import { SHARED_ACCOUNT } from '../bank/accounts.ts';
import { languageIn } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import { sameText } from '../frame/secrets.ts';
import type { Store } from '../frame/store.ts';
import { answerRefusal, refuseWallet } from './answers.ts';
import { phoneOfRequest, sendWalletCode, spendWalletCode } from './codes.ts';
import {
  awaitedDeposits,
  checkWithdrawal,
  depositLimits,
  endUnpaid,
  orderDeposit,
  ownedDeposits,
  payInterest,
  payWithdrawals,
  withdraw,
} from './money.ts';
import { checkBank, forgetWallet, hasWallet, keepBank, nameOf, payeeBanks, shownBanks } from './people.ts';
import { SCHEME, transactionsOf, walletRecords } from './records.ts';
import { closeWallet, openWallet, refreshWallet, walletCaller } from './sessions.ts';
import { checkSignature, doneOnce } from './signature.ts';
import { showAccounts, showScheme, showTransaction, showTransactions, type Language } from './views.ts';

const PREFIX = '/wallet/';

interface Call {
  store: Store;
  request: Request;
  /** The caller's. */
  phone: string;
  query: URLSearchParams;
  origin: string;
  language: Language;
  body: Record<string, unknown>;
}

const signIn = ({ store, request }: Omit<Call, 'phone'>) => {
  const phone = phoneOfRequest(store, 'LOGIN', request.headers.get('x-otp-request-id') ?? '');
  spendWalletCode(store, phone, 'LOGIN', request.headers);
  return hasWallet(store, phone) ? openWallet(store, phone) : refuseWallet('user_not_found', undefined, 404);
};

/** What anybody may ask for. */
const OPEN: Record<string, (call: Omit<Call, 'phone'>) => unknown> = {
  'POST otp': ({ store, request, body }) => sendWalletCode(store, request, body),
  'POST auth/login': signIn,
  'POST auth/refresh-token': ({ store, request, body }) => refreshWallet(store, request, body.refreshToken),
};

const addBank = ({ store, phone, request, body }: Call) => {
  const bank = checkBank(store, phone, body);
  spendWalletCode(store, phone, 'UPDATE_BANK_ACCOUNT', request.headers);
  keepBank(store, phone, bank);
  return { accountNumber: bank.accountNumber };
};

const takeOut = ({ store, phone, request, body }: Call) => {
  const wish = checkWithdrawal(store, phone, body);
  spendWalletCode(store, phone, 'WITHDRAW', request.headers);
  return { transaction: showTransaction(store, withdraw(store, wish)), productType: SCHEME.productType };
};

/** What the wallet's customer may ask for. */
const OWN: Record<string, (call: Call) => unknown> = {
  'POST auth/logout': ({ store, request }) => closeWallet(store, request) ?? {},
  'GET user': ({ store, phone, origin }) => ({
    fullName: nameOf(store, phone),
    bankAccounts: shownBanks(store, phone, origin),
    maintenanceModeBankTransferStatus: walletRecords(store).maintenance,
  }),
  'GET banks': ({ origin }) => ({ banks: payeeBanks(origin) }),
  'POST user/update-bank-account': addBank,
  'GET schemes': ({ language }) => ({ schemes: [showScheme(language)] }),
  'GET accounts': ({ store, phone, query, language }) => showAccounts(store, phone, query, language),
  'GET transactions': ({ store, phone, query }) => showTransactions(store, phone, query),
  'GET savings/deposit/metadata': ({ store, phone }) => depositLimits(store, phone),
  'POST savings/deposit/bank-transfer': ({ store, phone, body }) => {
    const { totalAmount, bankMemo } = orderDeposit(store, phone, body);
    return { payment: { amount: totalAmount, bankMemo } };
  },
  'GET banks/bank-deposit': ({ origin }) => {
    const { accountName, accountNumber, bankCode, bankIdNo } = SHARED_ACCOUNT;
    const bank = payeeBanks(origin).find((one) => one.bankCode === bankCode);
    return { bankDeposit: [{ accountOwner: accountName, accountNumber, bankIdNo, ...bank }] };
  },
  'GET savings/withdraw/metadata': () => ({ transactionFees: [{ transferFeeAmount: 0 }] }),
  'POST savings/withdraw/bank-transfer': takeOut,
};

/** What may change something, by its path. */
export const walletCalls = Object.keys({ ...OPEN, ...OWN }).flatMap((name) =>
  name.startsWith('POST ') ? [name.replace('POST ', '/')] : [],
);

const TRANSACTION = 'GET transactions/';

const answerOwn = (name: string, call: Call) => {
  const { store, phone, request, body } = call;
  if (name.startsWith(TRANSACTION)) {
    const found = transactionsOf(store, phone).find(({ pid }) => pid === name.slice(TRANSACTION.length));
    return found ? showTransaction(store, found) : refuseWallet('transaction_not_found', undefined, 404);
  }
  const answer = Object.hasOwn(OWN, name) ? OWN[name] : undefined;
  if (!answer) return refuseWallet('not_found', undefined, 404);
  const act = () => answer(call);
  return Object.keys(body).length ? doneOnce(store, request, { phone, body, act }) : act();
};

const readBody = async (request: Request): Promise<Record<string, unknown>> => {
  const text = await request.text();
  try {
    const body: unknown = JSON.parse(text || '{}');
    return body && typeof body === 'object' ? { ...body } : refuseWallet('validation_error');
  } catch {
    return refuseWallet('validation_error');
  }
};

const serve = async (request: Request, store: Store) => {
  const { pathname, searchParams: query, origin } = new URL(request.url);
  const name = `${request.method} ${pathname.slice(PREFIX.length)}`;
  const language = languageIn(request);
  try {
    if (!sameText(request.headers.get('x-api-key') ?? '', store.settings.walletKey))
      refuseWallet('invalid_api_key', undefined, 401);
    const body = await readBody(request);
    const isBodyless = name === 'POST auth/login' || name === 'POST auth/logout';
    if (request.method === 'POST' && !isBodyless) checkSignature(store, request, body);
    const call = { store, request, query, origin, language, body } as const;
    const answerOpen = Object.hasOwn(OPEN, name) ? OPEN[name] : undefined;
    if (answerOpen) return Response.json(answerOpen(call));
    return Response.json(answerOwn(name, { ...call, phone: walletCaller(store, request) }));
  } catch (error) {
    return answerRefusal(error);
  }
};

export const wallet = defineDomain({
  routes: { [PREFIX]: serve },
  catchUp: (store) => {
    endUnpaid(store);
    payInterest(store);
    payWithdrawals(store);
  },
  awaits: awaitedDeposits,
  owns: ownedDeposits,
  controls: (store: Store) => ({
    /** From now on the phone number has no wallet. */
    forget: ({ phone }: { phone: string }) => forgetWallet(store, phone),
    maintain: (maintenance: { deposit: boolean; withdraw: boolean }) =>
      void (walletRecords(store).maintenance = maintenance),
  }),
});
