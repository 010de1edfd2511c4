import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState, type ReactNode } from 'react';
import {
  useWindowDimensions,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useIsPremium } from '@/core/state';
import { Trans, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { ScrollView } from '../../atoms/ScrollView';
import { Text } from '../../atoms/Text';
import { ModalPanel } from '../../molecules/ModalPanel';

export interface WPolicyPopupProps {
  visible: boolean;
  onRequestClose: () => void;
  title: string;
  /** May mark stretches as `<bold>` and `<italic>`. */
  description: TextKey;
  buttonLabel: string;
  /** The rows of the table. */
  children: ReactNode;
}

/** Where a table ends below what is seen of it. */
const useHiddenRows = () => {
  const heights = useRef({ seen: 0, all: 0, above: 0 });
  const [areHidden, setAreHidden] = useState(false);
  const note = (known: Partial<typeof heights.current>) => {
    const { seen, all, above } = Object.assign(heights.current, known);
    setAreHidden(all - above - seen > 1);
  };
  return {
    areHidden,
    table: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => note({ seen: nativeEvent.layout.height }),
      onContentSizeChange: (_: number, height: number) => note({ all: height }),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        note({ above: nativeEvent.contentOffset.y }),
      scrollEventThrottle: 32,
    },
  };
};

/** Explains a rule in a table. */
export const WPolicyPopup = (props: WPolicyPopupProps) => {
  const { visible, onRequestClose, title, description, buttonLabel, children } = props;
  const isPremium = useIsPremium();
  const { height } = useWindowDimensions();
  const color = themeColors.text80;
  const { areHidden, table } = useHiddenRows();
  return (
    <ModalPanel
      isVisible={visible}
      animationIn="fadeIn"
      animationOut="fadeOut"
      hideModalContentWhileAnimating
      backdropOpacity={isPremium ? 0.9 : 0.2}
      onBackdropPress={onRequestClose}
      onBackButtonPress={onRequestClose}
      style={{ padding: 24, justifyContent: 'center' }}
    >
      <Box
        maxHeight={Math.min(588, height - 48)}
        padding={23}
        borderRadius={16}
        backgroundColor={themeColors.popupBackground}
      >
        <Text bold size={18} lineHeight={26} textAlign="center">
          {title}
        </Text>
        <Text marginTop={8} marginBottom={16} textAlign="center" color={color}>
          <Trans
            i18nKey={description}
            components={{
              bold: <Text bold color={color} />,
              italic: <Text fontStyle="italic" color={color} />,
            }}
          />
        </Text>
        <Box flexShrink={1}>
          <ScrollView style={{ flexShrink: 1 }} {...table}>
            <Box borderWidth={1} borderRadius={8} borderColor={themeColors.primary40} overflow="hidden">
              {children}
            </Box>
          </ScrollView>
          {areHidden && (
            <LinearGradient
              colors={[`${themeColors.popupBackground}00`, themeColors.popupBackground]}
              style={{
                position: 'absolute',
                left: 0,
                right: 0,
                bottom: 0,
                height: 48,
                pointerEvents: 'none',
              }}
            />
          )}
        </Box>
        <Button
          marginTop={16}
          label={buttonLabel}
          accessibilityLabel="on-press-close-change-policy-modal"
          onPress={onRequestClose}
        />
      </Box>
    </ModalPanel>
  );
};
