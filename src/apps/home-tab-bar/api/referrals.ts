import { appGraphql, useLazyWQuery } from '@/core/graphql';
import { updateUserInfo, useAppDispatch, useAppSelector } from '@/core/state';

export const GET_TOTAL_REWARDS = appGraphql(`
  query referrals_v4($input: GetReferralV4sInput) {
    referrals_v4(input: $input) {
      totalReferralsRewardsAmount
      total
    }
  }
`);

const GET_REFERRAL_INFO = appGraphql(`
  query me {
    me {
      referral_url
      referral_level
    }
  }
`);

/** How many friends the customer has referred, and what that has earned, in dong. */
export const useGetReferralData = () => {
  const [getReferralData, { data, loading }] = useLazyWQuery(GET_TOTAL_REWARDS);
  const { total, totalReferralsRewardsAmount } = data?.referrals_v4 ?? {};
  return {
    getReferralData,
    loading,
    total: total ?? 0,
    totalReferralsRewardsAmount: totalReferralsRewardsAmount ?? 0,
  };
};

/** The customer's link for inviting friends. */
export const useUserReferralInfo = () => {
  const dispatch = useAppDispatch();
  const referralUrl = useAppSelector((state) => state.user?.referral_url);
  const [getUserReferralInfo] = useLazyWQuery(GET_REFERRAL_INFO, {
    onCompleted: ({ me }) => dispatch(updateUserInfo(me)),
  });
  return { getUserReferralInfo, referralUrl };
};
