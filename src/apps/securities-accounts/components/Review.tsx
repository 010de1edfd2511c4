import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WListState,
  WPlaceholderFacts,
  WSubmitButton,
} from '@/libs/ui';

interface ReviewProps {
  title: string;
  read: { state: ReadState; retry: () => void };
  /** Nothing until it is known, and then nothing can be confirmed. */
  children?: ReactNode;
  canConfirm?: boolean;
  /** "Confirm" unless given. */
  confirmLabel?: string;
  onConfirm: () => void;
  isSending: boolean;
  testIDScreen: string;
}

/** What leaves a sub-account, at a glance before it is confirmed. */
export const Review = (props: ReviewProps) => {
  const {
    title,
    read,
    children,
    canConfirm = true,
    confirmLabel,
    onConfirm,
    isSending,
    testIDScreen,
  } = props;
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      {children ? (
        <>
          <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 24 }}>
            {children}
          </ScrollView>
          <WSubmitButton
            separateLine
            label={confirmLabel ?? t('common.confirm')}
            accessibilityLabel="confirm"
            disabled={!canConfirm}
            loading={isSending}
            onPress={onConfirm}
            testIDScreen={testIDScreen}
          />
        </>
      ) : (
        <WListState
          state={read.state}
          what={t('stock.rodizo_transfer_internal_confirmation.what')}
          placeholder={<WPlaceholderFacts />}
          onRetry={read.retry}
          padding={SCREEN_PADDING_HORIZONTAL}
          testIDScreen={testIDScreen}
        />
      )}
    </Box>
  );
};
