import { LABEL_DEFAULT_VALUE } from '@/core/constants';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { dayjs } from '@/core/utils/dayjs';
import { Alert } from '../../molecules/Alert';
import { STButton } from '../STButton';
import { STText } from '../STText';
import { DialogTop } from './DialogTop';

export interface STMaintenanceAlertProps {
  visible: boolean;
  /** When the maintenance ends. */
  maintenanceTime?: string | null;
  onMaintenancePopupClose: () => void;
}

/** Tells that a part of the stock section is under maintenance, and until when. */
export const STMaintenanceAlert = (props: STMaintenanceAlertProps) => {
  const { visible, maintenanceTime, onMaintenancePopupClose } = props;
  const { t } = useTranslation();
  const end = dayjs(maintenanceTime ?? '');
  return (
    <Alert visible={visible} onRequestClose={onMaintenancePopupClose}>
      <DialogTop title={t('stock.maintenance_alert.title')} />
      <STText marginTop={8} marginBottom={24} color={themeColors.text80}>
        {`${t('stock.maintenance_alert.description')} `}
        <STText semiBold>{end.isValid() ? end.format('HH:mm DD/MM/YYYY') : LABEL_DEFAULT_VALUE}</STText>
      </STText>
      <STButton
        title={t('stock.maintenance_alert.understand_label')}
        accessibilityLabel="understand"
        onPress={onMaintenancePopupClose}
      />
    </Alert>
  );
};
