import { readContacts, type PhoneContact } from '@/platform/contacts';

export interface DeviceContact {
  name: string;
  phone: string;
}

const nameOf = ({ name, givenName, middleName, familyName }: PhoneContact) =>
  name || [givenName, middleName, familyName].map((part) => part ?? '').join(' ');

/** Everybody in the phone book who has a number, by their first one; nobody when it can't be read. */
export const getContactsFromDevice = async (): Promise<DeviceContact[]> => {
  try {
    return (await readContacts()).flatMap((contact) => {
      const [phone] = contact.phoneNumbers;
      return phone ? { name: nameOf(contact), phone: phone.replace(/\s/g, '') } : [];
    });
  } catch {
    return [];
  }
};
