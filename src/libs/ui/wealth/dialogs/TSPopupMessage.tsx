import type { ReactNode } from 'react';
import { useVerifyPinCodeScreenListener } from '@/core/session';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { Modal } from '../../molecules/Modal';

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
}: TSPopupMessageProps) => {
  useVerifyPinCodeScreenListener(onClose);
  return (
    <Modal isVisible={visible} animationIn="fadeIn" animationOut="fadeOut" onBackButtonPress={onClose}>
      <Box padding={24} borderRadius={16} backgroundColor={themeColors.popupBackground}>
        <Text bold size={18} lineHeight={26}>
          {title}
        </Text>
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
            accessibilityLabel="popup_message"
            onPress={onPressButton}
          />
        ) : null}
        {secondaryButtonLabel && onPressSecondaryButton ? (
          <TouchArea
            label={secondaryButtonLabel}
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
