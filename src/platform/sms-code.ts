import { requireOptionalNativeModule, type NativeModule } from 'expo';

/** Waits for an SMS with a code and hands over its text. Answers how to stop. */
export type ReadSms = (onMessage: (text: string) => void) => () => void;

declare class SmsCodeModule extends NativeModule<{ onMessage: (message: { text?: string }) => void }> {}

/** Android's own module (`modules/sms-code`). On iOS only the keyboard sees messages, and offers their codes. */
const sms = requireOptionalNativeModule<SmsCodeModule>('SmsCode');

export const readSms: ReadSms = (onMessage) => {
  const subscription = sms?.addListener('onMessage', ({ text }) => text && onMessage(text));
  return () => subscription?.remove();
};
