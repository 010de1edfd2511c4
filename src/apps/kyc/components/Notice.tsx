import { Box, Button, DialogCard, Modal } from '@/libs/ui';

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
  /** Unless it is given, only the buttons close the notice. */
  onBackdropPress?: () => void;
  testIDScreen: string;
}

/** What stops the identity check, and the ways on. */
export const Notice = ({
  isVisible,
  title,
  content,
  main,
  other,
  onBackdropPress,
  testIDScreen,
}: NoticeProps) => (
  <Modal isVisible={isVisible} animationIn="fadeIn" animationOut="fadeOut" onBackdropPress={onBackdropPress}>
    <DialogCard title={title} content={content}>
      <Box gap={12}>
        <Button {...main} testIDScreen={testIDScreen} />
        {other ? <Button variation="secondary-white" {...other} testIDScreen={testIDScreen} /> : null}
      </Box>
    </DialogCard>
  </Modal>
);
