import { useTranslation } from '@/core/texts';
import { TSPopupMessage } from '@/libs/ui';

interface TradingHoursNoticeProps {
  visible: boolean;
  onClose: () => void;
}

/** Shares are only sold while the market trades. */
export const TradingHoursNotice = ({ visible, onClose }: TradingHoursNoticeProps) => {
  const { t } = useTranslation();
  return (
    <TSPopupMessage
      hasCloseButton
      closeId="close-button"
      closesBeside
      visible={visible}
      title={t('stock.transfer_stock.not_support_at_the_moment')}
      description={t('stock.transfer_stock.time_trading_modal')}
      buttonLabel={t('stock.transfer_stock.understand')}
      buttonId="understood"
      onPressButton={onClose}
      onClose={onClose}
    />
  );
};
