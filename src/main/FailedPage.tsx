import { CloudWarningIcon } from 'phosphor-react-native/src/icons/CloudWarning';
import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, MessageText, Text } from '@/libs/ui';

export interface FailedPageProps {
  title: string;
  body: string;
  onRetry: () => void;
  /** What else the customer can do. */
  children?: ReactNode;
}

/** A whole screen that could not be shown. */
export const FailedPage = ({ title, body, onRetry, children }: FailedPageProps) => {
  const { t } = useTranslation();
  return (
    <Box flex={1} justifyContent="center" padding={24} backgroundColor={themeColors.background700}>
      <Box alignItems="center" marginBottom={24}>
        <CloudWarningIcon size={72} color={themeColors.primary100} />
      </Box>
      <MessageText bold size={20} lineHeight={30} textAlign="center" color={themeColors.text100}>
        {title}
      </MessageText>
      <Text textAlign="center" marginTop={8} marginBottom={24}>
        {body}
      </Text>
      <Button label={t('common.retry')} onPress={onRetry} />
      {children}
    </Box>
  );
};
