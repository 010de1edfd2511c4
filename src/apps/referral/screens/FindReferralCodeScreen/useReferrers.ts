import { useState } from 'react';
import { CREATE_USER_CONTACT, GET_USER_CONTACTS, getContactsFromDevice } from '@/core/contacts';
import { useWMutation } from '@/core/graphql';
import { usePaginatedList } from '@/core/hooks';
import { showApiError } from '@/core/toast';

/** The people in the phone book who can have invited the customer. */
export const useReferrers = () => {
  const [send] = useWMutation(CREATE_USER_CONTACT, { onError: showApiError });
  const [isSending, setIsSending] = useState(false);
  const pages = usePaginatedList(GET_USER_CONTACTS, {
    loadOnMount: false,
    parseVariables: (page, limit) => ({
      input: { page, limit, filter: { is_referable: true, is_mavelo_user: true } },
    }),
    parseData: ({ get_user_contacts }) => get_user_contacts,
  });

  /** The server finds them in the phone book that it is sent. */
  const load = async () => {
    setIsSending(true);
    const userContacts = await getContactsFromDevice();
    const { error } = await send({ variables: { input: { userContacts } } });
    if (!error) await pages.loadFirstTime();
    setIsSending(false);
  };

  const state = isSending && !pages.data ? ('loading' as const) : pages.state;
  return { ...pages, state, loadFirstTime: load };
};
