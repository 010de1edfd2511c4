import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Alert, Box, Button, Center, Text } from '@/libs/ui';
import { CloseButton } from './CloseButton';
import type { PopupProps } from './SCLendingIntroPopup';

/** Tells that the customer's fractional-share account ends. */
export const FRSTurnOffModal = ({ visible, onClose }: PopupProps) => {
  const { t } = useTranslation();
  const goOn = () => {
    onClose();
    navigate('StockApp', { screen: 'STPortfolioScreen' });
  };
  return (
    <Alert visible={visible} onRequestClose={onClose}>
      <CloseButton testID="frs_turn_off_modal.close" onPress={onClose} />
      <Box alignItems="center" paddingVertical={8}>
        <Center width={64} height={64} borderRadius={32} backgroundColor={themeColors.warning10}>
          <WarningIcon size={32} weight="fill" color={themeColors.warning100} />
        </Center>
        <Text bold size={18} lineHeight={26} textAlign="center" marginTop={16}>
          {t('stock.turn_off_frs_modal.title')}
        </Text>
        <Text textAlign="center" marginTop={8} marginBottom={24}>
          {t('stock.turn_off_frs_modal.description')}
        </Text>
      </Box>
      <Button label={t('stock.turn_off_frs_modal.cta')} onPress={goOn} />
    </Alert>
  );
};
