import { themeColors } from '@/core/theme';
import { Button, type ButtonProps } from '../../atoms/Button';
import { CloseButton } from '../../atoms/CloseButton';
import { Modal, type ModalProps } from '../../molecules/Modal';
import { DialogCard, type DialogCardProps } from './DialogCard';

interface Answer extends Pick<ButtonProps, 'accessibilityLabel' | 'disabled' | 'testID'> {
  label: string;
  onPress: () => void;
}

export interface WNoticeProps
  extends
    Pick<ModalProps, 'isVisible' | 'onChangeIsVisible' | 'testID'>,
    Pick<DialogCardProps, 'title' | 'content'> {
  /** The prominent answer. */
  main: Answer;
  other?: Answer;
  /** The system's back action. */
  onClose?: () => void;
  /** Adds a cross; it and a press beside the card close, too. */
  hasCross?: boolean;
  testIDScreen?: string;
}

/** A short notice or question with one or two answers. It closes when its owner hides it. */
export const WNotice = (props: WNoticeProps) => {
  const { title, content, main, other, onClose, hasCross, testIDScreen = '', ...modal } = props;
  return (
    <Modal
      animationIn="fadeIn"
      animationOut="fadeOut"
      onBackButtonPress={onClose}
      onBackdropPress={hasCross ? onClose : undefined}
      {...modal}
    >
      <DialogCard title={title} content={content}>
        {hasCross ? (
          <CloseButton
            testID={`${testIDScreen}.close_notice.touch_area`}
            position="absolute"
            top={16}
            right={16}
            onPress={onClose}
            size={16}
            color={themeColors.text60}
          />
        ) : null}
        <Button {...main} testIDScreen={testIDScreen} />
        {other ? <Button variation="tertiary" marginTop={8} {...other} testIDScreen={testIDScreen} /> : null}
      </DialogCard>
    </Modal>
  );
};
