import type { ReactNode } from 'react';
import { goBack } from '@/core/navigation';
import { themeColors } from '@/core/theme';
import {
  AnimatedTextCursor,
  Box,
  Center,
  CloseButton,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TSKeyboard,
  type TSKeyboardProps,
  MessageText,
} from '@/libs/ui';

/** Nobody has more, and no key makes it so. */
const MOST = 10_000_000_000_000;
const LONG = 9_999_999_999;

interface KeypadEntryProps extends Omit<TSKeyboardProps, 'separateLine' | 'visibleKeyboard'> {
  title?: string;
  /** The value as it reads. */
  text: string;
  placeholder: string;
  error?: string;
  /** The cross's name in the events of its taps. */
  closeTapId?: string;
  /** Above the entry. */
  children: ReactNode;
}

/** A screen with one large number and its keypad. */
export const KeypadEntry = (props: KeypadEntryProps) => {
  const { title, text, placeholder, error, closeTapId, children, onChangeValue, ...keypad } = props;
  const { value, testIDScreen = '' } = props;
  const size = value > LONG ? 32 : 40;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={title}
        left={null}
        right={
          <CloseButton
            tapId={closeTapId}
            testID={`${testIDScreen}.close.touch_area`}
            size={24}
            onPress={goBack}
          />
        }
        shadow={false}
        testIDScreen={testIDScreen}
      />
      <Box flex={1} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        {children}
        <Center flex={1}>
          <Center height={60} maxWidth="100%">
            {value ? (
              <Text
                bold
                size={size}
                lineHeight={60}
                numberOfLines={1}
                adjustsFontSizeToFit
                color={themeColors.primary100}
                testID={`${testIDScreen}.value.text`}
              >
                {text}
              </Text>
            ) : (
              <Box flexDirection="row" alignItems="center">
                <AnimatedTextCursor width={2} height={40} />
                <Text size={32} lineHeight={60} color={themeColors.text60}>
                  {placeholder}
                </Text>
              </Box>
            )}
          </Center>
          {/* Room for two lines, so that nothing moves when a message comes. */}
          <Box minHeight={40}>
            <MessageText textAlign="center" testID={`${testIDScreen}.error.text`}>
              {value ? error : ''}
            </MessageText>
          </Box>
        </Center>
      </Box>
      <TSKeyboard
        {...keypad}
        disabled={!value || !!error || keypad.disabled}
        separateLine={false}
        onChangeValue={(next) => next <= MOST && onChangeValue(next)}
      />
    </Box>
  );
};
