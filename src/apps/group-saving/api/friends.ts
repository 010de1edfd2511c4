import { appGraphql, type ResultOf } from '@/core/graphql';

export const GET_GROUPS_BY_USER_CONTACTS = appGraphql(`
  query gs_groups_by_user_contacts($phoneNumbers: [String], $campaignPid: String) {
    gs_groups_by_user_contacts(
      input: { limit: 100, page: 1, filter: { phoneNumbers: $phoneNumbers, campaignPid: $campaignPid } }
    ) {
      docs {
        uid
        contactName
        contactPhone
        groupName
        groupImage
        pid
        avatar
        members {
          avatar
          userId
          fullName
        }
      }
    }
  }
`);

/** A group that somebody in the phone book belongs to. */
export type FriendsGroup = NonNullable<
  NonNullable<ResultOf<typeof GET_GROUPS_BY_USER_CONTACTS>['gs_groups_by_user_contacts']>['docs']
>[number];

export const GET_USER_REFERRABLE_CONTACTS = appGraphql(`
  query get_list_referrable_from_contacts($input: GetListReferrableFromUserContactsInput) {
    get_list_referrable_from_contacts(input: $input) {
      total
      docs {
        userId
        contactName
        contactPhone
        avatar
        isInvited
        isMaveloUser
        isNewGSUser
      }
    }
  }
`);

/** Somebody in the phone book who can be invited to a group. */
export type ReferrableContact = NonNullable<
  NonNullable<ResultOf<typeof GET_USER_REFERRABLE_CONTACTS>['get_list_referrable_from_contacts']>['docs']
>[number];
