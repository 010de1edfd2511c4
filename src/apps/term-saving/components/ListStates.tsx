import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, WEmpty } from '@/libs/ui';

export const Spinner = ({ size = 'large' }: { size?: 'small' | 'large' }) => (
  <ActivityIndicator size={size} color={themeColors.primary100} style={{ marginVertical: 24 }} />
);

interface NothingListedProps {
  isLoading: boolean;
  /** The list could be read, and has no rows. */
  isRead: boolean;
  message: string;
  onRetry: () => void;
  testIDScreen: string;
}

/** Stands in the place of a list's rows while there are none. */
export const NothingListed = ({ isLoading, isRead, message, onRetry, testIDScreen }: NothingListedProps) => {
  const { t } = useTranslation();
  if (isLoading) return <Spinner size="small" />;
  if (isRead) return <WEmpty message={message} testIDScreen={testIDScreen} />;
  return (
    <Box>
      <WEmpty message={t('ts_history_tab.unread')} testIDScreen={testIDScreen} />
      <Button
        label={t('common.retry')}
        accessibilityLabel="retry"
        testIDScreen={testIDScreen}
        onPress={onRetry}
      />
    </Box>
  );
};
