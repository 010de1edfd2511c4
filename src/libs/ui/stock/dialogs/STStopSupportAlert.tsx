import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Alert } from '../../molecules/Alert';
import { STButton } from '../STButton';
import { STText } from '../STText';
import { DialogTop } from './DialogTop';

export interface STStopSupportAlertProps {
  visible: boolean;
  title?: TextKey;
  description?: TextKey;
  /** The button was pressed. */
  onClose: () => void;
  /** It was closed in another way; the same unless given. */
  onDismiss?: () => void;
}

/** Tells what the own account no longer takes. */
export const STStopSupportAlert = ({
  visible,
  title = 'stock.stock_order_menu.frs_buy_stop_support',
  description = 'stock.stock_order_menu.frs_buy_stop_support_description',
  onClose,
  onDismiss = onClose,
}: STStopSupportAlertProps) => {
  const { t } = useTranslation();
  return (
    <Alert visible={visible} onRequestClose={onDismiss}>
      <DialogTop title={t(title)} />
      <STText marginTop={8} marginBottom={24} color={themeColors.text80}>
        {t(description)}
      </STText>
      <STButton
        title={t('stock.stock_order_menu.understand_label')}
        accessibilityLabel="understand_frs_buy_un_support"
        onPress={onClose}
      />
    </Alert>
  );
};
