import { useBackHandler } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { updateUserInfo, useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showFailure } from '@/core/toast';
import { Box, NavigationBar, NEW_PIN_CODE_LENGTH } from '@/libs/ui';
import { enterScreen } from '@/platform/dialogs';
import { NewPinPad } from '../../components/NewPinPad';
import { useHandedOver } from '../../logic/secrets';
import { useNewPin } from '../../logic/useNewPin';
import { usePinChange } from '../../logic/usePinChange';

const ID = 'upgrade_pin_code_screen';

const useUpgrade = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const changePin = usePinChange(useHandedOver('current PIN'));

  const entry = useNewPin({
    length: NEW_PIN_CODE_LENGTH,
    mismatch: t('force_update_pin_code.incorrect_re_input'),
    onRepeated: async (pin) => {
      const failure = await changePin(pin);
      entry.startAnew();
      if (failure) {
        showFailure(failure);
        return '';
      }
      dispatch(updateUserInfo({ has_pin_code: true }));
      navigate('UpgradePinCodeSuccessScreen');
      return undefined;
    },
  });
  return entry;
};

export const UpgradePinCodeScreen = () => {
  const { t } = useTranslation();
  const entry = useUpgrade();
  useBackHandler(entry.back);

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        testIDScreen={ID}
        {...(!entry.isRepeating && { left: null })}
        onBack={() => entry.back() && enterScreen()}
      />
      <NewPinPad
        entry={entry}
        title={
          entry.isRepeating
            ? t('force_update_pin_code.input_confirm_new_pin')
            : t('force_update_pin_code.input_new_pin')
        }
        testIDScreen={ID}
      />
    </Box>
  );
};
