import { useEffect, useRef, useState, type ComponentRef } from 'react';
import type { TextInput } from 'react-native';
import { COUNTDOWN_DURATION, OTP_REGEX } from '@/core/constants';
import { useReadOTPSMS } from '@/core/hooks';
import { isEmailTarget, useSendCode, type CodeTarget } from './sendCode';
import { useCountdownSeconds } from './useCountdownSeconds';

interface OneTimeCodeOptions {
  input?: string;
  type: CodeTarget;
  otpLength: number;
  onSubmit: (code: string) => unknown;
  onSendOTP?: () => unknown;
  alternateEmailAPI: boolean;
  enableAutoSendOTP: boolean;
}

/** One run of a step at a time: a second press while the first is still at work is ignored. */
const useOneAtATime = () => {
  const isRunning = useRef(false);
  return async (step: () => unknown) => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await step();
    } finally {
      isRunning.current = false;
    }
  };
};

/** A code on its way: sent, counted down, read from the message or typed, handed over. */
export const useOneTimeCode = (options: OneTimeCodeOptions) => {
  const { input, type, otpLength, onSubmit, onSendOTP, alternateEmailAPI, enableAutoSendOTP } = options;
  const [code, setCode] = useState('');
  const take = (text: string) => {
    if (text.length <= otpLength && OTP_REGEX.test(text)) setCode(text);
  };
  const { seconds, restart } = useCountdownSeconds(COUNTDOWN_DURATION);
  const hiddenField = useRef<ComponentRef<typeof TextInput>>(null);
  const sendCode = useSendCode();
  const [startReadSMS, stopReadSMS, codeOfMessage] = useReadOTPSMS();
  const [lastRead, setLastRead] = useState('');
  if (codeOfMessage !== lastRead) {
    setLastRead(codeOfMessage);
    if (codeOfMessage) take(codeOfMessage);
  }

  const sendOnce = useOneAtATime();
  const submitOnce = useOneAtATime();

  const focus = (delay: number) => void setTimeout(() => hiddenField.current?.focus(), delay);

  const sendOTP = () =>
    sendOnce(async () => {
      if (onSendOTP) {
        await onSendOTP();
        focus(500);
      } else if (isEmailTarget(type)) {
        sendCode.toEmail(input, otpLength, alternateEmailAPI);
      } else {
        sendCode.toPhone(input, otpLength);
        startReadSMS();
      }
      restart();
    });

  useEffect(() => {
    if (enableAutoSendOTP) void sendOTP();
    else restart();
    return stopReadSMS;
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once, when the layout opens
  }, []);

  const submit = () =>
    submitOnce(async () => {
      await onSubmit(code);
      setCode('');
    });

  return { code, seconds, hiddenField, focus, sendOTP, take, submit };
};
