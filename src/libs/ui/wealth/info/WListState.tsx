import type { ReactNode } from 'react';
import { UnreadIcon } from '@/assets/icons/UnreadIcon';
import { visitAgain } from '@/core/reading';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import { Box, type BoxProps } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Text } from '../../atoms/Text';
import { WEmpty } from '../dialogs/WEmpty';
import { WPlaceholderRows } from './WPlaceholder';

export interface WListStateProps extends BoxProps {
  state: ReadState;
  /** What a failure names: "Chưa tải được {{what}}". */
  what?: string;
  /** What stands there when the list was read and has no rows. */
  emptyMessage?: string;
  onRetry: () => void;
  /** In the shape of the content; rows unless given. */
  placeholder?: ReactNode;
  testIDScreen: string;
}

/**
 * Stands in the place of a list or a figure while there is none: placeholders while it loads, "Thử lại" when it could
 * not be read, and only what was read is called empty.
 */
export const WListState = ({
  state,
  what,
  emptyMessage,
  onRetry,
  placeholder = <WPlaceholderRows />,
  testIDScreen,
  ...box
}: WListStateProps) => {
  const { t } = useTranslation();
  const retry = () => {
    onRetry();
    // The rest of the screen may be missing, too.
    visitAgain();
  };
  if (state === 'loading') return <Box {...box}>{placeholder}</Box>;
  if (state === 'read') return <WEmpty message={emptyMessage} testIDScreen={testIDScreen} {...box} />;
  return (
    <Box alignItems="center" paddingBottom={24} {...box}>
      <WEmpty
        message={t('common.unread', { what: what ?? t('common.data') })}
        picture={<UnreadIcon />}
        testIDScreen={testIDScreen}
        flex={0}
        flexBasis="auto"
        paddingBottom={4}
      />
      <Text size={12} lineHeight={18} textAlign="center" color={themeColors.text60} marginBottom={20}>
        {t('common.unread_advice')}
      </Text>
      <Button
        label={t('common.retry')}
        accessibilityLabel="retry"
        paddingHorizontal={36}
        testIDScreen={testIDScreen}
        onPress={retry}
      />
    </Box>
  );
};
