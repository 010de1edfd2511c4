// A bottom sheet without a finger: its content is there from `present` until it is closed, and it tells so.
import {
  createContext,
  useContext,
  useImperativeHandle,
  useState,
  type ComponentType,
  type ReactNode,
  type Ref,
} from 'react';
import { FlatList, Pressable, ScrollView, TextInput, View } from 'react-native';

interface Controls {
  close: () => void;
}

const Enclosing = createContext<Controls>({ close: () => undefined });
export const useBottomSheet = () => useContext(Enclosing);

interface SheetProps {
  ref?: Ref<Controls>;
  index?: number;
  onChange?: (index: number) => void;
  onDismiss?: () => void;
  backdropComponent?: ComponentType<object>;
  children?: ReactNode;
}

export const BottomSheetModal = (props: SheetProps) => {
  const { ref, index = 0, onChange, onDismiss, backdropComponent: Backdrop, children } = props;
  const [isOpen, setIsOpen] = useState(false);
  const close = () => {
    if (!isOpen) return;
    setIsOpen(false);
    onChange?.(-1);
    onDismiss?.();
  };
  const present = () => {
    setIsOpen(true);
    onChange?.(index);
  };
  const controls = { present, close, dismiss: close, forceClose: close, snapToIndex: onChange };
  useImperativeHandle(ref, () => controls);
  if (!isOpen) return null;
  return (
    <Enclosing.Provider value={controls}>
      {Backdrop && <Backdrop />}
      {children}
    </Enclosing.Provider>
  );
};

export const useGestureEventsHandlersDefault = () => ({});

export const BottomSheetBackdrop = ({ pressBehavior }: { pressBehavior?: 'close' | 'none' }) => {
  const { close } = useBottomSheet();
  return <Pressable testID="bottom_sheet.backdrop" onPress={pressBehavior === 'close' ? close : undefined} />;
};

export const BottomSheetHandle = () => null;

export const BottomSheetModalProvider = ({ children }: { children: ReactNode }) => children;
export {
  FlatList as BottomSheetFlatList,
  ScrollView as BottomSheetScrollView,
  TextInput as BottomSheetTextInput,
  View as BottomSheetView,
};
