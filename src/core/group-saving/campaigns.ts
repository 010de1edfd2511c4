import { appGraphql, client, type ResultOf, type VariablesOf } from '../graphql';
import { navigate } from '../navigation';
import { showApiError } from '../toast';
import { logEvent } from '../tracking';
import { serverNow } from '../utils';

const QUERY_GS_CAMPAIGNS = appGraphql(`
  query ($filter: GetGSGroupFilterInput, $page: Int, $limit: Int) {
    gs_campaigns(
      input: {
        page: $page
        limit: $limit
        filter: $filter
        sort: { sortBy: "groupCreationEndDate", orderBy: "ASC" }
      }
    ) {
      total
      docs {
        pid
        groupSize
        estimateGroupCount
        name
        image
        landingPage
        groupCreationStartDate
        groupCreationEndDate
      }
    }
  }
`);

const GET_AVAILABLE_GROUPS_BY_CAMPAIGN_ID = appGraphql(`
  query ($campaignPid: String) {
    gs_groups_by_user(input: { limit: 20, page: 1, filter: { campaignPid: $campaignPid } }) {
      docs {
        pid
        name
        status
      }
    }
  }
`);

/** A campaign as its card shows it. */
export type GSCampaign = NonNullable<
  NonNullable<ResultOf<typeof QUERY_GS_CAMPAIGNS>['gs_campaigns']>['docs']
>[number];

type Filter = VariablesOf<typeof QUERY_GS_CAMPAIGNS>['filter'];

/** Nothing when they could not be read; a refusal of the server is told. */
const getCampaigns = async (filter: Filter): Promise<GSCampaign[] | undefined> => {
  try {
    const { data } = await client.query({
      query: QUERY_GS_CAMPAIGNS,
      variables: { page: 1, limit: 20, filter },
    });
    return data?.gs_campaigns?.docs ?? [];
  } catch (error) {
    showApiError(error);
    return undefined;
  }
};

const now = () => new Date(serverNow()).toISOString();

/** The campaigns in which a group can be formed at this moment. */
export const getActiveCampaigns = () =>
  getCampaigns({
    statuses: ['new'],
    groupCreationEndDateFromDate: now(),
    groupCreationStartDateToDate: now(),
  });

/** Those that open later. */
export const getUpcomingCampaigns = () =>
  getCampaigns({ statuses: ['new'], groupCreationStartDateFromDate: now() });

/** The customer's own groups in a campaign. Rejects when they can't be read. */
export const getGroupByUser = async (campaignPid: string) => {
  const { data } = await client.query({
    query: GET_AVAILABLE_GROUPS_BY_CAMPAIGN_ID,
    variables: { campaignPid },
  });
  return data?.gs_groups_by_user?.docs ?? [];
};

/** The way to the customer's own group in a campaign, or to what it offers. Rejects when nobody knows which. */
export const findWayToCampaign = async (campaign: GSCampaign | undefined) => {
  if (!campaign?.pid) return undefined;
  const { pid, name, image } = campaign;
  const groups = await getGroupByUser(pid);
  logEvent('view_campaign', {
    campaign_id: pid,
    campaign_name: name ?? '',
    user_joined: groups.length > 0,
  });
  const own = groups.find(({ status }) => status === 'active' || status === 'new');
  const groupPid = own?.pid;
  if (groupPid)
    return () =>
      navigate(own.status === 'active' ? 'GSActiveGroupDetailsScreen' : 'GSDetailScreen', { groupPid });
  return () =>
    navigate('GSLandingPageScreen', {
      showNextButton: true,
      campaignPid: pid,
      campaignImage: image ?? '',
      campaignName: name ?? '',
    });
};
