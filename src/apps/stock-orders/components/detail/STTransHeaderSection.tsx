import type { ReactNode } from 'react';
import { LABEL_DEFAULT_VALUE, type StatusLook } from '@/core/constants/stock';
import { useTranslation } from '@/core/texts';
import {
  Box,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STButton,
  STHeader,
  STSafeAreaView,
  STText,
} from '@/libs/ui';

export interface STTransHeaderSectionProps {
  /** Or the name of a basket. */
  stockCode?: string | null;
  /** Missing for a status that is new to the app. */
  status?: StatusLook;
  /** In place of "See stock". */
  watchLabel?: string;
  onWatchStockPress: () => void;
  children?: ReactNode;
  /** What can still be done about the order, in a bar at the bottom. */
  footer?: ReactNode;
}

/** What was ordered and what became of it, above all that there is to know about the order. */
export const STTransHeaderSection = (props: STTransHeaderSectionProps) => {
  const { stockCode, status, watchLabel, onWatchStockPress, children, footer } = props;
  const { t, tx } = useTranslation();
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <STHeader
        title={t('stock.transaction_detail.transaction_detail_title')}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingBottom={12}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 104, gap: 16 }}
      >
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={12}>
          <Box flexShrink={1} alignItems="flex-start" gap={4}>
            <STText bold size={24} lineHeight={32}>
              {stockCode || LABEL_DEFAULT_VALUE}
            </STText>
            {status ? (
              <Box
                paddingHorizontal={12}
                paddingVertical={2}
                borderRadius={13}
                backgroundColor={status.backgroundColor}
              >
                <STText bold color={status.color}>
                  {tx(status.content)}
                </STText>
              </Box>
            ) : null}
          </Box>
          {stockCode ? (
            <STButton
              title={watchLabel ?? t('stock.transaction_detail.watch_label')}
              accessibilityLabel={`go-to-stock-${stockCode}`}
              width="auto"
              paddingHorizontal={20}
              variation="secondary"
              onPress={onWatchStockPress}
            />
          ) : null}
        </Box>
        {children}
      </ScrollView>
      {footer}
    </STSafeAreaView>
  );
};
