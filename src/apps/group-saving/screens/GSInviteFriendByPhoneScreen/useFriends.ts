import { useEffect, useLayoutEffect, useState } from 'react';
import { useLazyWQuery } from '@/core/graphql';
import { usePaginatedList, useReturning, useSending } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { useSendInvitation } from '../../api/changes';
import { GET_USER_REFERRABLE_CONTACTS, type ReferrableContact } from '../../api/friends';
import { usePhoneBook } from '../../logic/usePhoneBook';
import { useSearch } from '../../logic/useSearch';

const PRODUCT = 'GROUP_SAVINGS';
const BY_NAME = { contact_name: 1 };

/** The friends in the phone book: those who are invited, and those who can be. */
export const useFriends = () => {
  const route = useRouteParams('GSInviteFriendByPhoneScreen');
  const { groupPid = '', groupName = '', campaignName = '', campaignPid = '' } = route;
  const logEvent = useLogEvent();
  const sendInvitation = useSendInvitation();
  const [picked, setPicked] = useState<string[]>([]);
  const [search, setSearch, typed] = useSearch();
  const { send, ...phoneBook } = usePhoneBook();
  const ofGroup = { phoneNumbers: phoneBook.phoneNumbers, productType: PRODUCT, groupPid };

  const [invited, setInvited] = useState<ReferrableContact[]>([]);
  const [readInvited] = useLazyWQuery(GET_USER_REFERRABLE_CONTACTS);
  const pages = usePaginatedList(GET_USER_REFERRABLE_CONTACTS, {
    loadOnMount: false,
    about: search,
    parseVariables: (page, limit) => ({
      input: {
        page,
        limit,
        sort: BY_NAME,
        filter: search ? { ...ofGroup, search } : { ...ofGroup, isInvited: false, isMaveloUser: true },
      },
    }),
    parseData: ({ get_list_referrable_from_contacts }) => get_list_referrable_from_contacts,
  });

  const loadInvited = async () => {
    const filter = { ...ofGroup, isInvited: true, isMaveloUser: true };
    const input = { page: 1, limit: 100, sort: BY_NAME, filter };
    const { data } = await readInvited({ variables: { input } });
    const docs = data?.get_list_referrable_from_contacts?.docs;
    if (docs) setInvited(docs);
  };

  /** Nobody is found before the server has the phone book, or where it may not be read. */
  const isSent = phoneBook.state !== 'loading';
  useEffect(() => void send(), [send]);
  const latest = useLatest({ loadInvited, loadPages: pages.loadFirstTime });
  useEffect(() => {
    if (isSent) void latest.current.loadInvited();
  }, [isSent, latest]);
  // Before the screen is drawn, which would say that the friends could not be read.
  useLayoutEffect(() => {
    if (isSent) void latest.current.loadPages();
  }, [isSent, search, latest]);
  useReturning(() => {
    if (isSent) void loadInvited();
  });

  const [invite, isInviting] = useSending(async () => {
    const input = { groupPid, members: picked.map((phone) => ({ phone })) };
    const { data, error } = await sendInvitation({ variables: { input } });
    if (!data?.send_gs_invitation) return showFailure(error);
    logEvent('send_invite_group', {
      method: 'phone',
      group_id: groupPid,
      group_name: groupName,
      campaign_id: campaignPid,
      campaign_name: campaignName,
    });
    setPicked([]);
    setSearch('');
    return () => navigate('GSInviteFriendSuccessScreen', { groupPid });
  });

  return {
    invited,
    pages: phoneBook.heed(pages),
    loadInvited: () => void (isSent && loadInvited()),
    isSearching: !!search,
    typed,
    setSearch,
    picked,
    pick: (phone: string) =>
      setPicked(picked.includes(phone) ? picked.filter((one) => one !== phone) : [...picked, phone]),
    invite,
    isInviting,
  };
};
