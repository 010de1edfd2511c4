import { useEffect, useState } from 'react';
import { serverNow } from '@/core/utils';
import { dayjs } from '@/core/utils/dayjs';

/** The longest time that a timer takes. */
const LONGEST = 2 ** 31 - 1;

/** Whether a deadline of the server is still to come; it turns by itself. Without one there is always time. */
export const useIsBefore = (deadline: string | null | undefined) => {
  const [, setPassed] = useState<string>();
  const left = deadline ? dayjs(deadline).valueOf() - serverNow() : undefined;
  const isBefore = left === undefined || left > 0;
  useEffect(() => {
    if (!deadline || !isBefore) return undefined;
    const wait = dayjs(deadline).valueOf() - serverNow();
    const timer = setTimeout(() => setPassed(deadline), Math.min(wait, LONGEST));
    return () => clearTimeout(timer);
  }, [deadline, isBefore]);
  return isBefore;
};
