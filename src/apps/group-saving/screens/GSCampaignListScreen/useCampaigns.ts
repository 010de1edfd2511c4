import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import {
  findWayToCampaign,
  getActiveCampaigns,
  getUpcomingCampaigns,
  type GSCampaign,
} from '@/core/group-saving';
import { useFocusedRead, useOpening } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { readStateOf } from '@/core/utils';

/** The campaigns that are open and those to come; one that a link names opens by itself. */
export const useCampaigns = () => {
  const { campaignPid } = useRouteParams('GSCampaignListScreen');
  const navigation = useNavigation();
  const { data, state, ...reading } = useFocusedRead(async () => {
    const [active, upcoming] = await Promise.all([getActiveCampaigns(), getUpcomingCampaigns()]);
    return active || upcoming ? { active, upcoming } : undefined;
  });
  const active = data?.active;
  const [open] = useOpening(findWayToCampaign);

  const openNamed = useEffectEvent((named: GSCampaign) => {
    void open(named);
    // Whoever comes back from it stays here, until a link names it once more.
    navigation.setParams({ campaignPid: undefined });
  });
  const named = campaignPid ? active?.find(({ pid }) => pid === campaignPid) : undefined;
  useEffect(() => {
    if (named) openNamed(named);
  }, [named]);

  return {
    active,
    activeState: readStateOf(active, state === 'loading'),
    upcoming: data?.upcoming ?? [],
    ...reading,
  };
};
