import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import {
  Box,
  MFOrderStatusSection,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WFacts,
  WListState,
  type Fact,
  type OrderStep,
} from '@/libs/ui';

interface OrderDetailProps {
  title: string;
  read: { state: ReadState; refreshing: boolean; refresh: () => void; retry: () => void };
  steps: readonly OrderStep[];
  activeStep: number;
  facts: readonly Fact[];
  /** The value that can be copied. */
  code?: string | null;
  testIDScreen: string;
  children?: ReactNode;
}

/** One order: how far it has come, and what it was for. */
export const OrderDetail = ({ title, read, steps, activeStep, facts, code, ...rest }: OrderDetailProps) => {
  const { t } = useTranslation();
  const { testIDScreen, children } = rest;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      <ScrollView
        contentContainerStyle={{ paddingTop: 16, paddingBottom: 40, gap: 24 }}
        refreshControl={<RefreshControl refreshing={read.refreshing} onRefresh={read.refresh} />}
      >
        {read.state === 'read' ? (
          <>
            <MFOrderStatusSection steps={steps} activeStep={activeStep} testIDScreen={testIDScreen} />
            <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
              <Text bold size={16} lineHeight={24} marginBottom={12}>
                {t('mf_buy_order_detail.detail_section_title')}
              </Text>
              <WFacts facts={facts} copied={code} testIDScreen={testIDScreen} />
              {children}
            </Box>
          </>
        ) : (
          <WListState
            state={read.state}
            what={t('mf_buy_order_detail.order')}
            onRetry={read.retry}
            marginHorizontal={SCREEN_PADDING_HORIZONTAL}
            testIDScreen={testIDScreen}
          />
        )}
      </ScrollView>
    </Box>
  );
};
