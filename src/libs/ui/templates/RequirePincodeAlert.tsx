import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Button } from '../atoms/Button';
import { Text } from '../atoms/Text';
import { Alert } from '../molecules/Alert';
import { DialogTop } from '../stock/dialogs/DialogTop';

export interface RequirePincodeAlertProps {
  visible: boolean;
  onClose?: () => void;
  /** Draws the card in its owner's layer, where no window may open above. It shows as long as it is placed. */
  isFAB?: boolean;
}

/** Asks a customer without a PIN to create one before an action that needs it. */
export const RequirePincodeAlert = ({ visible, onClose, isFAB }: RequirePincodeAlertProps) => {
  const { t } = useTranslation();
  const createPin = () => {
    onClose?.();
    navigate('CreatePinCodeScreen', { flow: 'stock' });
  };
  const content = (
    <>
      <DialogTop title={t('stock.require_pincode_alert.title')} onClose={() => onClose?.()} />
      <Text marginTop={16} color={themeColors.text80}>
        {t('stock.require_pincode_alert.description')}
      </Text>
      <Text color={themeColors.text80} marginTop={24} marginBottom={16}>
        {t('stock.require_pincode_alert.subtitle_description')}
      </Text>
      <Button
        accessibilityLabel="create_pin_code"
        label={t('stock.require_pincode_alert.confirm_label')}
        onPress={createPin}
      />
    </>
  );
  if (!isFAB) {
    return (
      <Alert visible={visible} onRequestClose={onClose}>
        {content}
      </Alert>
    );
  }
  return (
    <Box
      position="absolute"
      left={24}
      right={24}
      bottom={24}
      padding={24}
      borderRadius={16}
      backgroundColor={themeColors.popupBackground}
    >
      {content}
    </Box>
  );
};
