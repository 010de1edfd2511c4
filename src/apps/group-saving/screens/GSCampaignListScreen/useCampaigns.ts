import { useEffect } from 'react';
import {
  findWayToCampaign,
  getActiveCampaigns,
  getUpcomingCampaigns,
  type GSCampaign,
} from '@/core/group-saving';
import { useFocusedRead, useSending } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { showFailure } from '@/core/toast';
import { readStateOf } from '@/core/utils';

/** The campaigns that are open and those to come; one that a link names opens by itself. */
export const useCampaigns = () => {
  const { campaignPid } = useRouteParams('GSCampaignListScreen');
  const { data, state, ...reading } = useFocusedRead(async () => {
    const [active, upcoming] = await Promise.all([getActiveCampaigns(), getUpcomingCampaigns()]);
    return active || upcoming ? { active, upcoming } : undefined;
  });
  const active = data?.active;
  const isRead = !!active;
  const [open] = useSending((campaign?: GSCampaign) => findWayToCampaign(campaign).catch(showFailure));

  useEffect(() => {
    const named = campaignPid ? active?.find(({ pid }) => pid === campaignPid) : undefined;
    void open(named);
    // Once: whoever comes back from it stays here.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, [campaignPid, isRead]);

  return {
    active,
    activeState: readStateOf(active, state === 'loading'),
    upcoming: data?.upcoming ?? [],
    ...reading,
  };
};
