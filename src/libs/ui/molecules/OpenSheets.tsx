import {
  BottomSheetBackdrop,
  BottomSheetModal,
  BottomSheetModalProvider,
  BottomSheetView,
  useGestureEventsHandlersDefault,
  type BottomSheetBackdropProps,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import { useCallback, useEffect, type ReactNode, type RefObject } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { scheduleOnRN } from 'react-native-worklets';
import { themeColors } from '@/core/theme';
import { endDrag } from './endDrag';

export interface OpenSheetProps extends Omit<BottomSheetModalProps, 'children'> {
  modal: RefObject<BottomSheetModal | null>;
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

/** A field that takes the focus while its sheet still rises would make a browser scroll the sheet out of its place. */
const LAYER = Platform.select({ web: { overflowX: 'clip', overflowY: 'clip' } as ViewStyle });

const OpenSheet = ({ modal, children, handleHeight, ...sheet }: OpenSheetProps) => {
  useEffect(() => modal.current?.present(), [modal]);
  const sizedByContent = sheet.enableDynamicSizing ?? !sheet.snapPoints;
  return (
    <BottomSheetModal
      ref={modal}
      containerStyle={LAYER}
      backgroundStyle={{ backgroundColor: themeColors.popupBackground }}
      enablePanDownToClose
      enableDynamicSizing={sizedByContent}
      handleIndicatorStyle={[styles.handle, { backgroundColor: themeColors.handle }]}
      backdropComponent={Backdrop}
      gestureEventsHandlersHook={useDragHandlers}
      {...(handleHeight === 0 && { handleComponent: null })}
      {...sheet}
    >
      {sizedByContent ? <BottomSheetView>{children}</BottomSheetView> : children}
    </BottomSheetModal>
  );
};

/** The sheets that are open now, by their ids. */
export const OpenSheets = ({ sheets }: { sheets: ReadonlyMap<string, OpenSheetProps> }) => (
  <BottomSheetModalProvider>
    {[...sheets].map(([id, sheet]) => (
      <OpenSheet key={id} {...sheet} />
    ))}
  </BottomSheetModalProvider>
);

const styles = StyleSheet.create({ handle: { width: 60, height: 4, borderRadius: 2 } });
