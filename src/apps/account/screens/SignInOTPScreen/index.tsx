import { useRouteParams } from '@/core/navigation';
import { WOTPLayout } from '@/libs/ui';
import { MultipleSessionConfirmPopup } from '../../components/MultipleSessionConfirmPopup';
import { useCodeSignIn } from './useCodeSignIn';

export const SignInOTPScreen = () => {
  const { input, type } = useRouteParams('SignInOTPScreen');
  const { submit, isSending, popup } = useCodeSignIn(input, type);
  return (
    <>
      <WOTPLayout
        input={input}
        type={type}
        // The boxes are emptied at once, and wait for another code if this one is refused.
        onSubmit={(code) => void submit(code)}
        submitButtonDisabled={isSending}
        loading={isSending}
        testIDScreen="sign_in_otp_screen"
      />
      <MultipleSessionConfirmPopup {...popup} />
    </>
  );
};
