import { useCallback, useState } from 'react';
import { useWMutation } from '../graphql';
import { store } from '../state';
import { showApiError } from '../toast';
import { useLatest } from '../utils';
import { CREATE_USER_CONTACT } from './documents';
import { getContactsFromDevice } from './phoneBook';

interface Outcomes {
  /** The numbers are there also when they could not be sent. */
  onCompleted?: (phoneNumbers: string[]) => void;
  onPermissionDenied?: () => void;
  onError?: () => void;
}

/** Sends the phone book to the server, which finds the customer's friends in it. */
export const useContacts = (outcomes: Outcomes = {}) => {
  const [phoneNumbers, setPhoneNumbers] = useState<string[]>([]);
  const [loading, setLoading] = useState(false);
  const [send] = useWMutation(CREATE_USER_CONTACT, { onError: showApiError });
  const latest = useLatest({ outcomes, send });

  const getContacts = useCallback(async () => {
    if (!store.getState().gs.isAllowedContact) return latest.current.outcomes.onPermissionDenied?.();
    setLoading(true);
    const userContacts = await getContactsFromDevice();
    const { error } = await latest.current.send({ variables: { input: { userContacts } } });
    if (error) latest.current.outcomes.onError?.();
    const phones = userContacts.map(({ phone }) => phone);
    setPhoneNumbers(phones);
    setLoading(false);
    latest.current.outcomes.onCompleted?.(phones);
  }, [latest]);

  return { phoneNumbers, loading, getContacts };
};
