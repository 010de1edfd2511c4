import { permissions } from '@/platform/permissions';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { Modal } from '../../molecules/Modal';
import { WButton } from '../controls/WButton';

export interface SaveQrDialogProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Leads to the phone's settings when the app may save no pictures. */
export const SaveQrDialog = ({ isVisible, onClose }: SaveQrDialogProps) => {
  const { t } = useTranslation();
  const openSettings = () => {
    onClose();
    void permissions.openSettings();
  };
  return (
    <Modal
      isVisible={isVisible}
      animationIn="fadeIn"
      animationOut="fadeOut"
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
    >
      <Box padding={20} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Text bold size={18} lineHeight={26} textAlign="center">
          {t('bank_transfer.save_qr_code')}
        </Text>
        <Text marginTop={12} textAlign="center" color={themeColors.text80}>
          {t('bank_transfer.save_qr_code_description')}
        </Text>
        <Box flexDirection="row" gap={12} marginTop={20}>
          <WButton
            flex={1}
            minHeight={44}
            variation="tertiary"
            label={t('bank_transfer.later')}
            testID="later"
            onPress={onClose}
          />
          <WButton
            flex={1}
            minHeight={44}
            label={t('bank_transfer.go_to_setting')}
            testID="setting"
            onPress={openSettings}
          />
        </Box>
      </Box>
    </Modal>
  );
};
