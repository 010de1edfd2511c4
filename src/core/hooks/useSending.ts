import { useRef, useState } from 'react';

/** Sends one thing at a time: a press while one is under way does nothing. */
export const useSending = <Given extends unknown[]>(send: (...given: Given) => Promise<unknown>) => {
  const [isSending, setIsSending] = useState(false);
  const isUnderWay = useRef(false);

  const start = async (...given: Given) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsSending(true);
    try {
      await send(...given);
    } finally {
      isUnderWay.current = false;
      setIsSending(false);
    }
  };
  return [start, isSending] as const;
};
