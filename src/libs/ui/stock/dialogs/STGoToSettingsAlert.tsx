import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { permissions } from '@/platform/permissions';
import { Alert } from '../../molecules/Alert';
import { STButton } from '../STButton';
import { STText } from '../STText';
import { DialogTop } from './DialogTop';

export interface STGoToSettingsAlertProps {
  visible: boolean;
  onClose: () => void;
}

/** Leads to the phone's settings when it keeps the app's notifications back. */
export const STGoToSettingsAlert = ({ visible, onClose }: STGoToSettingsAlertProps) => {
  const { t } = useTranslation();
  const openSettings = () => {
    void permissions.openSettings();
    onClose();
  };
  return (
    <Alert visible={visible} onRequestClose={onClose}>
      <DialogTop title={t('stock.go_to_settings_alert.received_noti_from_mavelo')} onClose={onClose} />
      <STText marginTop={8} marginBottom={24} color={themeColors.text80}>
        {t('stock.go_to_settings_alert.go_to_settings_content')}
      </STText>
      <STButton
        bold
        title={t('stock.go_to_settings_alert.go_to_settings_cta')}
        accessibilityLabel="go_to_settings"
        onPress={openSettings}
      />
    </Alert>
  );
};
