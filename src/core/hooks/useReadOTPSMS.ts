import { useCallback, useEffect, useRef, useState } from 'react';
import { readSms } from '@/platform/sms-code';
import { OTP_LENGTH } from '../constants';

const codeOf = (length: number) => new RegExp(`(?<!\\d)\\d{${length}}(?!\\d)`);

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
      const found = codeOf(length).exec(text);
      if (found) setCode(found[0]);
    });
  }, [stop, length]);

  useEffect(() => stop, [stop]);

  return [start, stop, code] as const;
};
