import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useWMutation } from '@/core/graphql';
import { usePinCodeLength } from '@/core/session';
import { updateUserInfo, useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showError } from '@/core/toast';
import { usePinCheck } from '@/libs/ui';
import { pinTypeOf } from '../../logic/pinType';
import { UPDATE_PIN_CODE } from '../../logic/updatePin';
import { useNewPin } from '../../logic/useNewPin';
import { useIsReplaced, usePinSetter } from '../../logic/usePinSetter';

/** The current PIN is checked first; then a new one is typed twice. */
export const useUpdatePin = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [updatePin] = useWMutation(UPDATE_PIN_CODE);
  const [currentPin, setCurrentPin] = useState('');
  const setPin = usePinSetter(
    async (pin, context) => {
      const variables = { current_pin_code: currentPin, new_pin_code: pin };
      return (await updatePin({ variables, context })).data?.update_pin_code;
    },
    useIsReplaced(() => currentPin),
  );

  const check = usePinCheck({ onCorrect: setCurrentPin });

  const entry = useNewPin({
    length: usePinCodeLength(),
    mismatch: t('update_pin_code.error_confirm_pin'),
    objectionTo: (pin) => (pin === currentPin ? t('update_pin_code.error_duplicate_pin') : undefined),
    onRepeated: async (pin) => {
      if (await setPin(pin)) {
        showError(t('update_pin_code.error_update_failed'));
        return '';
      }
      dispatch(updateUserInfo({ has_pin_code: true, pin_type: pinTypeOf(pin) }));
      // Nothing here is worth coming back to: the PIN that was checked is no longer the customer's.
      navigation.dispatch(StackActions.replace('UpdatePinCodeSuccessScreen'));
      return undefined;
    },
  });

  return { check, entry, isChecked: !!currentPin };
};
