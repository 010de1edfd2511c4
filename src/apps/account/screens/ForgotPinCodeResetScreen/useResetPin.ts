import { StackActions, useNavigation } from '@react-navigation/native';
import { lock } from '@/apps/account/state';
import { appGraphql, useWMutation } from '@/core/graphql';
import { useRouteParams } from '@/core/navigation';
import { usePinCodeLength } from '@/core/session';
import { updateUserInfo, useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showApiError } from '@/core/toast';
import { pinTypeOf } from '../../logic/pinType';
import { useHandedOver } from '../../logic/secrets';
import { ABOVE_PAD } from '../../logic/showFailure';
import { useNewPin } from '../../logic/useNewPin';

const RESET_PIN_CODE = appGraphql(`
  mutation ($input: ResetPINInput) {
    reset_pin_code(input: $input)
  }
`);

/** This screen, the one for the code and the one that asks where the code goes. */
const RECOVERY_SCREENS = 3;

export const useResetPin = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { type } = useRouteParams('ForgotPinCodeResetScreen');
  const user = useAppSelector((state) => state.user);
  const code = useHandedOver('code for a new PIN');
  const [resetPin] = useWMutation(RESET_PIN_CODE, {
    onError: (error) => showApiError(error, ABOVE_PAD),
  });

  /** The new PIN is asked for at once, above the screen from which the customer came. */
  const finish = (pin: string) => {
    dispatch(updateUserInfo({ has_pin_code: true, pin_type: pinTypeOf(pin), pin_unblock_at: null }));
    navigation.dispatch(StackActions.pop(RECOVERY_SCREENS));
    dispatch(lock());
  };

  return useNewPin({
    length: usePinCodeLength(),
    mismatch: t('forgot_pin_code_reset.error_confirm_pin_incorrect'),
    onRepeated: async (pin) => {
      const contact = type === 'email' ? { email: user?.email } : { phone: user?.phone };
      const { data } = await resetPin({
        variables: { input: { ...contact, otp_code: code(), pin_code: pin } },
      });
      if (!data?.reset_pin_code) return t('forgot_pin_code_reset.error_reset_failed');
      finish(pin);
      return undefined;
    },
  });
};
