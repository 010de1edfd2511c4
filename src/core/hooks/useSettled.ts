import { useEffect, useState } from 'react';

/** What was typed last, once nothing more has been typed for so many ms. */
export const useSettled = (typed: string, pause: number) => {
  const [settled, setSettled] = useState(typed);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(typed), pause);
    return () => clearTimeout(timer);
  }, [typed, pause]);
  return settled;
};
