import { useCallback, useEffect, useRef, useState } from 'react';
import { readSms } from '@/platform/sms-code';
import { OTP_LENGTH } from '../constants';

/** Nothing where another number could be the code as well, such as a year: some codes are sent as soon as they are read. */
const codeOf = (text: string, length: number) => {
  const [code, another] = new Set(text.match(new RegExp(`(?<!\\d)\\d{${length}}(?!\\d)`, 'g')));
  return another ? undefined : code;
};

/** Waits for the one-time code of an SMS: how to start, how to stop, and the code once one has come. */
export const useReadOTPSMS = (length = OTP_LENGTH) => {
  const [code, setCode] = useState('');
  const end = useRef<() => void>(undefined);

  const stop = useCallback(() => {
    end.current?.();
    end.current = undefined;
  }, []);

  const start = useCallback(() => {
    stop();
    setCode('');
    end.current = readSms((text) => {
      const found = codeOf(text, length);
      if (found) setCode(found);
    });
  }, [stop, length]);

  useEffect(() => stop, [stop]);

  return [start, stop, code] as const;
};
