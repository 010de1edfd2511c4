import type { ReactNode } from 'react';
import { Center, DialogCard, Modal, WButton, WLink } from '@/libs/ui';

interface QuestionProps {
  isVisible: boolean;
  title: string;
  content: ReactNode;
  yes: string;
  no: string;
  isBusy?: boolean;
  onYes: () => void;
  onNo: () => void;
  /** First part of the test ids. */
  id: string;
}

/** A question whose yes leads on. */
export const Question = ({ isVisible, title, content, yes, no, isBusy, onYes, onNo, id }: QuestionProps) => (
  <Modal isVisible={isVisible} animationIn="fadeIn" animationOut="fadeOut" onBackButtonPress={onNo}>
    <DialogCard title={title} content={content}>
      <WButton label={yes} minHeight={46} disabled={isBusy} testID={`${id}_yes.touch_area`} onPress={onYes} />
      <Center marginTop={16}>
        <WLink label={no} testID={`${id}_no.touch_area`} onPress={onNo} />
      </Center>
    </DialogCard>
  </Modal>
);
