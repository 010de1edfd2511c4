import { useEffect, useState } from 'react';
import { formatNumber } from '@/core/utils';
import { STText, type TextProps } from '@/libs/ui';

const TICK = 60;

interface STCountingNumberProps extends TextProps {
  endNumber: number;
  /** What each tick adds. */
  step?: number;
  initNumber?: number;
  /** Stands behind the number. */
  prefix?: string;
}

/** A number that counts up once, from the moment on which it is first seen. */
export const STCountingNumber = (props: STCountingNumberProps) => {
  const { endNumber, step = 0.7, initNumber = 0, prefix = '', ...text } = props;
  const [shown, setShown] = useState(initNumber);
  useEffect(() => {
    let count = initNumber;
    const timer = setInterval(() => {
      count = Math.min(count + step, endNumber);
      setShown(count);
      if (count >= endNumber) clearInterval(timer);
    }, TICK);
    return () => clearInterval(timer);
    // It counts only once.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return <STText {...text}>{`${formatNumber(shown, { decimalCount: 1 })}${prefix}`}</STText>;
};
