import { useEffect, useEffectEvent, useState } from 'react';
import { readConversion, type ConversionRequest } from '../../api/conversions';

// In ms.
const POLL_EVERY = 3000;
const MOST_POLLS = 6;
/** The customer reads that it is done before the next page opens. */
const DONE_SHOWS = 500;

const STATES: Partial<Record<string, 'selling_done' | 'depositing' | 'finished'>> = {
  ORDER_FORCE_SELL_COMPLETED: 'selling_done',
  REWARD_DEPOSIT_COMPLETED: 'depositing',
  WITHDRAWAL_CREATED: 'depositing',
  PARTNER_CASH_TRANSFER_RECEIVED: 'finished',
};
export type Progress = 'processing' | 'selling_done' | 'depositing' | 'finished' | 'take_time' | 'error';

/** Follows a conversion until the partner has the money, for about twenty seconds. It goes on without that. */
export const useProgress = (id: string, onArrived: (request: ConversionRequest) => void) => {
  const [progress, setProgress] = useState<Progress>('processing');
  const arrive = useEffectEvent(onArrived);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const poll = async (count: number) => {
      if (count === MOST_POLLS) return setProgress('take_time');
      const request = await readConversion(id);
      if (isOver) return;
      if (!request) return setProgress('error');
      const next = STATES[request.status ?? ''] ?? 'processing';
      setProgress(next);
      if (next === 'finished') timer = setTimeout(() => arrive(request), DONE_SHOWS);
      else wait(count + 1);
    };
    const wait = (count: number) => {
      timer = setTimeout(() => void poll(count), POLL_EVERY);
    };
    wait(0);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [id]);
  return progress;
};
