import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useContacts } from '@/core/contacts';
import { useLazyWQuery } from '@/core/graphql';
import { useDisclosure, useSending } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { showApiError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { docsIn, readStateOf } from '@/core/utils';
import { GET_GROUPS_BY_USER_CONTACTS, type FriendsGroup } from '../../api/friends';
import { useJoining } from '../../logic/useJoining';

/** The groups of friends in a campaign, found by the phone book. */
export const useFriendsGroups = () => {
  const { campaignPid = '', campaignName = '' } = useRouteParams('GSGroupFriendsSelectionScreen');
  const logEvent = useLogEvent();
  const [groups, setGroups] = useState<FriendsGroup[]>();
  const [isReading, setIsReading] = useState(true);
  const [chosen, setChosen] = useState<FriendsGroup>();
  const noneFound = useDisclosure();
  const question = useDisclosure();
  const joining = useJoining();
  const [readGroups] = useLazyWQuery(GET_GROUPS_BY_USER_CONTACTS, { onError: showApiError });

  const find = async (phones: string[]) => {
    setIsReading(true);
    const { data } = await readGroups({ variables: { phoneNumbers: phones, campaignPid } });
    setIsReading(false);
    const found = docsIn(data?.gs_groups_by_user_contacts);
    if (!found) return;
    setGroups(found);
    if (found.length === 0) return noneFound.onShow();
    logEvent('receive_group_search_result', {
      campaign_id: campaignPid,
      campaign_name: campaignName,
      total_groups_found: found.length,
    });
  };
  const { phoneNumbers, getContacts } = useContacts({
    onCompleted: (phones) => void find(phones),
    onPermissionDenied: () => {
      setGroups([]);
      setIsReading(false);
    },
  });
  useEffect(() => void getContacts(), [getContacts]);

  useFocusEffect(
    useCallback(() => {
      logEvent('start_create_group', { campaign_id: campaignPid, campaign_name: campaignName });
    }, [logEvent, campaignPid, campaignName]),
  );

  const [join, isJoining] = useSending(async () => {
    question.onHide();
    return joining.join({
      groupPid: chosen?.pid ?? '',
      groupName: chosen?.groupName ?? '',
      campaignPid,
      campaignName,
      method: 'direct',
    });
  });

  return {
    groups,
    state: readStateOf(groups, isReading),
    isReading,
    /** Not while the phone book is still being sent: without its numbers nobody is found. */
    findAgain: () => void (isReading || find(phoneNumbers)),
    noneFound,
    question,
    chosen,
    choose: (group: FriendsGroup) => {
      setChosen(group);
      question.onShow();
    },
    join,
    isJoining,
    explanation: joining.explanation,
    createGroup: () => {
      noneFound.onHide();
      navigate('GSCreateGroupScreen', {
        isCreate: true,
        campaign_id: campaignPid,
        campaign_name: campaignName,
      });
    },
  };
};
