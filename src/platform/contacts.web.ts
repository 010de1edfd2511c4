import type { ReadContacts } from './contacts';

export const readContacts: ReadContacts = async () => {
  throw new Error('A browser has no phone book.');
};
