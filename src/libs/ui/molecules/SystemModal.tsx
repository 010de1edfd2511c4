import { useIsFocused } from '@react-navigation/native';
import type { ModalProps } from 'react-native';
import { Modal } from '@/platform/modal';
import { DialogFrame } from './DialogFrame';

interface SystemModalProps extends Omit<ModalProps, 'onRequestClose'> {
  /** The phone's way back, and the gesture that an iPhone's reader has for it. */
  onRequestClose?: () => void;
}

/**
 * The system's layer above the app. It belongs to its screen: while another one shows, which a notification or the
 * lock may have opened, it waits out of sight.
 */
export const SystemModal = ({ visible = true, children, ...modal }: SystemModalProps) => {
  const isFocused = useIsFocused();
  return (
    <Modal {...modal} visible={visible && isFocused}>
      <DialogFrame style={{ flex: 1 }} onAccessibilityEscape={modal.onRequestClose}>
        {children}
      </DialogFrame>
    </Modal>
  );
};
