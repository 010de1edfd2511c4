import { appGraphql, useLazyWQuery, type ResultOf } from '@/core/graphql';
import { useFocusedRead } from '@/core/hooks';
import { showApiError } from '@/core/toast';
import { docsIn } from '@/core/utils';

const GET_GS_GROUP_DETAIL = appGraphql(`
  query gs_group($groupPid: String) {
    gs_group(input: { pid: $groupPid }) {
      pid
      name
      status
      balance
      autoTriggerSource
      extendedToGroup {
        pid
        status
      }
      image
      size
      endDate
      admin
      members {
        pid
        userId
        uid
        avatar
        firstName
        balance
        isNewGSUser
      }
      campaign {
        pid
        name
        startDate
        groupCreationEndDate
        hasTiers
        groupTiers {
          minThreshold
          matureInterestRate
        }
        product {
          pid
          name
          duration
          minDepositAmount
          maxDepositAmount
          matureInterestRate {
            interestRate
          }
        }
      }
    }
  }
`);

/** A group whose term has not begun. */
export type WaitingGroup = NonNullable<ResultOf<typeof GET_GS_GROUP_DETAIL>['gs_group']>;

export const useWaitingGroup = (groupPid: string) => {
  const [read] = useLazyWQuery(GET_GS_GROUP_DETAIL, { onError: showApiError });
  return useFocusedRead(async () => (await read({ variables: { groupPid } })).data?.gs_group);
};

const GET_GROUP = appGraphql(`
  query ($groupPid: String!) {
    gs_group(input: { pid: $groupPid }) {
      name
      image
      admin
      members {
        userId
        uid
        avatar
        fullName
      }
      campaign {
        pid
        name
        product {
          prematureInterestRates {
            interestRate
          }
          matureInterestRate {
            interestRate
          }
          duration
        }
      }
    }
  }
`);

/** A group that somebody is invited to. */
export const useInvitedGroup = (groupPid: string) => {
  const [read] = useLazyWQuery(GET_GROUP, { onError: showApiError });
  return useFocusedRead(async () => (await read({ variables: { groupPid } })).data?.gs_group);
};

const GET_GROUP_DETAILS = appGraphql(`
  query ($pid: String!) {
    gs_group(input: { pid: $pid }) {
      pid
      name
      status
      autoTriggerSource
      extendedToGroup {
        pid
        status
      }
      totalBalance
      balance
      code
      image
      expectedRolloverMethod
      campaign {
        pid
        name
        image
        isFreezingTime
        landingPage
        product {
          duration
          pid
          prematureInterestRates {
            interestRate
          }
          matureInterestRate {
            interestRate
          }
        }
      }
      members {
        pid
        userId
        avatar
        fullName
        firstName
      }
      accounts {
        userId
        pid
        balance
        matureInterestAmount
        maturityDate
        approvedDate
        isNotifyBeforeFreezingTime
        isFreezingTime
        code
        interestRate
      }
    }
  }
`);

/** A group whose term runs. */
export type ActiveGroup = NonNullable<ResultOf<typeof GET_GROUP_DETAILS>['gs_group']>;
export type GroupAccount = NonNullable<ActiveGroup['accounts']>[number];

export const useActiveGroup = (pid: string) => {
  const [read] = useLazyWQuery(GET_GROUP_DETAILS, { onError: showApiError });
  return useFocusedRead(async () => (await read({ variables: { pid } })).data?.gs_group);
};

const GET_GS_MEMBERS = appGraphql(`
  query gs_group($groupPid: String) {
    gs_group(input: { pid: $groupPid }) {
      pid
      owner
      admin
      members {
        pid
        userId
        balance
        depositTransactionPid
        invitationUrl
        fullName
        firstName
        avatar
        uid
      }
    }
  }
`);

export type GroupMember = NonNullable<
  NonNullable<ResultOf<typeof GET_GS_MEMBERS>['gs_group']>['members']
>[number];

export const useGroupMembers = (groupPid: string) => {
  const [read] = useLazyWQuery(GET_GS_MEMBERS, { onError: showApiError });
  return useFocusedRead(async () => (await read({ variables: { groupPid } })).data?.gs_group);
};

const GET_SHARED_GROUP = appGraphql(`
  query gs_group($groupPid: String) {
    gs_group(input: { pid: $groupPid }) {
      pid
      name
      status
      invitationUrl
      image
      members {
        pid
        userId
        invitationUrl
        fullName
        avatar
        lastName
        firstName
      }
      campaign {
        pid
        name
        sharingContent
        product {
          pid
          matureInterestRate {
            interestRate
          }
          duration
        }
      }
    }
  }
`);

export type SharedGroup = NonNullable<ResultOf<typeof GET_SHARED_GROUP>['gs_group']>;

export const useSharedGroup = (groupPid: string) => {
  const [read] = useLazyWQuery(GET_SHARED_GROUP, { onError: showApiError });
  return useFocusedRead(async () => (await read({ variables: { groupPid } })).data?.gs_group);
};

const GET_GROUPS = appGraphql(`
  query ($status: String) {
    gs_groups_by_user(input: { limit: 100, page: 1, filter: { status: $status } }) {
      docs {
        pid
        name
        status
        totalBalance
        balance
        interestRate
        duration
        campaign {
          name
        }
        members {
          userId
          avatar
          fullName
        }
      }
    }
  }
`);

/** One of the customer's own groups, as lists show it. */
export type OwnGroup = NonNullable<
  NonNullable<ResultOf<typeof GET_GROUPS>['gs_groups_by_user']>['docs']
>[number];

export const useReadGroups = () => {
  const [read] = useLazyWQuery(GET_GROUPS, { onError: showApiError });
  return async (status: 'new' | 'active') =>
    docsIn((await read({ variables: { status } })).data?.gs_groups_by_user);
};
