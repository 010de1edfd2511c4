import { useEffect, useState } from 'react';
import {
  allowsContacts,
  GET_USER_CONTACTS,
  requestContactsPermission,
  useContacts,
  useHasPhoneBook,
} from '@/core/contacts';
import { usePaginatedList } from '@/core/hooks';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { updateContactsPermission } from '@/core/state/slices/gs';
import { t } from '@/core/texts';
import { showToast } from '@/core/toast';
import { useLatest } from '@/core/utils';
import { useSearch } from '../../logic/useSearch';

/** The friends in the phone book who can be invited with a new group, up to `most` of them. */
export const useFriends = (most: number) => {
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector(({ gs }) => gs.isAllowedContact);
  const hasPhoneBook = useHasPhoneBook();
  const [search, setSearch] = useSearch();
  const [picked, setPicked] = useState<string[]>([]);
  const { phoneNumbers, getContacts } = useContacts();
  const pages = usePaginatedList(GET_USER_CONTACTS, {
    loadOnMount: false,
    about: search,
    parseVariables: (page, limit) => ({ input: { page, limit, filter: { is_mavelo_user: true, search } } }),
    parseData: ({ get_user_contacts }) => get_user_contacts,
  });

  useEffect(() => {
    if (isAllowed) void getContacts();
  }, [isAllowed, getContacts]);
  const latest = useLatest(pages.loadFirstTime);
  useEffect(() => {
    if (isAllowed) void latest.current();
  }, [isAllowed, search, phoneNumbers, latest]);

  const pick = (phone: string) => {
    if (picked.includes(phone)) setPicked(picked.filter((one) => one !== phone));
    else if (picked.length < most) setPicked([...picked, phone]);
    else showToast(t('create_group.enough_friends', { count: most }));
  };

  const allow = () =>
    void requestContactsPermission({
      onGranted: (status) => dispatch(updateContactsPermission({ isAllowedContact: allowsContacts(status) })),
    });

  return { pages, hasPhoneBook, isAllowed, allow, setSearch, picked, pick, most };
};
