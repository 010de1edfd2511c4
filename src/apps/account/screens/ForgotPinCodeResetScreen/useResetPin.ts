import { StackActions, useNavigation } from '@react-navigation/native';
import { appGraphql, useLazyWQuery, useWMutation } from '@/core/graphql';
import { useRouteParams } from '@/core/navigation';
import { usePinCodeLength } from '@/core/session';
import { updateUserInfo, useAppDispatch, useAppSelector } from '@/core/state';
import { lock } from '@/core/state/slices/pinCode';
import { useTranslation } from '@/core/texts';
import { showFailure } from '@/core/toast';
import { CHECK_OTP } from '../../api/checkOtp';
import { pinTypeOf } from '../../logic/pinType';
import { useHandedOver } from '../../logic/secrets';
import { useNewPin } from '../../logic/useNewPin';
import { usePinSetter } from '../../logic/usePinSetter';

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
  const [resetPin] = useWMutation(RESET_PIN_CODE);
  const [checkCode] = useLazyWQuery(CHECK_OTP);
  const phone = type === 'phone' ? user?.phone : undefined;
  const email = type === 'email' ? user?.email : undefined;

  /** Whoever has set a PIN has used the code up. */
  const isCodeGone = async () => {
    const input = { phone: phone ?? '', email: email ?? '', otp_code: code() };
    return (await checkCode({ variables: { input } })).data?.check_otp === false;
  };
  const setPin = usePinSetter(async (pin, context) => {
    const input = { phone, email, otp_code: code(), pin_code: pin };
    return (await resetPin({ variables: { input }, context })).data?.reset_pin_code;
  }, isCodeGone);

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
      const failure = await setPin(pin);
      if (failure) {
        showFailure(failure);
        return t('forgot_pin_code_reset.error_reset_failed');
      }
      finish(pin);
      return undefined;
    },
  });
};
