import type { ReactNode } from 'react';
import { useVerifyPinCodeScreenListener } from '@/core/session';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { Modal } from '../../molecules/Modal';
import { DialogTop } from '../../stock/dialogs/DialogTop';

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
  /** The buttons' names in the events of their taps. */
  buttonId?: string;
  secondaryButtonId?: string;
}

/** A message with up to two answers. A press beside it does nothing. */
export const TSPopupMessage = ({
  visible,
  title,
  description,
  buttonLabel,
  buttonType = 'positive',
  secondaryButtonLabel,
  onClose,
  onPressButton,
  onPressSecondaryButton,
  hasCloseButton,
  buttonId = 'popup_message',
  secondaryButtonId,
}: TSPopupMessageProps) => {
  useVerifyPinCodeScreenListener(onClose);
  return (
    <Modal isVisible={visible} animationIn="fadeIn" animationOut="fadeOut" onBackButtonPress={onClose}>
      <Box padding={24} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <DialogTop title={title} onClose={hasCloseButton ? onClose : undefined} />
        <Box marginTop={8} marginBottom={20}>
          {typeof description === 'string' ? (
            <Text color={themeColors.text80}>{description}</Text>
          ) : (
            description
          )}
        </Box>
        {buttonLabel && onPressButton ? (
          <Button
            variation={buttonType === 'destructive' ? 'primary-danger' : 'primary'}
            label={buttonLabel}
            accessibilityLabel={buttonId}
            onPress={onPressButton}
          />
        ) : null}
        {secondaryButtonLabel && onPressSecondaryButton ? (
          <TouchArea
            label={secondaryButtonLabel}
            accessibilityLabel={secondaryButtonId}
            alignItems="center"
            paddingTop={16}
            onPress={onPressSecondaryButton}
          >
            <Text semiBold color={themeColors.primary100}>
              {secondaryButtonLabel}
            </Text>
          </TouchArea>
        ) : null}
      </Box>
    </Modal>
  );
};
