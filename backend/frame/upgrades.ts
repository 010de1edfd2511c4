// What an older back end has kept is carried over to the forms of today. Whoever gives the records of a state another form
// or another name adds a step to the end of the list; `upgrades.test.ts` opens what older ones have kept.
import { types } from 'node:util';
import type { Customer } from './customer.ts';
import { sha256 } from './secrets.ts';
import { DAY, midnight } from './workingDays.ts';

interface Kept {
  /** By the names of `defineState`. */
  states: Map<string, any>;
  customers: Map<string, Customer>;
  now: number;
}

/** The first one also meets what is newer than it, since nobody counted steps before. */
export const UPGRADES: readonly ((kept: Kept) => void)[] = [
  ({ states, customers, now }) => {
    // Codes that were sent are over within minutes.
    if (types.isMap(states.get('identity.codes'))) states.delete('identity.codes');
    for (const name of ['identity.sentCodes', 'wallet.codes', 'wallet.sentCodes']) states.delete(name);

    const older = states.get('fund-partner');
    const books = states.get('fund-partner.books');
    if (older) {
      // The partner did not keep the bank account of a registration by itself.
      for (const account of older.accounts.values())
        account.bank ??= customers.get(account.customerId)?.bank_info ?? null;
      states.set('fund-partner.books', {
        ...older,
        ...books,
        accounts: new Map([...older.accounts, ...(books?.accounts ?? [])]),
        holdings: [...older.holdings, ...(books?.holdings ?? [])],
        orders: [...older.orders, ...(books?.orders ?? [])],
      });
      states.delete('fund-partner');
    }

    const feedback = states.get('profile.feedback');
    if (feedback && !states.has('profile.feedbacks'))
      states.set('profile.feedbacks', { open: new Map(), received: feedback.received });
    states.delete('profile.feedback');

    // Requests that have done something are forgotten after a while.
    for (const name of ['answeredOnce', 'signatures']) {
      const ids = states.get(name);
      const keyOf = (id: string) => (name === 'signatures' ? id : sha256(id));
      if (types.isSet(ids))
        states.set(name, new Map([...(ids as Set<string>)].map((id) => [keyOf(id), now])));
    }
  },
  ({ states }) => {
    // Whoever has been promised a reward for a friend gets it, though friends now have to be verified. It came after a week.
    for (const referral of states.get('referral.referrals')?.values() ?? []) {
      const { dueAt } = referral.toReferrer[0];
      if (dueAt !== undefined) referral.investedAt ??= dueAt - 7 * DAY;
    }
  },
  ({ customers }) => {
    // An e-mail address could stand in place of a phone number, and the other way round.
    const isAddress = (contact: string) => contact.includes('@');
    for (const customer of customers.values()) {
      const { phone, email, verified_phone, verified_email, earlier_phones, typed_phones } = customer;
      const known = [
        { contact: phone, isProven: verified_phone },
        { contact: email, isProven: verified_email },
      ].flatMap(({ contact, isProven }) => (contact ? { contact, isProven } : []));
      const number = known.find(({ contact }) => !isAddress(contact));
      const addresses = known.filter(({ contact }) => isAddress(contact)).toReversed();
      const address = addresses.find(({ isProven }) => isProven) ?? addresses[0];
      Object.assign(customer, {
        // Whoever has none is asked for one.
        phone: number?.contact ?? null,
        verified_phone: number?.isProven ?? false,
        email: address?.contact ?? null,
        verified_email: address?.isProven ?? false,
        earlier_phones: earlier_phones?.filter((one) => !isAddress(one)),
        typed_phones: typed_phones?.filter((one) => !isAddress(one)),
      });
    }
  },
  ({ customers }) => {
    // Two could have the same number at the bank: whoever has the phone number now has it.
    const all = [...customers.values()];
    const owned = new Set(all.flatMap(({ phone, verified_phone }) => (verified_phone && phone) || []));
    for (const customer of all) {
      const { earlier_phones = [], typed_phones = [] } = customer;
      const lost = earlier_phones.filter((one) => one !== customer.phone && owned.has(one));
      if (lost.length)
        Object.assign(customer, {
          earlier_phones: earlier_phones.filter((one) => !lost.includes(one)),
          typed_phones: [...lost, ...typed_phones],
        });
    }
  },
  ({ states, customers, now }) => {
    // A wallet's account, its transactions and its bank accounts were found by the phone number at which it was opened.
    const { accounts = new Map(), transactions = [] } = states.get('wallet.records') ?? {};
    for (const phone of states.get('wallet.people')?.banks.keys() ?? []) {
      const pid = `wallet-account-${accounts.size + 1}`;
      if (!accounts.has(phone)) accounts.set(phone, { pid, phone, earning: 0, day: midnight(now) });
    }
    for (const one of accounts.values()) one.name = one.phone;
    for (const one of transactions) one.account = one.phone;
    // Nobody noted whose they are: what came before a customer had a new number follows them there now.
    for (const { id, kyc, created_at, earlier_phones: [before] = [] } of customers.values()) {
      const changedAt = states.get('identity.newContacts')?.get(`${id} phone`) ?? 0;
      const orders = transactions.filter(
        (one: any) => one.account === before && one.description !== 'INTEREST',
      );
      // Somebody else's stays where it is: whoever had hardly come may have read one code there, and others may have paid since.
      const hadSettled = Date.parse(created_at) + 30 * DAY <= changedAt;
      const isTheirs = hadSettled && orders.length && orders.every((one: any) => one.createdAt < changedAt);
      if (kyc?.status === 'approved' && isTheirs) accounts.get(before).ownerId = id;
    }
  },
  ({ customers }) => {
    // Customers who had only typed a phone number in were shown its number at the bank, too, and may still pay there.
    for (const customer of customers.values()) {
      const { phone, verified_phone, typed_phones = [] } = customer;
      if (phone && !verified_phone) customer.typed_phones = [phone, ...typed_phones];
    }
  },
  ({ states, now }) => {
    // A wallet that had followed its owner to a new number paid to any bank account. It keeps those that it has.
    for (const account of states.get('wallet.records')?.accounts.values() ?? []) {
      const { pid, name, phone, nextPhone, ownerId } = account;
      const hasFollowed = nextPhone === phone || (name !== pid && name !== phone);
      const banks = [...(states.get('wallet.people')?.banks.get(name) ?? [])];
      if (ownerId && hasFollowed) account.followed = { ownerId, banks, until: now + 30 * DAY };
    }
  },
];

/** Throws when something can't be carried over, or was kept by a newer back end. */
export const upgrade = (kept: Kept, steps: number) => {
  if (steps > UPGRADES.length) throw new Error('a newer version has kept this');
  for (const step of UPGRADES.slice(steps)) step(kept);
};
