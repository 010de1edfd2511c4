import { useCallback, useState } from 'react';
import { useLatest } from '@/core/utils';
import { readContacts, type PhoneContact } from '@/platform/contacts';
import { usePhoneRegistered } from '../api/contacts';
import { phoneOf, unregisteredOf, withPhone } from './contacts';

/** The people in the phone book who could be invited. When they can't be read, the list stays as it was. */
export const useUnregisteredContacts = () => {
  const [contacts, setContacts] = useState<PhoneContact[]>([]);
  const [loading, setLoading] = useState(false);
  const latest = useLatest(usePhoneRegistered());

  const load = useCallback(async () => {
    setLoading(true);
    try {
      const known = withPhone(await readContacts());
      const customers = await latest.current.checkRegisteredPhones(known.map(phoneOf));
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
  }, [latest]);

  return { contacts, loading, load };
};
