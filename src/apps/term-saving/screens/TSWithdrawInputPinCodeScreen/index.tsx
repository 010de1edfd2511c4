import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Loading, NavigationBar, WPinCheck, WUnclearResult, TSPopupMessage } from '@/libs/ui';
import { useSendWithdrawal } from './useSendWithdrawal';

const ID = 'verify_pin_screen';

/** The PIN releases the withdrawal. */
export const TSWithdrawInputPinCodeScreen = () => {
  const { t } = useTranslation();
  const { check, isSending, isUnclear, isChanged, seeChange, seeAccount } = useSendWithdrawal();
  const isHeld = isSending || isUnclear || check.isBlocked;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('common.withdraw_title')} left={isHeld ? null : undefined} testIDScreen={ID} />
      {isUnclear ? (
        <WUnclearResult
          title={t('ts_withdraw_confirm_screen.unclear_title')}
          description={t('ts_withdraw_confirm_screen.unclear_description')}
          label={t('ts_withdraw_confirm_screen.see_account')}
          accessibilityLabel="see_account"
          testIDScreen={ID}
          onPress={seeAccount}
        />
      ) : (
        <WPinCheck
          check={check}
          onForgotten={() => navigate('ForgotPinCodeScreen', { fromScreen: 'TSWithdrawInputPinCodeScreen' })}
          testIDScreen={ID}
        />
      )}
      <TSPopupMessage
        visible={isChanged}
        title={t('ts_withdraw_confirm_screen.update_modal_title')}
        description={t('ts_withdraw_confirm_screen.update_modal_content')}
        buttonLabel={t('common.understood')}
        onClose={seeChange}
        onPressButton={seeChange}
      />
      <Loading loading={isSending} testIDScreen={ID} />
    </Box>
  );
};
