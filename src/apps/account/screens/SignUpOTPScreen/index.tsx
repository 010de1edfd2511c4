import { navigate, useRouteParams } from '@/core/navigation';
import { WOTPLayout } from '@/libs/ui';
import { handOver } from '../../logic/secrets';

/** Takes the code; the server checks it when the customer registers, one screen later. */
export const SignUpOTPScreen = () => {
  const { input } = useRouteParams('SignUpOTPScreen');
  return (
    <WOTPLayout
      type="phone"
      input={input}
      hideCommonError
      onSubmit={(code) => {
        handOver('code for a sign-up', code);
        navigate('SignUpInputNameScreen', { phone: input });
      }}
      testIDScreen="sign_up_otp_screen"
    />
  );
};
