import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STAlert, STButton, STText } from '@/libs/ui';

export interface STCancelOrderPopupProps {
  visible: boolean;
  cancelOrderPress: () => void;
  closePopupPress: () => void;
}

/** Asks whether the order shall really be cancelled. */
export const STCancelOrderPopup = ({
  visible,
  cancelOrderPress,
  closePopupPress,
}: STCancelOrderPopupProps) => {
  const { t } = useTranslation();
  return (
    <STAlert visible={visible} onRequestClose={closePopupPress}>
      <STText bold size={18} lineHeight={26}>
        {t('stock.cancel_order_alert.cancel_order_label')}
      </STText>
      <STText marginTop={8} marginBottom={24} color={themeColors.text80}>
        {t('stock.cancel_order_alert.cancel_order_confirm')}
      </STText>
      <STButton
        title={t('stock.cancel_order_alert.cancel_order_label')}
        accessibilityLabel="cancel-order"
        titleColor={themeColors.white}
        backgroundColor={themeColors.destructive}
        onPress={cancelOrderPress}
      />
      <STButton
        title={t('stock.cancel_order_alert.no_cancel_order_label')}
        accessibilityLabel="close-popup"
        marginTop={4}
        titleColor={themeColors.primary100}
        backgroundColor={themeColors.transparent}
        onPress={closePopupPress}
      />
    </STAlert>
  );
};
