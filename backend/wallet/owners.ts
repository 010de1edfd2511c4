// What belongs to a customer of the main app opens at the phone number that they have now. Nothing moves in the books, and
// what opens there already stays beside it.
import type { Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { sendMessage } from '../identity/messages.ts';
import { hasPhoneSince, resetsFrom } from '../identity/newContacts.ts';
import { languageOf } from '../notifications/notify.ts';
import { rememberWallet } from './people.ts';
import { findKnown, ownerOf, transactionsIn, walletRecords, type WalletAccount } from './records.ts';
import { endSessions } from './sessions.ts';

/** One code is soon read on somebody else's phone, but nobody keeps their number for so long unnoticed. */
const SETTLED = 30 * DAY;

/** Whoever has the number, unless the account was there before them, and they have hardly come. */
const findOwner = (store: Store, account: WalletAccount) => {
  const customer = findKnown(store, account.phone);
  const since = customer ? hasPhoneSince(store, customer) : Infinity;
  const isOlder = () => transactionsIn(store, account).some(({ createdAt }) => createdAt < since);
  return since + SETTLED <= store.clock.now() || !isOlder() ? customer?.id : undefined;
};

const WORDS = {
  vi: 'số dư trong ví của bạn đã theo bạn sang số này. Từ nay, hãy đăng nhập ví bằng số này.',
  en: 'the balance of your wallet has moved to this number with you. Sign in to the wallet with it from now on.',
};

export const followOwners = (store: Store) => {
  const moved = new Map<string, string>();
  for (const account of walletRecords(store).accounts.values()) {
    account.ownerId = ownerOf(store, account) ?? findOwner(store, account);
    const owner = store.customers.get(account.ownerId ?? '');
    if (!owner?.phone || !owner.verified_phone || owner.phone === account.phone) continue;
    // Whoever knows a password, or holds an unlocked phone, can change the number: for a day all stays at the old one.
    if (resetsFrom(store, owner, 'phone')) continue;
    endSessions(store, account.phone);
    rememberWallet(store, owner.phone);
    account.phone = owner.phone;
    moved.set(owner.phone, WORDS[languageOf(store, owner.id)]);
  }
  for (const [phone, words] of moved) sendMessage(store, phone, `Mavelo: ${words}`);
};
