import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { CloseButton } from '../../atoms/CloseButton';
import { Modal } from '../../molecules/Modal';
import { RichText } from '../../molecules/RichText';
import { WButton } from '../controls/WButton';
import { useMaintenanceNotice } from './maintenance';

interface SavingsKafiMaintenanceModalProps {
  visible?: boolean;
  onClose: () => void;
}

/** Tells what the savings partner does not take on right now, and until when. */
export const SavingsKafiMaintenanceModal = ({
  visible = false,
  onClose,
}: SavingsKafiMaintenanceModalProps) => {
  const { t } = useTranslation();
  const notice = useMaintenanceNotice();
  return (
    <Modal isVisible={visible} onBackdropPress={onClose} onBackButtonPress={onClose}>
      <Box padding={24} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Box flexDirection="row" alignItems="flex-start" gap={12}>
          <Text bold flex={1} size={18} lineHeight={26}>
            {t('savings_kafi_maintenance_modal.title')}
          </Text>
          <CloseButton testID="maintenance.close.touch_area" onPress={onClose} color={themeColors.text60} />
        </Box>
        {notice ? (
          <RichText
            text={notice.text}
            values={notice.values}
            marginTop={8}
            marginBottom={24}
            color={themeColors.text80}
          />
        ) : null}
        <WButton
          minHeight={46}
          label={t('savings_kafi_maintenance_modal.close')}
          accessibilityLabel="close"
          onPress={onClose}
        />
      </Box>
    </Modal>
  );
};
