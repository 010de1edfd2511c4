import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { WLink } from '../controls/WLink';

export interface WUnreadProps extends BoxProps {
  /** "Chưa tải được {{what}}". */
  what: string;
  onRetry: () => void;
  testIDScreen: string;
}

/** Says in one line that a figure could not be read, and reads it again. */
export const WUnread = ({ what, onRetry, testIDScreen, ...box }: WUnreadProps) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" flexWrap="wrap" columnGap={8} {...box}>
      <Text color={themeColors.text70}>{t('common.unread', { what })}</Text>
      <WLink label={t('common.retry')} testID={`${testIDScreen}.retry.touch_area`} onPress={onRetry} />
    </Box>
  );
};
