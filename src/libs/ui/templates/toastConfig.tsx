import { useEffect, useState } from 'react';
import {
  Dimensions,
  Platform,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { BaseToast, type BaseToastProps, type ToastConfigParams } from 'react-native-toast-message';
import { colorSet } from '@/core/theme';
import type { BaseToastOptions } from '@/core/toast';
import { covered } from '@/platform/dialogs';
import { keyboardTop } from '@/platform/keys';
import { useAnnounced } from '../atoms/useAnnounced';
import { measureKept, riseAbove } from '../atoms/keptClear';

/** The pill's colour lets through what lies beneath: nothing but this does, so that the text can be read. */
const ground: ViewStyle = {
  maxWidth: '90%',
  alignSelf: 'center',
  borderRadius: 16,
  backgroundColor: colorSet.white,
};

const container: ViewStyle = {
  width: 'auto',
  height: 'auto',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  paddingVertical: 10,
  paddingHorizontal: 16,
  borderRadius: 16,
  borderLeftWidth: 0,
  backgroundColor: colorSet.mono80,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0,
  shadowRadius: 0,
  elevation: 0,
};

const content = (hasIcon: boolean): ViewStyle => ({
  flex: undefined,
  flexShrink: 1,
  alignItems: 'center',
  justifyContent: 'flex-start',
  paddingHorizontal: 0,
  paddingLeft: hasIcon ? 8 : 0,
});

const text: TextStyle = {
  width: 'auto',
  marginBottom: 0,
  fontFamily: 'Muli-Regular',
  fontSize: 14,
  lineHeight: 22,
  fontWeight: 'normal',
  color: colorSet.white,
};

const over = <Style,>(own: Style, given?: StyleProp<Style>) => [own, given] as StyleProp<Style>;

/** The screen may change while a toast shows. */
const LOOK_EVERY = 250;
/** A toast that goes has slid away by then. */
const GONE_AFTER = 600;

/** On iPhones the toast's library holds it this far above the keyboard; on Android it leaves it underneath. */
const ABOVE_KEYBOARD = 10;

/** What a toast may not cover, and where it ends by itself. */
const lookAround = async (bottomOffset: number) => {
  const end = Dimensions.get('window').height;
  const keyboard = keyboardTop() ?? end;
  const lifted = Platform.OS === 'ios' && keyboard < end ? end - keyboard + ABOVE_KEYBOARD : 0;
  const kept = [...(await measureKept()), { top: keyboard, bottom: Infinity }];
  return { kept, bottom: end - Math.max(bottomOffset, lifted) };
};

/** How far the toast has to rise so that it covers no button, no keypad and no keyboard. */
const useRise = (isVisible: boolean, bottomOffset = 0) => {
  const [height, setHeight] = useState(0);
  const [rise, setRise] = useState(0);
  useEffect(() => {
    if (!isVisible) {
      // A hidden toast waits below the window: still risen, it would lie unseen over the keys.
      const gone = setTimeout(() => setRise(0), GONE_AFTER);
      return () => clearTimeout(gone);
    }
    const look = async () => {
      const { kept, bottom } = await lookAround(bottomOffset);
      setRise(riseAbove(kept, { top: bottom - height, bottom }));
    };
    void look();
    const timer = setInterval(() => void look(), LOOK_EVERY);
    return () => clearInterval(timer);
  }, [isVisible, bottomOffset, height]);
  return { rise, onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height) };
};

/** The one toast: a rounded dark pill near the bottom; a request may lay its own styles over it. */
const Pill = ({ props, ...others }: ToastConfigParams<BaseToastOptions | undefined>) => {
  useAnnounced(others.isVisible ? [others.text1, others.text2].filter(Boolean).join('. ') : undefined);
  const { rise, onLayout } = useRise(others.isVisible, props?.bottomOffset);
  return (
    <View
      {...covered(!others.isVisible)}
      onLayout={onLayout}
      pointerEvents={others.isVisible ? 'box-none' : 'none'}
      style={{ width: '100%', transform: [{ translateY: -rise }] }}
    >
      <View style={ground}>
        <BaseToast
          {...(others as BaseToastProps)}
          renderLeadingIcon={props?.renderLeadingIcon}
          style={over(container, props?.style)}
          contentContainerStyle={over(content(!!props?.renderLeadingIcon), props?.contentContainerStyle)}
          text1Style={over(text, props?.text1Style)}
          text1NumberOfLines={5}
          text1Props={{ allowFontScaling: false }}
          text2Props={{ allowFontScaling: false }}
        />
      </View>
    </View>
  );
};

export const toastConfig = {
  baseToast: (toast: ToastConfigParams<BaseToastOptions | undefined>) => <Pill {...toast} />,
};
