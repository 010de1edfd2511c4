import type { ReactNode } from 'react';

type CodeTarget = 'phone' | 'verify_phone' | 'email' | 'verify_email';

export interface WOTPLayoutProps {
  /** The phone number or e-mail address that receives the code. */
  input?: string;
  type?: CodeTarget;
  otpLength?: number;
  /** Takes the code when the customer confirms; the boxes empty when it has finished. */
  onSubmit: (code: string) => unknown;
  /** The owner's own way of sending, on open and on resend. */
  onSendOTP?: () => unknown;
  alternateEmailAPI?: boolean;
  /** Masks the target. */
  hideInfo?: boolean;
  testIDScreen?: string;
  /** The owner draws the screen's frame. */
  useAsTemplate?: boolean;
  receiveContent?: string;
  hideResendOTP?: boolean;
  hideCommonError?: boolean;
  submitButtonDisabled?: boolean;
  loading?: boolean;
  /** false when the owner has sent the code already. */
  enableAutoSendOTP?: boolean;
}

export const WOTPLayout: (props: WOTPLayoutProps) => ReactNode = () => null;
