import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, MessageText, SCREEN_PADDING_HORIZONTAL, Text, WSubmitButton } from '@/libs/ui';

export interface MessagePageProps {
  picture: ReactNode;
  title: string;
  titleColor?: string;
  text: string;
  button: { label: string; onPress: () => unknown; loading?: boolean; accessibilityLabel?: string };
  testIDScreen: string;
}

/** A picture with what it means in the middle of the screen, and one way on. */
export const MessagePage = (props: MessagePageProps) => {
  const { picture, title, titleColor = themeColors.text100, text, button, testIDScreen } = props;
  return (
    <>
      <Box flex={1} alignItems="center" justifyContent="center" paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        {picture}
        <MessageText bold size={20} lineHeight={30} textAlign="center" marginTop={24} color={titleColor}>
          {title}
        </MessageText>
        <Text textAlign="center" marginTop={8} color={themeColors.text70}>
          {text}
        </Text>
      </Box>
      <WSubmitButton {...button} testIDScreen={testIDScreen} />
    </>
  );
};
