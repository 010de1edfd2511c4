import { useState } from 'react';
import { useSending } from '@/core/hooks';
import { showFailure } from '@/core/toast';
import { getKafiWorkingTime, type WorkingTime } from '../api/hours';
import { SavingsKafiOutOfWorkingTimeModal } from '../components/SavingsKafiOutOfWorkingTimeModal';
import { validatedIsWithinWorkingTime } from './workingTime';

/** A sheet has closed by then. */
const SHEET_CLOSES = 600;

/** Lets through what the partner does in its hours only. It is asked at each press: an earlier answer is old. */
export const useCheckIsWithinKafiWorkingTime = () => {
  const [workingTime, setWorkingTime] = useState<WorkingTime>();
  const [isVisible, setIsVisibleOutOfWorkingTime] = useState(false);

  const [doWithinWorkingTime, isChecking] = useSending(async (act: () => void) => {
    const hours = await getKafiWorkingTime();
    // Not to know the hours is not to be closed.
    if (!hours) return showFailure();
    if (validatedIsWithinWorkingTime(hours)) return act;
    setWorkingTime(hours);
    setTimeout(() => setIsVisibleOutOfWorkingTime(true), SHEET_CLOSES);
  });

  return {
    doWithinWorkingTime: (act: () => void) => void doWithinWorkingTime(act),
    isChecking,
    renderOutOfWorkingTimePopup: workingTime ? (
      <SavingsKafiOutOfWorkingTimeModal
        isVisible={isVisible}
        workingTime={workingTime}
        onClose={() => setIsVisibleOutOfWorkingTime(false)}
      />
    ) : null,
  };
};
