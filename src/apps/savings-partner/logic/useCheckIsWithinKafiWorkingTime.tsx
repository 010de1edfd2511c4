import { useState } from 'react';
import { getKafiWorkingTime } from '../api/hours';
import { SavingsKafiOutOfWorkingTimeModal } from '../components/SavingsKafiOutOfWorkingTimeModal';
import { usualWorkingTime, validatedIsWithinWorkingTime } from './workingTime';

/** The partner's hours, and the notice of who comes too late. `flow` is what the customer wants. */
export const useCheckIsWithinKafiWorkingTime = (
  flow: 'open_account' | 'withdraw' = 'withdraw',
  callbackAfterClosePopup?: () => void,
) => {
  const [workingTime, setWorkingTime] = useState(usualWorkingTime);
  const [isVisible, setIsVisibleOutOfWorkingTime] = useState(false);

  const readWorkingTime = async () => {
    const hours = await getKafiWorkingTime();
    if (hours) setWorkingTime(hours);
    return hours;
  };

  return {
    workingTime,
    getKafiWorkingTime: readWorkingTime,
    /** Asks the partner each time: an earlier answer is no longer true. */
    checkIsWithinWorkingTime: async () => validatedIsWithinWorkingTime(await readWorkingTime()),
    setIsVisibleOutOfWorkingTime,
    renderOutOfWorkingTimePopup: (
      <SavingsKafiOutOfWorkingTimeModal
        isVisible={isVisible}
        flow={flow}
        workingTime={workingTime}
        onClose={() => {
          setIsVisibleOutOfWorkingTime(false);
          callbackAfterClosePopup?.();
        }}
      />
    ),
  };
};
