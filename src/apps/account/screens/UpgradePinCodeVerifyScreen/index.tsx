import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, usePinCheck, WPinCheck } from '@/libs/ui';
import { handOver } from '../../logic/secrets';

/** Asks for the 4-digit PIN that is to be replaced. */
export const UpgradePinCodeVerifyScreen = () => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const check = usePinCheck({
    mindsEarlierBlock: true,
    onCorrect: (pin) => {
      handOver('current PIN', pin);
      navigate('UpgradePinCodeScreen');
    },
  });

  return (
    <Box flex={1} paddingTop={top} backgroundColor={themeColors.background700}>
      <WPinCheck
        check={check}
        title={t('force_update_pin_code.input_your_current_pin')}
        onForgotten={() => navigate('ForgotPinCodeScreen', { fromScreen: '' })}
        forgottenId="forgot_pin"
        testIDScreen="upgrade_pin_code_verify_screen"
      />
    </Box>
  );
};
