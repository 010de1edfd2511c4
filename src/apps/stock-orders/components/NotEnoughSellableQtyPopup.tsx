import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Alert, STButton, STText } from '@/libs/ui';

interface NotEnoughSellableQtyPopupProps {
  visible: boolean;
  onClose: () => void;
  description: TextKey;
}

/** Nobody can sell what they don't hold. */
export const NotEnoughSellableQtyPopup = (props: NotEnoughSellableQtyPopupProps) => {
  const { visible, onClose, description } = props;
  const { t } = useTranslation();
  if (!visible) return null;
  return (
    <Alert visible onRequestClose={onClose}>
      <STText bold size={18} lineHeight={26}>
        {t('stock.stock_order_menu.can_not_sell_stock')}
      </STText>
      <STText marginTop={8} marginBottom={24} color={themeColors.text80}>
        {t(description).replaceAll('<br/>', '\n')}
      </STText>
      <STButton
        title={t('stock.stock_order_menu.understand_label')}
        accessibilityLabel="not_enough_sellable_qty_understand"
        onPress={onClose}
      />
    </Alert>
  );
};
