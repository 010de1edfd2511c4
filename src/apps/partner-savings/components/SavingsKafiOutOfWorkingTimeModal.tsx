import { useTranslation } from '@/core/texts';
import { TSPopupMessage } from '@/libs/ui';
import type { WorkingTime } from '../api/hours';
import { formattedHours } from '../logic/workingTime';

interface SavingsKafiOutOfWorkingTimeModalProps {
  isVisible: boolean;
  workingTime: WorkingTime;
  onClose: () => void;
}

/** The partner takes no withdrawals at this hour. */
export const SavingsKafiOutOfWorkingTimeModal = (props: SavingsKafiOutOfWorkingTimeModalProps) => {
  const { isVisible, workingTime, onClose } = props;
  const { t } = useTranslation();
  const hours = { from: formattedHours(workingTime.from), to: formattedHours(workingTime.to) };
  return (
    <TSPopupMessage
      visible={isVisible}
      title={t('sa_kafi_out_of_working_time.title')}
      description={t('sa_kafi_out_of_working_time.description_withdraw', hours)}
      buttonLabel={t('common.close')}
      onClose={onClose}
      onPressButton={onClose}
    />
  );
};
