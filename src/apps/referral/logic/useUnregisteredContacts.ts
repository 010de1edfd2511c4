import { useEffect, useState } from 'react';
import { readStateOf, useLatest } from '@/core/utils';
import { readContacts, type PhoneContact } from '@/platform/contacts';
import { usePhoneRegistered } from '../api/contacts';
import { phoneOf, unregisteredOf, withPhone } from './contacts';

/** The people in the phone book who could be invited, read at once. When that fails, the list stays as it was. */
export const useUnregisteredContacts = () => {
  const [contacts, setContacts] = useState<PhoneContact[]>();
  const [loading, setLoading] = useState(true);
  const { checkRegisteredPhones } = usePhoneRegistered();

  const read = async () => {
    try {
      const known = withPhone(await readContacts());
      const customers = await checkRegisteredPhones(known.map(phoneOf));
      // Without an answer everybody would look like somebody to invite.
      if (customers)
        setContacts(
          unregisteredOf(
            known,
            customers.map((customer) => customer?.phone),
          ),
        );
    } catch {
      // The list stays.
    }
    setLoading(false);
  };
  const latest = useLatest(read);
  useEffect(() => void latest.current(), [latest]);

  const retry = () => {
    setLoading(true);
    void read();
  };
  return { contacts, state: readStateOf(contacts, loading), retry };
};
