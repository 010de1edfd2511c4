import { XIcon } from 'phosphor-react-native/src/icons/X';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Button } from '../atoms/Button';
import { CircleButton } from '../atoms/CircleButton';
import { Text } from '../atoms/Text';
import { Alert } from '../molecules/Alert';

export interface RequirePincodeAlertProps {
  visible: boolean;
  onClose?: () => void;
}

/** Asks a customer without a PIN to create one before an action that needs it. */
export const RequirePincodeAlert = ({ visible, onClose }: RequirePincodeAlertProps) => {
  const { t } = useTranslation();
  const createPin = () => {
    onClose?.();
    navigate('CreatePinCodeScreen', { flow: 'stock' });
  };
  return (
    <Alert visible={visible} onRequestClose={onClose}>
      <Box
        backgroundColor={themeColors.popupBackground}
        borderRadius={16}
        flexDirection="row"
        justifyContent="space-between"
        alignItems="center"
        marginBottom={16}
      >
        <Text bold size={18} flexShrink={1}>
          {t('stock.require_pincode_alert.title')}
        </Text>
        <CircleButton spokenLabel={t('common.close')} onPress={onClose}>
          <XIcon size={20} color={themeColors.text100} />
        </CircleButton>
      </Box>
      <Text color={themeColors.text80}>{t('stock.require_pincode_alert.description')}</Text>
      <Text color={themeColors.text80} marginTop={24} marginBottom={16}>
        {t('stock.require_pincode_alert.subtitle_description')}
      </Text>
      <Button
        accessibilityLabel="create_pin_code"
        label={t('stock.require_pincode_alert.confirm_label')}
        onPress={createPin}
      />
    </Alert>
  );
};
