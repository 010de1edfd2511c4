import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { usePinCodeLength } from '@/core/session';
import { updateUserInfo, useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showError, showFailure } from '@/core/toast';
import { usePinCheck } from '@/libs/ui';
import { pinTypeOf } from '../../logic/pinType';
import { useNewPin } from '../../logic/useNewPin';
import { usePinChange } from '../../logic/usePinChange';

/** The current PIN is checked first; then a new one is typed twice. */
export const useUpdatePin = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [currentPin, setCurrentPin] = useState('');
  const changePin = usePinChange(() => currentPin);

  const check = usePinCheck({ onCorrect: setCurrentPin });

  const entry = useNewPin({
    length: usePinCodeLength(),
    mismatch: t('update_pin_code.error_confirm_pin'),
    objectionTo: (pin) => (pin === currentPin ? t('update_pin_code.error_duplicate_pin') : undefined),
    onRepeated: async (pin) => {
      const failure = await changePin(pin);
      if (failure) {
        if (failure.graphQLErrors) showError(t('update_pin_code.error_update_failed'));
        else showFailure(failure);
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
