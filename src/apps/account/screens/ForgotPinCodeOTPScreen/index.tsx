import { useLazyWQuery } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { hideToast, showError, showFailure } from '@/core/toast';
import { WOTPLayout } from '@/libs/ui';
import { CHECK_OTP } from '../../api/checkOtp';
import { handOver } from '../../logic/secrets';

/** Takes the code that was sent to the customer, and leads on to the new PIN when it is right. */
export const ForgotPinCodeOTPScreen = () => {
  const { t } = useTranslation();
  const { input, type } = useRouteParams('ForgotPinCodeOTPScreen');
  const [checkCode] = useLazyWQuery(CHECK_OTP, { onError: showFailure });

  const [check, isChecking] = useSending(async (code: string) => {
    const contact = type === 'email' ? { email: input, phone: '' } : { email: '', phone: input };
    const { data } = await checkCode({ variables: { input: { ...contact, otp_code: code } } });
    if (!data) return;
    if (!data.check_otp) return showError(t(`forgot_pin_code_otp.error_verify_${type}`));
    hideToast();
    handOver('code for a new PIN', code);
    return () => navigate('ForgotPinCodeResetScreen', { type });
  });

  return (
    <WOTPLayout
      type={type}
      input={input}
      hideInfo
      submitButtonDisabled={isChecking}
      loading={isChecking}
      onSubmit={check}
      testIDScreen="forgot_pin_code_otp_screen"
    />
  );
};
