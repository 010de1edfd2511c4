import type { ReactNode } from 'react';

export const PIN_CODE_LENGTH = 4;
export const NEW_PIN_CODE_LENGTH = 6;

export interface WPinCodeLayoutProps {
  /** The digits typed so far; the screen keeps them. */
  pin: string;
  /** Told of every key at once: "0" to "9" or "del". */
  onKeyPress: (key: string) => void;
  digitLength?: number;
  error?: string;
  header?: ReactNode;
  footer?: ReactNode;
  /** false shows a close button. */
  force?: boolean;
  handleClose?: () => void;
  testIDScreen?: string;
}

export const WPinCodeLayout: (props: WPinCodeLayoutProps) => ReactNode = () => null;
