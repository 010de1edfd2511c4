import { useIsFocused } from '@react-navigation/native';
import { use, useState } from 'react';
import type { ModalProps } from 'react-native';
import { Modal } from '@/platform/modal';
import { DialogFrame } from './DialogFrame';
import { UnderLock } from './underLock';

interface SystemModalProps extends Omit<ModalProps, 'onRequestClose'> {
  /** The phone's way back, and the gesture that an iPhone's reader has for it. */
  onRequestClose?: () => void;
}

/**
 * The system's layer above the app. It belongs to its screen: while another one shows, which a notification or the
 * lock may have opened, it waits out of sight. One that would open while the app is locked would lie above the PIN pad, and
 * waits, too; one that is open already lies below it, and keeps what was typed there.
 */
export const SystemModal = ({ visible = true, children, ...modal }: SystemModalProps) => {
  const isFocused = useIsFocused();
  const isWanted = visible && isFocused;
  const isLocked = use(UnderLock);
  const [isOpen, setIsOpen] = useState(isWanted && !isLocked);
  const opens = isWanted && (isOpen || !isLocked);
  if (opens !== isOpen) setIsOpen(opens);
  return (
    <Modal {...modal} visible={opens}>
      <DialogFrame style={{ flex: 1 }} onAccessibilityEscape={modal.onRequestClose}>
        {children}
      </DialogFrame>
    </Modal>
  );
};
