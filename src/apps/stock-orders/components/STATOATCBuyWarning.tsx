import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Alert, Box, CloseButton, STButton, STText, WLink } from '@/libs/ui';

interface STATOATCBuyWarningProps {
  visible: boolean;
  onClose: () => void;
  onContinue: () => void;
  onStartDeposit: () => void;
}

/** An auction's buy is paid when the auction ends: there is still time to bring the money. */
export const STATOATCBuyWarning = (props: STATOATCBuyWarningProps) => {
  const { visible, onClose, onContinue, onStartDeposit } = props;
  const { t } = useTranslation();
  const answer = (go: () => void) => () => {
    go();
    onClose();
  };
  return (
    <Alert visible={visible} onRequestClose={onClose}>
      <Box flexDirection="row" alignItems="flex-start" gap={12}>
        <Box flex={1}>
          <STText bold size={18} lineHeight={26}>
            {t('stock.ato_atc_warning.not_enough_balance')}
          </STText>
        </Box>
        <CloseButton onPress={onClose} />
      </Box>
      <STText marginTop={8} marginBottom={24} color={themeColors.text80}>
        {t('stock.ato_atc_warning.warning_content')}
      </STText>
      <STButton
        title={t('stock.ato_atc_warning.understand_label')}
        accessibilityLabel="close-buy-warning"
        onPress={answer(onContinue)}
      />
      <Box alignItems="center" paddingVertical={12}>
        <WLink
          label={t('stock.ato_atc_warning.deposit_to_mavelo_account')}
          accessibilityLabel="start-deposit"
          onPress={answer(onStartDeposit)}
        />
      </Box>
    </Alert>
  );
};
