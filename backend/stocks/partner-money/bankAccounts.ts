// The bank accounts to which the partner securities firm pays. It takes over the one that the customer has confirmed in
// the app; others are named on the firm's own page.
import { Banks } from 'vietnam-qr-pay';
import type { Customer } from '../../frame/customer.ts';
import { defineState, type Store } from '../../frame/store.ts';

interface PayeeAccount {
  /** The bank's national number. */
  bankId: string;
  number: string;
  holder: string;
}

const named = defineState('partner-money.bank-accounts', () => new Map<string, PayeeAccount[]>());

const confirmedIn = ({ bank_info: bank }: Customer): PayeeAccount[] => {
  const known = Banks.find(({ shortName }) => shortName === bank?.bank_name);
  return bank?.verified && known
    ? [{ bankId: known.bin, number: bank.account_number, holder: bank.account_owner }]
    : [];
};

/** One at each bank: the firm knows an account by its bank. */
export const payeeAccountsOf = (store: Store, customer: Customer) => {
  const all = [...(named(store).get(customer.id) ?? []), ...confirmedIn(customer)];
  return all.filter(({ bankId }, index) => all.findIndex((one) => one.bankId === bankId) === index);
};

/** Takes the place of the one at the same bank. */
export const namePayeeAccount = (store: Store, { id }: Customer, account: PayeeAccount) => {
  const others = (named(store).get(id) ?? []).filter(({ bankId }) => bankId !== account.bankId);
  named(store).set(id, [...others, account]);
};

export const removePayeeAccount = (store: Store, { id }: Customer, bankId: string) =>
  void named(store).set(
    id,
    (named(store).get(id) ?? []).filter((one) => one.bankId !== bankId),
  );

export const forgetPayeeAccounts = (store: Store, customerId: string) => void named(store).delete(customerId);

export const LOGOS_FOLDER = '/rodizo/files/bank/';

/** The firm names the banks' logos by their numbers. */
export const serveLogo = (request: Request) => {
  const { origin, pathname } = new URL(request.url);
  const bank = Banks.find(({ bin }) => `${LOGOS_FOLDER}${bin}.png` === pathname);
  if (!bank) return new Response(null, { status: 404 });
  const logo = `/static/mavelo-apps-v2/bank/${encodeURIComponent(bank.shortName)}.png`;
  return new Response(null, { status: 302, headers: { location: origin + logo } });
};

export const toPayeeAccount = ({ bankId, number, holder }: PayeeAccount, subAccount: string) => {
  const bank = Banks.find(({ bin }) => bin === bankId);
  return {
    sub_account: subAccount,
    bank_name: bank?.name ?? '',
    short_bank_name: bank?.shortName ?? '',
    full_name: holder,
    bank_account: number,
    bank_id: bankId,
  };
};
