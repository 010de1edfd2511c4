/*
 * Shows a warning box with the caller's message or, without one, a note that names the partner's
 * opening and closing hours.
 */
import { useTranslation } from '@/core/texts';
import { WWarningBox } from '@/libs/ui';
import type { WorkingTime } from '../api/hours';
import { formattedHours } from '../logic/workingTime';

interface KafiWorkingTimeWarningProps {
  workingTime: WorkingTime;
  /** In place of the usual note. */
  message?: string;
}

/** Tells when the partner goes on with something. */
export const KafiWorkingTimeWarning = ({ workingTime, message }: KafiWorkingTimeWarningProps) => {
  const { t } = useTranslation();
  // Both are ISO times, shown in Vietnam's hour whatever the phone's zone: 01:00 UTC reads 08h00.
  const { from, to } = workingTime;
  return (
    <WWarningBox
      text={
        message ??
        t('sa_kafi_transaction_detail.note_content_out_working_time', {
          from: formattedHours(from),
          to: formattedHours(to),
        })
      }
    />
  );
};
