import { useTranslation } from '@/core/texts';
import { openSettings } from '@/core/toast/openSettings';
import { Dialog } from '../../molecules/Dialog';

export interface STGoToSettingsAlertProps {
  visible: boolean;
  onClose: () => void;
}

/** Leads to the phone's settings when it keeps the app's notifications back. */
export const STGoToSettingsAlert = ({ visible, onClose }: STGoToSettingsAlertProps) => {
  const { t } = useTranslation();
  const goOn = () => {
    onClose();
    void openSettings();
  };
  return (
    <Dialog
      isVisible={visible}
      align="left"
      title={t('stock.go_to_settings_alert.received_noti_from_mavelo')}
      content={t('stock.go_to_settings_alert.go_to_settings_content')}
      onClose={onClose}
      hasCross
      closeId="close"
      main={{
        label: t('stock.go_to_settings_alert.go_to_settings_cta'),
        testID: 'go_to_settings',
        onPress: goOn,
      }}
    />
  );
};
