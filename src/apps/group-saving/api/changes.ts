// What changes a group.
import { appGraphql, sentOnce, useWMutation } from '@/core/graphql';

const CREATE_GROUP = appGraphql(`
  mutation create_gs_group($input: CreateGSGroupInput) {
    create_gs_group(input: $input) {
      pid
      invitationUrl
      campaign {
        sharingContent
        product {
          matureInterestRate {
            interestRate
          }
        }
      }
    }
  }
`);

const UPDATE_GS_GROUP = appGraphql(`
  mutation update_gs_group($input: GSUpdateGroupInput) {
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

// Whoever sends one of these tells the customer what became of it.
const quiet = { onError: () => undefined };

export const useCreateGroup = () => useWMutation(CREATE_GROUP, { ...quiet, context: sentOnce() })[0];
export const useUpdateGroup = () => useWMutation(UPDATE_GS_GROUP, quiet)[0];
export const useJoinGroup = () => useWMutation(JOIN_GROUP, quiet);
export const useRemoveMember = () => useWMutation(REMOVE_GS_MEMBER, quiet)[0];
export const useSendInvitation = () => useWMutation(SEND_GS_INVITATION, quiet)[0];
