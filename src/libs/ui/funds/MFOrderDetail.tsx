import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import { Box } from '../atoms/Box';
import { ScrollView } from '../atoms/ScrollView';
import { Text } from '../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';
import { NavigationBar } from '../molecules/NavigationBar';
import { RefreshControl } from '@/platform/refresh-control';
import { WSubmitButton } from '../wealth/controls/WSubmitButton';
import { WFacts, type Fact } from '../wealth/info/WFacts';
import { WListState } from '../wealth/info/WListState';
import { WPlaceholderFacts } from '../wealth/info/WPlaceholder';
import { MFOrderStatusSection, type OrderStep } from './MFOrderStatusSection';

export interface MFOrderDetailProps {
  type: 'buy' | 'sell';
  title: string;
  read: { state: ReadState; refreshing: boolean; refresh: () => void; retry: () => void };
  steps: readonly OrderStep[];
  activeStep: number;
  facts: readonly Fact[];
  /** The value that can be copied. */
  code?: string | null;
  /** The way to pay, as long as the order waits for money. */
  payment?: { isDeclared?: boolean; open: () => void } | false;
  testIDScreen: string;
  children?: ReactNode;
}

/** One order: how far it has come, and what it was for. */
export const MFOrderDetail = ({
  type,
  title,
  read,
  steps,
  activeStep,
  facts,
  code,
  payment,
  ...rest
}: MFOrderDetailProps) => {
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
                {t(`mf_${type}_order_detail.detail_section_title`)}
              </Text>
              <WFacts facts={facts} copied={code} testIDScreen={testIDScreen} />
              {children}
            </Box>
          </>
        ) : (
          <WListState
            state={read.state}
            what={t('mf_order_item.order')}
            placeholder={<WPlaceholderFacts />}
            onRetry={read.retry}
            marginHorizontal={SCREEN_PADDING_HORIZONTAL}
            testIDScreen={testIDScreen}
          />
        )}
      </ScrollView>
      {payment ? (
        <WSubmitButton
          separateLine
          label={t(payment.isDeclared ? 'mf_order_item.see_payment' : 'mf_order_item.pay')}
          accessibilityLabel="pay"
          testIDScreen={testIDScreen}
          onPress={payment.open}
        />
      ) : null}
    </Box>
  );
};
