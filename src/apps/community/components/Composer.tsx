import { PaperPlaneRightIcon } from 'phosphor-react-native/src/icons/PaperPlaneRight';
import { useEffect, useRef, type ComponentRef } from 'react';
import type { TextInput as PlatformTextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showError } from '@/core/toast';
import { Box, HStack, TextInput, TouchArea, type TextInputProps } from '@/libs/ui';

interface ComposerProps {
  text: string;
  setText: (text: string) => void;
  send: () => unknown;
  /** Something is on its way, or nothing more can be sent. */
  isLocked: boolean;
  placeholder: string;
  /** In a sheet: what heeds the keyboard there. It takes the keys once the sheet stands. */
  Field?: TextInputProps['Field'];
  /** How often something to answer was chosen there: each time the field takes the keys again. */
  choices?: number;
  testIDScreen: string;
}

const SHEET_OPENS = 500;
/** The forum takes no longer text. */
const LONGEST = 5_000;

/** The line in which a message is written. */
export const Composer = (props: ComposerProps) => {
  const { text, setText, send, isLocked, placeholder, Field, choices, testIDScreen } = props;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const field = useRef<ComponentRef<typeof PlatformTextInput>>(null);
  useEffect(() => {
    if (!Field) return undefined;
    const timer = setTimeout(() => field.current?.focus(), SHEET_OPENS);
    return () => clearTimeout(timer);
  }, [Field, choices]);
  const isReady = !!text.trim() && !isLocked;
  const submit = () => {
    if (!isReady) return undefined;
    // What is cut off unseen is not what its writer wanted to say.
    return text.trim().length > LONGEST ? showError(t('text_too_long')) : send();
  };
  return (
    <HStack padding={12} paddingBottom={12 + bottom} borderTopWidth={1} borderColor={themeColors.breakLine}>
      <Box flex={1} marginRight={12}>
        <TextInput
          ref={field}
          Field={Field}
          value={text}
          onChangeText={setText}
          editable={!isLocked}
          height={44}
          borderRadius={22}
          returnKeyType="send"
          accessibilityLabel="message"
          testIDScreen={testIDScreen}
          placeholder={placeholder}
          onSubmitEditing={submit}
        />
      </Box>
      <TouchArea
        disabled={!isReady}
        testID="send-comment"
        spokenLabel={t('comm_news_component.send')}
        onPress={submit}
      >
        <PaperPlaneRightIcon
          size={22}
          weight="fill"
          color={isReady ? themeColors.primary100 : themeColors.text40}
        />
      </TouchArea>
    </HStack>
  );
};
