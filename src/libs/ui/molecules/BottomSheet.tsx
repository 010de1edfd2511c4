import {
  BottomSheetBackdrop,
  BottomSheetModal,
  BottomSheetView,
  useGestureEventsHandlersDefault,
  type BottomSheetBackdropProps,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import {
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  type ReactNode,
  type Ref,
} from 'react';
import { StyleSheet } from 'react-native';
import { scheduleOnRN } from 'react-native-worklets';
import { useVerifyPinCodeScreenListener } from '@/core/session/pin';
import { themeColors } from '@/core/theme';
import { endDrag } from './endDrag';
import { OutOfReach } from './SystemModal';

export { BottomSheetFlatList, BottomSheetScrollView, useBottomSheet } from '@gorhom/bottom-sheet';

/** What opens and closes a sheet: `present()`, `close()`. */
export type BottomSheetRef = BottomSheetModal;

export interface BottomSheetProps extends Omit<BottomSheetModalProps, 'children'> {
  ref?: Ref<BottomSheetRef | null>;
  /** Called whenever the sheet has closed. */
  onClose?: () => void;
  /** 0 leaves the handle out. */
  handleHeight?: number;
  children?: ReactNode;
}

/** The sheet's own handling of a finger; what was pressed when the drag began is not pressed by its end. */
const useDragHandlers = () => {
  const handlers = useGestureEventsHandlersDefault();
  const { handleOnEnd } = handlers;
  return {
    ...handlers,
    handleOnEnd: useCallback<typeof handleOnEnd>(
      (source, event) => {
        'worklet';
        scheduleOnRN(endDrag);
        handleOnEnd(source, event);
      },
      [handleOnEnd],
    ),
  };
};

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    pressBehavior="close"
    opacity={0.4}
    style={[props.style, { backgroundColor: themeColors.mono100 }]}
  />
);

/**
 * The sheet of pickers, menus and forms. Without snap points it is as high as its content. Lists inside it are
 * `BottomSheetScrollView` and `BottomSheetFlatList`, which share the finger with the sheet.
 */
export const BottomSheet = ({ ref, children, onClose, handleHeight, ...sheet }: BottomSheetProps) => {
  const modal = useRef<BottomSheetModal>(null);
  useImperativeHandle<BottomSheetModal | null, BottomSheetModal | null>(ref, () => modal.current, []);

  // A feature asked for the PIN from this sheet and goes on now.
  useVerifyPinCodeScreenListener(() => modal.current?.close());

  const isOutOfReach = useContext(OutOfReach);
  useEffect(() => {
    if (isOutOfReach) modal.current?.close();
  }, [isOutOfReach]);

  const sizedByContent = sheet.enableDynamicSizing ?? !sheet.snapPoints;
  return (
    <BottomSheetModal
      ref={modal}
      backgroundStyle={{ backgroundColor: themeColors.popupBackground }}
      enablePanDownToClose
      enableDynamicSizing={sizedByContent}
      handleIndicatorStyle={[styles.handle, { backgroundColor: themeColors.handle }]}
      backdropComponent={Backdrop}
      gestureEventsHandlersHook={useDragHandlers}
      {...(handleHeight === 0 && { handleComponent: null })}
      onDismiss={onClose}
      {...sheet}
    >
      {sizedByContent ? <BottomSheetView>{children}</BottomSheetView> : children}
    </BottomSheetModal>
  );
};

const styles = StyleSheet.create({ handle: { width: 60, height: 4, borderRadius: 2 } });
