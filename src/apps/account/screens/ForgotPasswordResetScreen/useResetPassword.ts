import { sentOnce, useWMutation } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showFailure, showSuccessToast } from '@/core/toast';
import { RESET_PASSWORD_BY_EMAIL, RESET_PASSWORD_BY_PHONE } from '../../api/password';
import { useHandedOver } from '../../logic/secrets';

/** Sets a new password with the code that was checked one screen earlier. */
export const useResetPassword = () => {
  const { t } = useTranslation();
  const { input, type } = useRouteParams('ForgotPasswordResetScreen');
  const readCode = useHandedOver('code for a new password');
  const once = { onError: showFailure, context: sentOnce() };
  const [resetByPhone] = useWMutation(RESET_PASSWORD_BY_PHONE, once);
  const [resetByEmail] = useWMutation(RESET_PASSWORD_BY_EMAIL, once);

  return useSending(async (password: string, repetition: string) => {
    const change = { pin_code: readCode(), new_password: password, confirm_password: repetition };
    const { error } = await (type === 'phone'
      ? resetByPhone({ variables: { phone: input, ...change } })
      : resetByEmail({ variables: { email: input, ...change } }));
    if (error) return;
    // Whoever came from the settings for a first password is signed in.
    const isSignedIn = !!store.getState().auth.accessToken;
    showSuccessToast(t(isSignedIn ? 'forgot_password.created' : 'forgot_password.success'));
    return () => (isSignedIn ? navigate('SettingScreen') : navigate('SignInScreen', { from: 'mavelo_app' }));
  });
};
