import type { PhoneContact } from '@/platform/contacts';

/** The number that stands for a contact: the first one. */
export const phoneOf = ({ phoneNumbers }: PhoneContact) => phoneNumbers[0] ?? '';

export const getContactName = ({ name, givenName, familyName }: PhoneContact) =>
  name || givenName || familyName || '';

export const withPhone = (contacts: PhoneContact[]) => contacts.filter(phoneOf);

/** Those who are no customers yet, by name. */
export const unregisteredOf = (
  contacts: PhoneContact[],
  registeredPhones: Iterable<string | null | undefined>,
) => {
  const registered = new Set(registeredPhones);
  const sortName = (contact: PhoneContact) => getContactName(contact).toLowerCase();
  return contacts
    .filter((contact) => !registered.has(phoneOf(contact)))
    .toSorted((a, b) => sortName(a).localeCompare(sortName(b)));
};

export const searchContacts = (contacts: PhoneContact[], search: string) =>
  contacts.filter(
    (contact) =>
      getContactName(contact).toLowerCase().includes(search.toLowerCase()) ||
      phoneOf(contact).includes(search),
  );
