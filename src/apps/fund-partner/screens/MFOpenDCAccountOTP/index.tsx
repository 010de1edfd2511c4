import { getMFPartnerIntegrationSteps, getROVOVAccount, hasSignedContract } from '@/core/funds';
import { outcomeOf, tellStock } from '@/core/graphql';
import { useBackHandler, useSending } from '@/core/hooks';
import { store, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { Loading, WOTPLayout } from '@/libs/ui';
import { DC_CONFIRM_OTP } from '../../api/opening';
import { showDCError } from '../../logic/errors';
import { updateDCStep } from '../../logic/openingFlow';
import { showOpenAccount } from '../../logic/openingResult';

const ID = 'mf_open_dc_account_otp_screen';
const CODE_LENGTH = 4;

/** The code that signs the partner's contract. The partner has sent it. */
export const MFOpenDCAccountOTP = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const phone = useAppSelector(({ user }) => user?.phone);
  useBackHandler(() => true);

  const [confirmOTP, isConfirming] = useSending(async (otp: string) => {
    const outcome = outcomeOf(await tellStock(DC_CONFIRM_OTP, { otp }), (data) => data.mf_dc_confirm_otp);
    const isAccepted = outcome.kind === 'done';
    // A code whose answer was lost has counted, and is refused when it is entered again: the partner's steps tell.
    const report = isAccepted ? updateDCStep('SIGN_CONTRACT') : getMFPartnerIntegrationSteps();
    // It has its number now.
    await Promise.all([getROVOVAccount(), report]);
    if (isAccepted || hasSignedContract(store.getState())) {
      logEvent('mf_partner_accept_esign', { partner: 'dc' });
      return showOpenAccount;
    }
    if (outcome.kind === 'refused') showDCError(outcome.code);
    else showFailure();
  });

  return (
    <>
      <WOTPLayout
        useAsTemplate
        input={phone ?? ''}
        type="phone"
        otpLength={CODE_LENGTH}
        hideResendOTP
        newCodeHint={t('mf_open_dc_otp.new_code')}
        enableAutoSendOTP={false}
        receiveContent={t('mf_open_dc_otp.receive_content')}
        onSubmit={confirmOTP}
        testIDScreen={ID}
      />
      <Loading loading={isConfirming} testIDScreen={ID} />
    </>
  );
};
