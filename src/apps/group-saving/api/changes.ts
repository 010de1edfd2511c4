// What changes a group.
import { appGraphql, client, sendOnce, useLazyWQuery, useWMutation, type ResultOf } from '@/core/graphql';

const NEW_GROUP = `
  pid
  name
  invitationUrl
  campaign {
    sharingContent
    product {
      matureInterestRate {
        interestRate
      }
    }
  }
` as const;

const CREATE_GROUP = appGraphql(`
  mutation create_gs_group($input: CreateGSGroupInput) {
    create_gs_group(input: $input) { ${NEW_GROUP} }
  }
`);

const GROUPS_OF_CAMPAIGN = appGraphql(`
  query ($campaignPid: String) {
    gs_groups_by_user(input: { limit: 20, page: 1, filter: { campaignPid: $campaignPid } }) {
      docs { ${NEW_GROUP} }
    }
  }
`);

export type NewGroup = NonNullable<ResultOf<typeof CREATE_GROUP>['create_gs_group']>;

/** Forms a group. One customer has one group in a campaign: after a lost answer it is found there. */
export const createGroup = (input: { name: string; image: string; campaignPid?: string }) =>
  sendOnce(
    async (context) => {
      const variables = { input: { ...input, description: '' } };
      const { data } = await client.mutate({ mutation: CREATE_GROUP, variables, context });
      return data?.create_gs_group;
    },
    async () => {
      const { campaignPid } = input;
      const name = input.name.trim();
      const { data } = await client.query({ query: GROUPS_OF_CAMPAIGN, variables: { campaignPid } });
      return data?.gs_groups_by_user?.docs?.find((group) => group.name === name);
    },
  );

const UPDATE_GS_GROUP = appGraphql(`
  mutation update_gs_group($input: GSUpdateGroupInput) {
    update_gs_group(input: $input) {
      pid
      message
    }
  }
`);

const UPDATE_GS_ADMIN_GROUP = appGraphql(`
  mutation update_gs_admin_group($input: GSUpdateGroupInput) {
    update_gs_group(input: $input) {
      pid
      message
    }
  }
`);

const JOIN_GROUP = appGraphql(`
  mutation ($input: AddMemberGSGroupInput!) {
    add_member_to_gs_group(input: $input) {
      pid
    }
  }
`);

const REMOVE_GS_MEMBER = appGraphql(`
  mutation kick_member_from_gs_group($input: GSKickMemberInput) {
    kick_member_from_gs_group(input: $input) {
      pid
      uid
    }
  }
`);

const SEND_GS_INVITATION = appGraphql(`
  mutation send_gs_invitation($input: SendGSInvitationInput) {
    send_gs_invitation(input: $input) {
      status
    }
  }
`);

const REMIND_INVITATION = appGraphql(`
  query ($input: GetGSInvitationInput!) {
    gs_remind_invitation(input: $input) {
      status
    }
  }
`);

// Whoever sends one of these tells the customer what became of it.
const quiet = { onError: () => undefined };

export const useUpdateGroup = () => useWMutation(UPDATE_GS_GROUP, quiet)[0];
export const useChangeAdmin = () => useWMutation(UPDATE_GS_ADMIN_GROUP, quiet)[0];
export const useJoinGroup = () => useWMutation(JOIN_GROUP, quiet)[0];
export const useRemoveMember = () => useWMutation(REMOVE_GS_MEMBER, quiet)[0];
export const useSendInvitation = () => useWMutation(SEND_GS_INVITATION, quiet)[0];
export const useRemindInvitation = () => useLazyWQuery(REMIND_INVITATION, quiet)[0];
