import { useCallback, useRef, useState } from 'react';
import { useContacts } from '@/core/contacts';
import type { usePaginatedList } from '@/core/hooks';
import type { ReadState } from '@/core/utils';

type Pages = Omit<ReturnType<typeof usePaginatedList>, 'data'> & { data?: { docs: readonly unknown[] } };

/** The phone book on its way to the server, which finds friends in it. */
export const usePhoneBook = () => {
  const [state, setState] = useState<ReadState>('loading');
  const isLost = useRef(false);
  const { phoneNumbers, getContacts } = useContacts({
    onError: () => {
      isLost.current = true;
    },
  });
  const send = useCallback(async () => {
    isLost.current = false;
    setState('loading');
    await getContacts();
    setState(isLost.current ? 'failed' : 'read');
  }, [getContacts]);

  const stateOf = (pages: Pages): ReadState => {
    if (pages.data?.docs.length) return pages.state;
    if (state === 'loading' || pages.firstTimeLoading) return 'loading';
    return state === 'failed' ? 'failed' : pages.state;
  };

  /**
   * A list of friends. Those whom the server knows from before stand there without the phone book, too, but only with it
   * there may be none: when it got lost, it is sent again with the next question.
   */
  const heed = <List extends Pages>(pages: List): List => ({
    ...pages,
    state: stateOf(pages),
    loadFirstTime: state === 'failed' ? send : pages.loadFirstTime,
    refresh: async () => {
      if (state === 'loading') return;
      if (state === 'failed') void send();
      await pages.refresh();
    },
  });

  return { phoneNumbers, state, send, heed };
};
