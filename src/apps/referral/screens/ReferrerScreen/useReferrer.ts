import { useState } from 'react';
import { useWQuery } from '@/core/graphql';
import { useFocusedRead, useSending } from '@/core/hooks';
import { GET_REFERRER_NAME, useReferralCode } from '@/core/referrals';
import { useLogEvent } from '@/core/tracking';
import { useSharePermission, useValidateCode } from '../../api/referrer';
import { takeNextStepWith } from '../../logic/firstRun';

const yesOrNo = (isAllowed: boolean) => ({ value: isAllowed ? 'yes' : 'no' });

/** Tells how far the customer has come with a friend from the phone book. */
export const useLogPhoneBookStep = () => {
  const logEvent = useLogEvent();
  return (value: 'close' | 'continue' | 'valid' | 'invalid') =>
    logEvent('input_referral_code_phonebook', { value });
};

/** Who is said to have invited the customer, and what they may know of each other. */
export const useReferrer = (code: string) => {
  const logEvent = useLogEvent();
  const logPhoneBookStep = useLogPhoneBookStep();
  const { data, loading } = useWQuery(GET_REFERRER_NAME, { variables: { input: { referral_code: code } } });
  const referrerName = data?.get_referrer?.name ?? '';
  const validate = useValidateCode();
  const verdict = useFocusedRead(
    async () => (await validate({ variables: { referral_code: code } })).data?.validate_referral_code,
  );
  const [permissions, setPermissions] = useState({ know_friend_investment: true, share_my_investment: true });
  const share = useSharePermission();
  const { apply } = useReferralCode({ isFromLink: false, location: 'profile', logsPress: true });

  const [goOn, isSending] = useSending(async () => {
    // Whoever shares nothing must not be taken for somebody who was never asked.
    if ((await share({ variables: { input: permissions } })).error) return;
    logEvent('receive_friends_invest', yesOrNo(permissions.know_friend_investment));
    logEvent('exchange_invest_info', yesOrNo(permissions.share_my_investment));
    logPhoneBookStep('continue');
    const { isApplied, hasTrial = false } = await apply(code);
    logPhoneBookStep(isApplied ? 'valid' : 'invalid');
    return isApplied && (() => takeNextStepWith({ fromScreen: 'ReferrerScreen', hasTrial, referrerName }));
  });

  const isValidating = verdict.state === 'loading';
  return {
    name: referrerName,
    isValidating,
    isValid: !!verdict.data?.valid,
    isInvalid: !!verdict.data?.invalid_code,
    isBusy: loading || isValidating || isSending,
    permissions,
    toggle: (permission: keyof typeof permissions) =>
      setPermissions((before) => ({ ...before, [permission]: !before[permission] })),
    goOn: () => void goOn(),
  };
};
