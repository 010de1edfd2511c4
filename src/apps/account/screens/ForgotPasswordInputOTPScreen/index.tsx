import { useState } from 'react';
import { useWMutation, type ApiError } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { showFailure } from '@/core/toast';
import { WOTPLayout } from '@/libs/ui';
import { NewContactDialog } from '../../components/NewContactDialog';
import { VERIFY_EMAIL, VERIFY_PHONE } from '../../api/password';
import { handOver } from '../../logic/secrets';
import { firstRefusal } from '../../logic/useTakeOver';

export const ForgotPasswordInputOTPScreen = () => {
  const { input, type } = useRouteParams('ForgotPasswordInputOTPScreen');
  const [resetsFrom, setResetsFrom] = useState<string>();
  const onError = (error: ApiError) => {
    const { resets_from } = (firstRefusal(error)?.details ?? {}) as { resets_from?: string };
    if (resets_from) setResetsFrom(resets_from);
    else showFailure(error);
  };
  const [verifyPhone] = useWMutation(VERIFY_PHONE, { onError });
  const [verifyEmail] = useWMutation(VERIFY_EMAIL, { onError });

  const [verify, isChecking] = useSending(async (code: string) => {
    const { error } = await (type === 'phone'
      ? verifyPhone({ variables: { phone: input, token: code } })
      : verifyEmail({ variables: { input: { email: input, pin_code: code } } }));
    if (error) return;
    handOver('code for a new password', code);
    return () => navigate('ForgotPasswordResetScreen', { input, type });
  });

  return (
    <>
      <WOTPLayout
        input={input}
        type={type}
        onSubmit={verify}
        submitButtonDisabled={isChecking}
        loading={isChecking}
        testIDScreen="forgot_password_otp_screen"
      />
      <NewContactDialog type={type} resetsFrom={resetsFrom} onClose={() => setResetsFrom(undefined)} />
    </>
  );
};
