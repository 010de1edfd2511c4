import type { ReactNode } from 'react';
import type { SuggestionRules } from './suggestions';

export interface WAmountInputScreenTemplateProps extends SuggestionRules {
  title?: string;
  /** As it is shown: "1,500,000", or empty while nothing is entered. */
  amount: string;
  inputLabel?: string;
  inputPlaceholder?: string;
  error?: string;
  submitDisabled?: boolean;
  onSubmitPress?: () => void;
  submitButtonLabel?: string;
  onSuggestionPress?: (amount: number) => void;
  /** Told of every key at once: "0" to "9", "000" or ".", "del". */
  onKeyPress?: (key: string) => void;
  onUsingMaxAmount?: () => void;
  showInputMax?: boolean;
  aboveInput?: ReactNode;
  belowInput?: ReactNode;
  integerOnly?: boolean;
  testIDScreen?: string;
}

export const WAmountInputScreenTemplate: (props: WAmountInputScreenTemplateProps) => ReactNode = () => null;
