import { useTranslation } from '@/core/texts';
import { Alert } from '@/libs/ui';
import { LimitCard } from '../LimitCard';

interface STReachLimitedCreateWatchListProps {
  visible: boolean;
  onClose: () => void;
  onPressButton: () => void;
}

/** Tells that the customer has as many lists as there may be. */
export const STReachLimitedCreateWatchList = (props: STReachLimitedCreateWatchListProps) => {
  const { visible, onClose, onPressButton } = props;
  const { t } = useTranslation();
  return (
    <Alert visible={visible} onRequestClose={onClose}>
      <LimitCard
        title={t('stock.reached_limit_create_watch_list.can_not_create_label')}
        description={t('stock.reached_limit_create_watch_list.can_not_create_description')}
        button={t('stock.reached_limit_create_watch_list.manage_watch_list')}
        buttonId="manage_watch_list"
        onClose={onClose}
        onPressButton={onPressButton}
      />
    </Alert>
  );
};
