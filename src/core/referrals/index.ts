import { appGraphql, useLazyWQuery, useWQuery } from '../graphql';
import { updateUserInfo, useAppDispatch, useAppSelector } from '../state';
import { showApiError } from '../toast';
import { VALIDATE_REFERRAL_CODE } from './codes';

export { GET_REFERRER_NAME } from './codes';
export { useReferralCode } from './useReferralCode';

export const GET_TOTAL_REWARDS = appGraphql(`
  query referrals_v4($input: GetReferralV4sInput) {
    referrals_v4(input: $input) {
      totalReferralsRewardsAmount
      total
    }
  }
`);

const GET_REFERRAL_CODE = appGraphql(`
  query me {
    me {
      referral_url
      referral_level
    }
  }
`);

/** How many friends the customer has referred, and what that has earned, in dong; nothing until it was read. */
export const useGetReferralData = () => {
  const [getReferralData, reading] = useLazyWQuery(GET_TOTAL_REWARDS);
  const { total, totalReferralsRewardsAmount } = reading.data?.referrals_v4 ?? {};
  return {
    getReferralData,
    get loading() {
      return reading.loading;
    },
    total: total ?? undefined,
    totalReferralsRewardsAmount: totalReferralsRewardsAmount ?? undefined,
  };
};

/** The customer's link for inviting friends, as the server has it now. */
export const useUserReferralInfo = () => {
  const dispatch = useAppDispatch();
  const known = useAppSelector((state) => state.user?.referral_url);
  const [getUserReferralInfo, { data, loading }] = useLazyWQuery(GET_REFERRAL_CODE, {
    onCompleted: ({ me }) => dispatch(updateUserInfo(me)),
    onError: showApiError,
  });
  return { getUserReferralInfo, loading, referralUrl: known || data?.me?.referral_url || '' };
};

/** Whether the customer has come by a friend's code, not a partner's, and has not invested yet. */
export const useIsInvitedNewcomer = () => {
  const code = useAppSelector(({ user }) => (user?.status === 'invested' ? undefined : user?.referred_code));
  const { data } = useWQuery(VALIDATE_REFERRAL_CODE, {
    variables: { referral_code: code },
    skip: !code,
    onError: () => undefined,
  });
  return !!code && !!data && !data.validate_referral_code_v2?.isPartnerCode;
};
