import { themeColors } from '@/core/theme';
import { CloseButton, Box, Button, DialogCard, Modal } from '@/libs/ui';

interface Answer {
  label: string;
  accessibilityLabel: string;
  onPress: () => void;
}

interface NoticeProps {
  isVisible: boolean;
  title: string;
  content: string;
  main: Answer;
  other?: Answer;
  /** Adds a close mark, and lets a press beside the notice close it. */
  onClose?: () => void;
  testIDScreen: string;
}

/** What stops the identity check, and the ways on. */
export const Notice = ({ isVisible, title, content, main, other, onClose, testIDScreen }: NoticeProps) => (
  <Modal isVisible={isVisible} animationIn="fadeIn" animationOut="fadeOut" onBackdropPress={onClose}>
    <DialogCard title={title} content={content}>
      {onClose ? (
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
      <Box gap={12}>
        <Button {...main} testIDScreen={testIDScreen} />
        {other ? <Button variation="secondary-white" {...other} testIDScreen={testIDScreen} /> : null}
      </Box>
    </DialogCard>
  </Modal>
);
