import { useWMutation } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { showFailure } from '@/core/toast';
import { WOTPLayout } from '@/libs/ui';
import { VERIFY_EMAIL, VERIFY_PHONE } from '../../api/password';
import { handOver } from '../../logic/secrets';

export const ForgotPasswordInputOTPScreen = () => {
  const { input, type } = useRouteParams('ForgotPasswordInputOTPScreen');
  const [verifyPhone] = useWMutation(VERIFY_PHONE, { onError: showFailure });
  const [verifyEmail] = useWMutation(VERIFY_EMAIL, { onError: showFailure });

  const [verify, isChecking] = useSending(async (code: string) => {
    const { error } = await (type === 'phone'
      ? verifyPhone({ variables: { phone: input, token: code } })
      : verifyEmail({ variables: { input: { email: input, pin_code: code } } }));
    if (error) return;
    handOver('code for a new password', code);
    return () => navigate('ForgotPasswordResetScreen', { input, type });
  });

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
