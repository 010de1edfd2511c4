import { memo, useCallback, type ReactNode } from 'react';
import { goBack } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLatest } from '@/core/utils';
import { Box, CloseButton, STInputNumberWithKeyboard, STSafeAreaView, STText, WUnread } from '@/libs/ui';

const Keypad = memo(STInputNumberWithKeyboard);

interface AmountFormProps {
  title: string;
  name?: string | null;
  /** What there is to buy for, or to sell. */
  means: ReactNode;
  /** Reads it again, when it could not be read. */
  onRetry?: () => void;
  error?: string;
  onChange: (text: string) => boolean;
  /** The buttons under the keypad. */
  children: ReactNode;
}

/** How much of a basket is bought or sold. */
export const AmountForm = ({ title, name, means, onRetry, error, onChange, children }: AmountFormProps) => {
  const { t } = useTranslation();
  const latest = useLatest(onChange);
  const change = useCallback((text: string) => latest.current(text), [latest]);
  return (
    <STSafeAreaView>
      <Box flexDirection="row" alignItems="flex-start" paddingHorizontal={24} paddingTop={12}>
        <Box flex={1} gap={4}>
          <STText color={themeColors.text70}>{title}</STText>
          <STText bold size={20} lineHeight={28}>
            {name}
          </STText>
          {means}
          {onRetry ? (
            <WUnread what={t('common.data')} onRetry={onRetry} testIDScreen="st_thematic_amount" />
          ) : null}
        </Box>
        <CloseButton accessibilityLabel="thematic-buy-input-close" size={24} onPress={goBack} />
      </Box>
      <Box flex={1} paddingHorizontal={24}>
        <Keypad onlyInteger error={error} onChangeText={change} />
      </Box>
      <Box paddingHorizontal={24} paddingVertical={12} gap={12}>
        {children}
      </Box>
    </STSafeAreaView>
  );
};
