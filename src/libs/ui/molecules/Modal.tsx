import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { StyleProp, ViewStyle } from 'react-native';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';
import { ModalPanel, type ModalPanelProps } from './ModalPanel';

export interface ModalProps extends Omit<ModalPanelProps, 'style'> {
  containerStyle?: StyleProp<ViewStyle>;
  /** The owner's own setter; the panel closes only when the owner hides it. */
  onChangeIsVisible?: (isVisible: boolean) => void;
}

/** The panel of confirmations and results; the owner draws the card. */
export const Modal = ({ containerStyle, children, ...panel }: ModalProps) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalPanel
      {...panel}
      backdropOpacity={0.5}
      backdropTransitionOutTiming={0}
      style={[
        {
          paddingTop: top + SCREEN_PADDING_HORIZONTAL,
          paddingBottom: bottom + SCREEN_PADDING_HORIZONTAL,
          paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
        },
        containerStyle,
      ]}
    >
      {children}
    </ModalPanel>
  );
};
