import { useBackHandler } from '@/core/hooks';
import { goBack } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar } from '@/libs/ui';
import { NewPinPad } from '../../components/NewPinPad';
import { useResetPin } from './useResetPin';

const ID = 'forgot_pin_code_reset_screen';

export const ForgotPinCodeResetScreen = () => {
  const { t } = useTranslation();
  const entry = useResetPin();
  useBackHandler(entry.back);

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar testIDScreen={ID} onBack={() => entry.back() || goBack()} />
      <NewPinPad
        entry={entry}
        title={t('forgot_pin_code_reset.title')}
        subtitle={
          entry.isRepeating
            ? t('forgot_pin_code_reset.header_confirm_pin')
            : t('forgot_pin_code_reset.header')
        }
        testIDScreen={ID}
      />
    </Box>
  );
};
