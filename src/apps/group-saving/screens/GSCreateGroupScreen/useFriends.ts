import { useEffect, useLayoutEffect, useState } from 'react';
import {
  allowsContacts,
  GET_USER_CONTACTS,
  requestContactsPermission,
  useHasPhoneBook,
} from '@/core/contacts';
import { usePaginatedList } from '@/core/hooks';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { updateContactsPermission } from '@/core/state/slices/gs';
import { t } from '@/core/texts';
import { showToast } from '@/core/toast';
import { useLatest } from '@/core/utils';
import { usePhoneBook } from '../../logic/usePhoneBook';
import { useSearch } from '../../logic/useSearch';

/** The friends in the phone book who can be invited with a new group, up to `most` of them; no other group asks for them. */
export const useFriends = (most: number, isNewGroup: boolean) => {
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector(({ gs }) => gs.isAllowedContact);
  const isWanted = isNewGroup && isAllowed;
  const hasPhoneBook = useHasPhoneBook();
  const [search, setSearch] = useSearch();
  const [picked, setPicked] = useState<string[]>([]);
  const { send, heed, state } = usePhoneBook();
  const pages = usePaginatedList(GET_USER_CONTACTS, {
    loadOnMount: false,
    about: search,
    parseVariables: (page, limit) => ({ input: { page, limit, filter: { is_mavelo_user: true, search } } }),
    parseData: ({ get_user_contacts }) => get_user_contacts,
  });

  useEffect(() => {
    if (isWanted) void send();
  }, [isWanted, send]);
  const latest = useLatest(pages.loadFirstTime);
  // Before the screen is drawn, which would say that nobody has been found.
  useLayoutEffect(() => {
    if (isWanted) void latest.current();
  }, [isWanted, search, state, latest]);

  const pick = (phone: string) => {
    if (picked.includes(phone)) setPicked(picked.filter((one) => one !== phone));
    else if (picked.length < most) setPicked([...picked, phone]);
    else showToast(t('create_group.enough_friends', { count: most }));
  };

  const allow = () =>
    void requestContactsPermission({
      onGranted: (status) => dispatch(updateContactsPermission({ isAllowedContact: allowsContacts(status) })),
    });

  return {
    pages: heed(pages),
    hasPhoneBook,
    isAllowed,
    allow,
    isSearching: !!search,
    setSearch,
    picked,
    pick,
    most,
  };
};
