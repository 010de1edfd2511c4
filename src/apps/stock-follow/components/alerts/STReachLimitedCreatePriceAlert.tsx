import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { LimitCard } from '../LimitCard';
import { Alert } from '@/libs/ui';

interface STReachLimitedCreatePriceAlertProps {
  visible: boolean;
  onClose: () => void;
  onPressButton: () => void;
}

/** Tells that the customer has as many alerts as there may be. */
export const STReachLimitedCreatePriceAlert = (props: STReachLimitedCreatePriceAlertProps) => {
  const { visible, onClose, onPressButton } = props;
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  return (
    <Alert visible={visible} onRequestClose={onClose}>
      <LimitCard
        title={t('stock.reached_limit_create_price_alert.can_not_create_lable')}
        description={t('stock.reached_limit_create_price_alert.can_not_create_description')}
        button={t('stock.reached_limit_create_price_alert.view_price_alert_list')}
        buttonId="view_price_alert_list"
        onClose={onClose}
        onPressButton={() => {
          logEvent('stock_view_list_of_all_alert_lists', { from_screen: 'pop_up_price_alert_limit' });
          onPressButton();
        }}
      />
    </Alert>
  );
};
