import type { DeviceContact } from '@/core/contacts';
import { t } from '@/core/texts';
import { foldText, isPhoneNumber, readPhoneNumber } from '@/core/utils';

const wordsOf = (text: string) => foldText(text).split(' ');

/**
 * The contacts of whom any word of the search is a part, with or without accents. A phone number that nobody has is
 * offered itself.
 */
export const searchContacts = (name: string, contacts: DeviceContact[]): DeviceContact[] => {
  const wanted = wordsOf(name);
  const found = contacts.filter((contact) => {
    const places = [...wordsOf(contact.name), contact.phone, readPhoneNumber(contact.phone)];
    return wanted.some((word) => places.some((place) => place.includes(word)));
  });
  return !found.length && isPhoneNumber(name) ? [{ name, phone: name }] : found;
};

/** The digits of a phone number, with a 0 in place of the country's code. */
export const convertToNumberString = (phone: string) =>
  readPhoneNumber(phone) || phone.replace(/\D/g, '').replace(/^84/, '0');

/** What a gift holds, by its `type`. */
export const mapProductTypeToName = (type: string) => (type === 'FS' ? t('gift_product.fs') : type);
