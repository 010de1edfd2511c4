import { createContext, useContext } from 'react';
import { Modal, type ModalProps } from 'react-native';

/** Whether the screen has been taken out of the customer's reach, by the lock. */
export const OutOfReach = createContext(false);

/** The system's layer above the app. It shows only while its screen is within reach. */
export const SystemModal = ({ visible = true, ...modal }: ModalProps) => {
  const isOutOfReach = useContext(OutOfReach);
  return <Modal {...modal} visible={visible && !isOutOfReach} />;
};
