// A wallet is found by its phone number, and numbers change hands. What belongs to a customer of the main app follows them
// to their new number: whoever has the old one by then finds a wallet of their own.
import type { Customer } from '../frame/customer.ts';
import { defineState, type Store } from '../frame/store.ts';
import { findCustomer, hasLeft } from '../identity/accounts.ts';
import { sendMessage } from '../identity/messages.ts';
import { balanceOf, move } from '../ledger/ledger.ts';
import { languageOf } from '../notifications/notify.ts';
import { keepBank, ownBanks, rememberWallet, takeBanks, withBanks } from './people.ts';
import { ledgerOf, walletRecords } from './records.ts';
import { endSessions, signedIn } from './sessions.ts';

/** The app's customers who have a wallet, by its number. */
const ownersOf = defineState('wallet.owners', () => new Map<string, string>());

/** Whoever has proved a number has its wallet. */
const noteOwners = (store: Store) => {
  const owners = ownersOf(store);
  const numbers = [...walletRecords(store).accounts.keys(), ...withBanks(store), ...signedIn(store)];
  for (const phone of new Set(numbers)) {
    const known = owners.get(phone);
    if (known !== undefined && !hasLeft(store, known)) continue;
    const owner = findCustomer(store, phone);
    if (owner) owners.set(phone, owner.id);
    else owners.delete(phone);
  }
};

/** Takes everything out of a number's wallet. The answer puts it into another one, beside what is there. */
const takeOut = (store: Store, phone: string) => {
  const { accounts, transactions } = walletRecords(store);
  const account = accounts.get(phone);
  const own = transactions.filter((one) => one.phone === phone);
  const banks = takeBanks(store, phone);
  const money = Object.values(ledgerOf).map((accountOf) => ({
    accountOf,
    amount: balanceOf(store, accountOf(phone)),
  }));
  accounts.delete(phone);
  endSessions(store, phone);
  return (next: string) => {
    for (const one of own) one.phone = next;
    for (const { accountOf, amount } of money)
      move(store, { from: accountOf(phone), to: accountOf(next), amount, memo: 'new phone number' });
    const known = ownBanks(store, next).map(({ accountNumber }) => accountNumber);
    for (const bank of banks) if (!known.includes(bank.accountNumber)) keepBank(store, next, bank);
    if (!account) return false;
    rememberWallet(store, next);
    const earning = account.earning + (accounts.get(next)?.earning ?? 0);
    accounts.set(next, Object.assign(account, { phone: next, earning }));
    return true;
  };
};

const tellOf = (store: Store, { id }: Customer, phone: string) =>
  sendMessage(
    store,
    phone,
    languageOf(store, id) === 'en'
      ? 'Mavelo: the balance of your wallet has moved to this number with you. Sign in to the wallet with it from now on.'
      : 'Mavelo: số dư trong ví của bạn đã theo bạn sang số này. Từ nay, hãy đăng nhập ví bằng số này.',
  );

/** Call it when all interest is paid: accounts that become one count the same days. */
export const followOwners = (store: Store) => {
  noteOwners(store);
  const owners = ownersOf(store);
  const moved = [...owners].flatMap(([phone, id]) => {
    const customer = store.customers.get(id);
    const next = customer?.verified_phone && customer.phone;
    return next && next !== phone ? { customer, phone, next } : [];
  });
  // All leave before anybody comes: a number may pass from one of them to another.
  const taken = moved.map((one) => ({ ...one, putInto: takeOut(store, one.phone) }));
  for (const { phone } of moved) owners.delete(phone);
  for (const { customer, next, putInto } of taken) {
    owners.set(next, customer.id);
    if (putInto(next)) tellOf(store, customer, next);
  }
};
