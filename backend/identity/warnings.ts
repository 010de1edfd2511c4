// Whoever holds an unlocked phone can change its owner's account. So the owner is told at once, wherever they can be reached.
import type { Customer } from '../frame/customer.ts';
import type { Store } from '../frame/store.ts';
import { languageOf, type Language } from '../notifications/notify.ts';
import { owns } from './accounts.ts';
import { sendMessage } from './messages.ts';

/** Enough of a number for whoever has changed it themselves. */
export const endOf = (number: string) => `***${number.slice(-3)}`;

/** Call it for what has changed, never for what a customer had not had before. */
export const warnOwner = (
  store: Store,
  customer: Customer,
  changed: Record<Language, string>,
  more: Record<Language, string> = { vi: '', en: '' },
) => {
  const { supportHotline } = store.settings;
  const text =
    languageOf(store, customer.id) === 'en'
      ? `Mavelo: ${changed.en}. If this wasn’t you, call ${supportHotline} now. ${more.en}`
      : `Mavelo: ${changed.vi}. Nếu không phải bạn đổi, hãy gọi ngay ${supportHotline}. ${more.vi}`;
  for (const known of [customer.phone, customer.email])
    if (known && owns(customer, known)) sendMessage(store, known, text.trim());
};
