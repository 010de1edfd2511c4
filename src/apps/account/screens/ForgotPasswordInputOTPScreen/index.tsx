import { useWMutation } from '@/core/graphql';
import { navigate, useRouteParams } from '@/core/navigation';
import { showFailure } from '@/core/toast';
import { WOTPLayout } from '@/libs/ui';
import { VERIFY_EMAIL, VERIFY_PHONE } from '../../api/password';
import { handOver } from '../../logic/secrets';

export const ForgotPasswordInputOTPScreen = () => {
  const { input, type } = useRouteParams('ForgotPasswordInputOTPScreen');
  const [verifyPhone, phoneCheck] = useWMutation(VERIFY_PHONE, { onError: showFailure });
  const [verifyEmail, emailCheck] = useWMutation(VERIFY_EMAIL, { onError: showFailure });
  const isChecking = phoneCheck.loading || emailCheck.loading;

  const verify = async (code: string) => {
    const { error } = await (type === 'phone'
      ? verifyPhone({ variables: { phone: input, token: code } })
      : verifyEmail({ variables: { input: { email: input, pin_code: code } } }));
    if (error) return;
    handOver('code for a new password', code);
    navigate('ForgotPasswordResetScreen', { input, type });
  };

  return (
    <WOTPLayout
      input={input}
      type={type}
      onSubmit={verify}
      submitButtonDisabled={isChecking}
      loading={isChecking}
      testIDScreen="forgot_password_otp_screen"
    />
  );
};
