import { useRef, useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { sharedAnswer } from '@/core/utils';
import { readContacts } from '@/platform/contacts';
import { usePhoneRegistered } from '../api/contacts';
import { phoneOf, unregisteredOf, withPhone } from './contacts';

/** The people in the phone book who could be invited. All numbers are sent for it, so once is enough for a screen. */
export const useUnregisteredContacts = () => {
  const { checkRegisteredPhones } = usePhoneRegistered();
  const find = async () => {
    const known = withPhone(await readContacts());
    const customers = await checkRegisteredPhones(known.map(phoneOf));
    // Without an answer everybody would look like somebody to invite.
    const phones = customers?.map((customer) => customer?.phone);
    return phones && unregisteredOf(known, phones);
  };
  const [findOnce] = useState(() => sharedAnswer(find));
  const found = useRef<Awaited<ReturnType<typeof find>>>(undefined);
  return useFocusedRead(async () => (found.current ??= await findOnce()));
};
