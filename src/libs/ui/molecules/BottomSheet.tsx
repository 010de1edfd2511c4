import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import {
  use,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type Ref,
} from 'react';
import { usePreload } from '@/core/hooks';
import { useVerifyPinCodeScreenListener } from '@/core/session/pin';
import { useLatest } from '@/core/utils';
import { keepPlace } from '@/platform/dialogs';
import type { OpenSheetProps } from './OpenSheets';
import { loadSheets, SheetDrawing } from './SheetLayer';

export interface BottomSheetRef {
  present: () => void;
  close: () => void;
}

export interface BottomSheetProps extends Omit<OpenSheetProps, 'modal' | 'onDismiss'> {
  ref?: Ref<BottomSheetRef>;
  /** Called whenever the sheet has closed. */
  onClose?: () => void;
}

/**
 * The sheet of pickers, menus and forms. Without snap points it is as high as its content. Lists inside it are
 * `BottomSheetScrollView` and `BottomSheetFlatList`, which share the finger with the sheet.
 */
export const BottomSheet = ({ ref, onClose, ...sheet }: BottomSheetProps) => {
  const id = useId();
  const draw = use(SheetDrawing);
  const modal = useRef<BottomSheetModal>(null);
  const [isOpen, setIsOpen] = useState(false);
  const isFocused = useIsFocused();
  const isInFront = useLatest(isFocused);

  const goBack = useRef<() => void>(undefined);

  const present = () => {
    goBack.current = keepPlace();
    setIsOpen(true);
    modal.current?.present();
  };
  const close = () => (modal.current ? modal.current.close() : setIsOpen(false));
  useImperativeHandle(ref, () => ({ present, close }), []);

  usePreload(loadSheets);

  const onDismiss = () => {
    setIsOpen(false);
    // Where another screen has opened, readers are there.
    if (isInFront.current) goBack.current?.();
    onClose?.();
  };
  useLayoutEffect(() => {
    if (isOpen) draw(id, { ...sheet, modal, onDismiss });
  });
  useLayoutEffect(() => (isOpen ? () => draw(id) : undefined), [isOpen, id, draw]);

  // A feature asked for the PIN from this sheet and goes on now.
  useVerifyPinCodeScreenListener(close);

  // It belongs to its screen: another one that a notification opens stands free, and so does one that was open already
  // when the sheet was to come.
  useEffect(() => {
    if (isOpen && !isFocused) close();
  }, [isOpen, isFocused]);

  return null;
};
