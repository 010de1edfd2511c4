import { sentOnce, useLazyWQuery, useWMutation } from '../graphql';
import { updateUserInfo, useAppDispatch } from '../state';
import { updateUserTierTrial, type CustomerTier } from '../state/slices/userTier';
import { updateIsMaveloReferral } from '../state/slices/referral';
import { showFailure } from '../toast';
import { useLogApplyReferralCode, useLogInputReferralCode } from '../tracking';
import { APPLY_REFERRAL_CODE, GET_REFERRER_NAME, VALIDATE_REFERRAL_CODE } from './codes';

/** Why a code can't be used: what the customer is told, and what is logged. */
const REASONS = {
  USER_NOT_EXISTED: { text: 'ref_code_error_user_not_existed', status: 'invalid_code' },
  USER_IS_CHEATER: { text: 'ref_code_error_user_is_cheater', status: 'cheat_code' },
  NOT_ALLOW_OWN_REFERRAL_CODE: { text: 'not_allow_own_referral_code', status: 'own_code' },
  NOT_ALLOW_REFEREE_CODE: { text: 'ref_code_error_referee', status: 'invalid_code' },
  NOT_A_NEW_CUSTOMER: { text: 'ref_code_error_saver', status: 'invalid_code' },
} as const;
const OTHER_REASON = { text: 'ref_code_error_default', status: 'invalid_code' } as const;

const reasonOf = (invalidCode?: string | null) =>
  Object.hasOwn(REASONS, invalidCode ?? '') ? REASONS[invalidCode as keyof typeof REASONS] : OTHER_REASON;

interface Origin {
  isFromLink: boolean;
  /** Where the customer is when the code is applied. */
  location?: 'sign_up' | 'join_gs_group' | 'profile';
  /** Its event tells that the code was sent, whatever comes of it. */
  logsPress?: boolean;
}

/** Looks a referrer up, checks a code and applies it to the customer. Requests that fail are told by a toast. */
export const useReferralCode = ({ isFromLink, location = 'sign_up', logsPress = false }: Origin) => {
  const dispatch = useAppDispatch();
  const logInvalidCode = useLogInputReferralCode();
  const logApplied = useLogApplyReferralCode();
  const [getReferrer] = useLazyWQuery(GET_REFERRER_NAME, { onError: showFailure });
  const [validate] = useLazyWQuery(VALIDATE_REFERRAL_CODE, { onError: showFailure });
  const [send] = useWMutation(APPLY_REFERRAL_CODE, { onError: showFailure, context: sentOnce() });

  /** Nothing when the request failed. */
  const findReferrer = async (typed: string) => {
    const code = typed.trim();
    const { data } = await getReferrer({ variables: { input: { referral_code: code } } });
    return data && { name: data.get_referrer?.name ?? '' };
  };

  /** Nothing when the request failed. */
  const check = async (typed: string) => {
    const code = typed.trim();
    const { data } = await validate({ variables: { referral_code: code } });
    if (!data) return undefined;
    const { valid, invalid_code, isPartnerCode } = data.validate_referral_code_v2 ?? {};
    if (valid) {
      dispatch(updateIsMaveloReferral(!isPartnerCode));
      return { isValid: true } as const;
    }
    const { text, status } = reasonOf(invalid_code);
    logInvalidCode({ status, referrer_code: code });
    return { isValid: false, reason: text } as const;
  };

  const apply = async (typed: string) => {
    const code = typed.trim();
    const log = () => logApplied({ ref_code: code, use_deeplink: isFromLink, location });
    if (logsPress) log();
    const { data, error } = await send({ variables: { input: { referral_code: code } } });
    if (!data) return { isApplied: false, error } as const;
    if (!logsPress) log();
    dispatch(updateUserInfo({ referred_code: code }));
    const { pid, tier } = data.apply_referral_code?.trialTier ?? {};
    if (pid && tier) dispatch(updateUserTierTrial(tier as CustomerTier));
    return { isApplied: true, hasTrial: Boolean(pid) } as const;
  };

  return { findReferrer, check, apply };
};
