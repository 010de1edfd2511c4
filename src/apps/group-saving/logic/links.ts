import { appGraphql, client, EndPointContext } from '@/core/graphql';
import { GroupSavingEndpoint, type Openers } from '@/core/links';
import { navigate, replaceScreen } from '@/core/navigation';
import { store } from '@/core/state';
import { logEvent } from '@/core/tracking';

const GET_LINKED_GROUP = appGraphql(`
  query ($groupPid: String!) {
    gs_group(input: { pid: $groupPid }) {
      status
      name
      balance
      extendedToGroup {
        pid
        status
      }
      autoTriggerSource
      members {
        userId
      }
      campaign {
        product {
          duration
        }
      }
    }
  }
`);

type Method = Parameters<Openers['groupSaving']>[1];

export interface GroupLink {
  groupPid: string;
  inviterUid: string;
  method: Method;
  fromQRCode?: boolean;
  referralCode: string;
}

const read = async (groupPid: string) => {
  const { data } = await client.query({
    query: GET_LINKED_GROUP,
    variables: { groupPid },
    context: { endPoint: EndPointContext.APP },
  });
  return data?.gs_group;
};

/** A group as far as its state decides which screen shows it. */
export type GroupState = Omit<NonNullable<Awaited<ReturnType<typeof read>>>, 'members'>;

/** Opens one of the customer's own groups as it stands now; answers whether there is a screen for that. */
export const openOwnGroup = (group: GroupState, groupPid: string, open: typeof replaceScreen = navigate) => {
  const { status, extendedToGroup } = group;
  if (status === 'new') open('GSDetailScreen', { groupPid });
  else if (status === 'active') open('GSActiveGroupDetailsScreen', { groupPid });
  else if (status === 'inactive')
    open('GSInactiveScreen', {
      autoTriggerSource: group.autoTriggerSource ?? '',
      groupName: group.name ?? '',
      isWaiting: !!group.balance,
      duration: group.campaign?.product?.duration ?? undefined,
      extendedToGroupPid: extendedToGroup?.pid ?? undefined,
      extendedToGroupStatus: extendedToGroup?.status ?? undefined,
    });
  else return false;
  return true;
};

/**
 * Answers what opens a group as it stands for the customer: their own by its state, any other by its invitation; nothing
 * when there is no screen for it. Rejects when it can't be read.
 */
export const handleDeepLinkGSGroup = async (link: GroupLink) => {
  const group = await read(link.groupPid);
  if (!group) return undefined;
  const userId = store.getState().user?.id;
  if (!group.members?.some((member) => member.userId === userId))
    return () => {
      navigate('GSJoinGroupByInvitationScreen', { ...link });
      return true;
    };
  return () => {
    if (group.status === 'new') logEvent('open_group_link', { action: 'accept' });
    return openOwnGroup(group, link.groupPid);
  };
};

const REFERRAL = /referral-code=([^&#]*)/;

/**
 * Answers what opens that which the parts of a link of group saving name, and tells then whether there was a screen for
 * it. A link that was shared has an empty part in front; a notification names the inviter where links have the category.
 */
export const handleGSDeepLink = async (parts: string[], method: Method, fromQRCode?: boolean) => {
  const first = method === 'direct' ? 1 : 0;
  if (parts[first] === GroupSavingEndpoint.Campaigns)
    return () => {
      navigate('GSCampaignListScreen', { campaignPid: parts[2] ?? '' });
      return true;
    };
  const groupPid = parts[first + 1] ?? '';
  const [inviterUid = '', query = ''] = (parts[method === 'notification' ? 2 : 3] ?? '').split('?');
  const referralCode = method === 'notification' ? '' : (REFERRAL.exec(query)?.[1] ?? '');
  return handleDeepLinkGSGroup({ groupPid, inviterUid, method, fromQRCode, referralCode });
};
