import type { ReactNode } from 'react';
import { useVerifyPinCodeScreenListener } from '@/core/session';
import { Dialog } from '../../molecules/Dialog';

export interface TSPopupMessageProps {
  visible: boolean;
  title: string;
  description: ReactNode;
  buttonLabel?: string;
  buttonType?: 'positive' | 'destructive';
  secondaryButtonLabel?: string;
  onClose: () => void;
  onPressButton?: () => void;
  onPressSecondaryButton?: () => void;
  hasCloseButton?: boolean;
  /** The cross's name in the events of its taps. */
  closeId?: string;
  /** A press beside the card closes, too. */
  closesBeside?: boolean;
  /** The buttons' names in the events of their taps. */
  buttonId?: string;
  secondaryButtonId?: string;
}

/** A `Dialog` by the names of the savings' messages; it closes when the PIN is asked for. */
export const TSPopupMessage = (props: TSPopupMessageProps) => {
  const { visible, title, description, buttonLabel, buttonType, secondaryButtonLabel } = props;
  const { onClose, onPressButton, onPressSecondaryButton, hasCloseButton } = props;
  const { buttonId = 'popup_message', secondaryButtonId, closeId = 'close', closesBeside } = props;
  useVerifyPinCodeScreenListener(onClose);
  return (
    <Dialog
      isVisible={visible}
      align="left"
      title={title}
      content={description}
      onClose={onClose}
      hasCross={hasCloseButton}
      closeId={closeId}
      closesBeside={closesBeside}
      main={
        buttonLabel && onPressButton
          ? {
              label: buttonLabel,
              accessibilityLabel: buttonId,
              variation: buttonType === 'destructive' ? 'primary-danger' : 'primary',
              onPress: onPressButton,
            }
          : undefined
      }
      other={
        secondaryButtonLabel && onPressSecondaryButton
          ? {
              label: secondaryButtonLabel,
              testID: secondaryButtonId,
              onPress: onPressSecondaryButton,
            }
          : undefined
      }
    />
  );
};
