import { useEffect } from 'react';
import { useBackHandler } from '@/core/hooks';
import { SuccessAnimation } from '@/assets/animations/SuccessAnimation';
import { resetTo } from '@/core/navigation';
import { store, updateUserInfo } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, MessageText, NavigationBar, SCREEN_PADDING_HORIZONTAL } from '@/libs/ui';

const SHOWN_FOR = 2500;

/** From then on the lock asks for the new PIN. */
const recordUpgrade = () => {
  if (store.getState().user) store.dispatch(updateUserInfo({ pin_type: '6-digit' }));
};

export const UpgradePinCodeSuccessScreen = () => {
  const { t } = useTranslation();

  useEffect(() => {
    const timer = setTimeout(recordUpgrade, SHOWN_FOR);
    return () => {
      clearTimeout(timer);
      // However the screen closes, the old PIN must not be asked for again.
      recordUpgrade();
    };
  }, []);

  useBackHandler(() => {
    resetTo('HomeScreen');
    return false;
  });

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar left={null} testIDScreen="upgrade_pin_code_success_screen" />
      <Box flex={1} alignItems="center" justifyContent="center" padding={SCREEN_PADDING_HORIZONTAL}>
        <SuccessAnimation />
        <MessageText
          bold
          size={20}
          lineHeight={30}
          textAlign="center"
          marginTop={24}
          color={themeColors.text100}
        >
          {t('force_update_pin_code.upgrade_pin_code_success')}
        </MessageText>
      </Box>
    </Box>
  );
};
