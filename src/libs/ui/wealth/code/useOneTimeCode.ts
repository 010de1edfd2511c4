import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { Keyboard, Platform, type TextInput } from 'react-native';
import { COUNTDOWN_DURATION, OTP_REGEX } from '@/core/constants';
import { useCountDown, useReadOTPSMS } from '@/core/hooks';
import { showFailure } from '@/core/toast';
import { afterKey } from '../pin/afterKey';
import { isEmailTarget, useSendCode, type CodeTarget } from './sendCode';

interface OneTimeCodeOptions {
  input?: string;
  type: CodeTarget;
  otpLength: number;
  onSubmit: (code: string) => unknown;
  onSendOTP?: () => unknown;
  /** The code is taken from its message also when the owner sends it. */
  readsMessage?: boolean;
  alternateEmailAPI: boolean;
  enableAutoSendOTP: boolean;
}

/** What is known of the last code that was asked for. */
export type Delivery = 'on its way' | 'sent' | 'not sent';

/** One run of a step at a time: a press while the last one is still at work is ignored. */
const useOneAtATime = () => {
  const isRunning = useRef(false);
  return (step: () => Promise<void>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    // What fails here is the owner's work, and the owner has shown it.
    void step()
      .catch(() => undefined)
      .finally(() => {
        isRunning.current = false;
      });
  };
};

/** A code on its way: sent, counted down, read from the message or typed, handed over. */
export const useOneTimeCode = (options: OneTimeCodeOptions) => {
  const { input, type, otpLength, onSubmit, onSendOTP, readsMessage, alternateEmailAPI, enableAutoSendOTP } =
    options;
  const [code, setCode] = useState('');
  const take = (text: string) => {
    if (text.length <= otpLength && OTP_REGEX.test(text)) setCode(text);
  };
  /** A number pad's key. The next one may come before this one is drawn. */
  const press = (key: string) => setCode((typed) => afterKey(typed, key, otpLength));
  const { countdown, resetCountdown } = useCountDown(COUNTDOWN_DURATION);
  const [delivery, setDelivery] = useState<Delivery>(enableAutoSendOTP ? 'on its way' : 'sent');
  const hiddenField = useRef<ComponentRef<typeof TextInput>>(null);
  const sendCode = useSendCode();
  const [startReadSMS, stopReadSMS, codeOfMessage] = useReadOTPSMS(otpLength);
  const [lastRead, setLastRead] = useState('');
  if (codeOfMessage !== lastRead) {
    setLastRead(codeOfMessage);
    if (codeOfMessage) take(codeOfMessage);
  }

  const sendOnce = useOneAtATime();
  const submitOnce = useOneAtATime();

  const openKeyboard = () => {
    // On Android a field whose keyboard was hidden keeps the focus, and isn't given it again.
    if (Platform.OS === 'android' && !Keyboard.isVisible()) hiddenField.current?.blur();
    hiddenField.current?.focus();
  };
  const focus = (delay: number) => void setTimeout(openKeyboard, delay);

  const send = async () => {
    if (onSendOTP) {
      if (readsMessage) startReadSMS();
      await onSendOTP();
      focus(500);
    } else if (isEmailTarget(type)) {
      await sendCode.toEmail(input, otpLength, alternateEmailAPI);
    } else {
      startReadSMS();
      await sendCode.toPhone(input, otpLength);
    }
  };

  const sendOTP = () =>
    sendOnce(async () => {
      setDelivery('on its way');
      try {
        await send();
        setDelivery('sent');
        resetCountdown();
      } catch (error) {
        setDelivery('not sent');
        // The owner's way of sending has told of its failure itself.
        if (!onSendOTP) showFailure(error);
      }
    });

  useEffect(() => {
    if (enableAutoSendOTP) sendOTP();
    else resetCountdown();
    return stopReadSMS;
    // Only the opening of the layout sends by itself.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const submit = () =>
    submitOnce(async () => {
      await onSubmit(code);
      setCode('');
    });

  /** The next code can be asked for after a while, or at once when this one was not sent. */
  const seconds = delivery === 'not sent' ? 0 : countdown;
  return { code, delivery, seconds, hiddenField, focus, sendOTP, take, press, submit };
};
