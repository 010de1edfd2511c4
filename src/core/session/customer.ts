import { useEffect, useMemo } from 'react';
import { appGraphql, client, useLazyWQuery, useWMutation, useWQuery } from '../graphql';
import { store, updateUserInfo, useAppDispatch, useAppSelector, type UserBankInfo } from '../state';
import { updatePortfolio } from '../state/slices/portfolio';
import { showApiError } from '../toast';
import { BANK_INFO_FIELDS, BASIC_USER_FIELDS } from '../user';
import { dayjs } from '../utils';

export const GET_BASIC_USER_INFO = appGraphql(`query me { me { ${BASIC_USER_FIELDS} } }`);

/** Reads the customer's record anew, and gives it; what was there stays when that fails. */
export const getKYCState = async () => {
  const { data } = await client.query({ query: GET_BASIC_USER_INFO, fetchPolicy: 'no-cache' }).catch(() => ({
    data: undefined,
  }));
  store.dispatch(updateUserInfo(data?.me));
  return data?.me;
};

/** Whether a clerk still looks at the customer's identity. What was pending is read anew: it may be decided by now. */
export const isKycPending = async () => {
  const isPending = () => store.getState().user?.kyc?.status === 'pending';
  if (isPending()) await getKYCState();
  return isPending();
};

const GET_BANK_INFO = appGraphql(`
  query {
    me {
      bank_info {
        ${BANK_INFO_FIELDS}
      }
    }
  }
`);

const GET_REWARD_BALANCE = appGraphql(`
  query {
    me {
      user_credits {
        reward_balance
        expired_at
      }
    }
  }
`);

const GET_SAVINGS_BALANCE = appGraphql(`
  query {
    portfolio(input: { get_performance: false }) {
      savings_balance
    }
  }
`);

const UPDATE_ONLINE_STATUS = appGraphql(`
  mutation updateOnlineStatus($status: UserOnlineStatusEnum!) {
    update_online_status(status: $status) {
      status
      message
    }
  }
`);

/** Whether money can go to a bank account: others pay to one at a bank that we can't pay to. */
export const isBankAcceptable = (bank?: UserBankInfo | null): boolean =>
  !!bank && (!bank.bank_support || !!bank.verified);

/** Whether money can be paid out: contract signed, identity verified, and a verified account at a supported bank. */
export const useUserCanWithdraw = (): boolean =>
  useAppSelector(
    ({ user }) =>
      !!user?.confirm_contract &&
      user.kyc?.status === 'approved' &&
      !!user.bank_info?.verified &&
      !!user.bank_info.bank_support,
  );

/** Names a bank account: its bank and its number. */
export const accountText = (
  account: { bank_name?: string | null; account_number?: string | null } | null | undefined,
) => [account?.bank_name, account?.account_number].filter(Boolean).join(' - ');

/** The customer's bank account; asked for when the screen opens without one. */
export const useUserBankInfo = () => {
  const dispatch = useAppDispatch();
  const bankInfo = useAppSelector(({ user }) => user?.bank_info);
  const [getBankInfo] = useLazyWQuery(GET_BANK_INFO, {
    onCompleted: ({ me }) => dispatch(updateUserInfo(me)),
    onError: showApiError,
  });
  useEffect(() => {
    if (!bankInfo) void getBankInfo();
    // Only the opening of the screen asks.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return bankInfo;
};

/** Has the customer's reward in the store, and answers how to read it anew. */
export const useReadReward = () => {
  const dispatch = useAppDispatch();
  const { refetch } = useWQuery(GET_REWARD_BALANCE, {
    onCompleted: ({ me }) => dispatch(updateUserInfo(me)),
    onError: () => undefined,
  });
  return refetch;
};

/** The reward that the customer can spend, and until when. */
export const useUserRewardBalance = () => {
  const refetchRewardBalance = useReadReward();
  const credits = useAppSelector(({ user }) => user?.user_credits);
  const reward = useMemo(() => {
    const first = credits?.[0];
    if (!first) return { rewardBalance: 0, expiredAt: dayjs().toISOString() };
    return { rewardBalance: first.reward_balance ?? 0, expiredAt: first.expired_at ?? '' };
  }, [credits]);
  return { ...reward, refetchRewardBalance };
};

/** The balance of flexible savings. */
export const useUserFSBalance = (): number => {
  const dispatch = useAppDispatch();
  useWQuery(GET_SAVINGS_BALANCE, {
    onCompleted: ({ portfolio }) => portfolio && dispatch(updatePortfolio(portfolio)),
    onError: () => undefined,
  });
  return useAppSelector(({ portfolio }) => portfolio?.savings_balance ?? 0);
};

/** Tells the server that the customer has come or gone. */
export const useOnlineStatus = () => {
  const [updateOnlineStatus, { data, loading, error }] = useWMutation(UPDATE_ONLINE_STATUS);
  return { updateOnlineStatus, data, loading, error };
};
