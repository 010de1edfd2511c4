import type { ReactNode } from 'react';
import { goBack } from '@/core/navigation';
import { formatDong, formatStockPrice, type useOrderPhase } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, CloseButton, STButton, STMaintenanceAlert, STSafeAreaView, STText, WUnread } from '@/libs/ui';

interface OrderEntryFrameProps {
  title: string;
  code: string;
  /** Of a share in dong, as a text; `label` puts it into words. */
  priceLabel: (values: { price: string }) => string;
  price?: number;
  /** Under the price: what there is to buy for, or to sell. */
  means: ReactNode;
  /** Reads price and means again, when they could not be read. */
  onRetry?: () => void;
  /** Above the value. */
  options?: ReactNode;
  valueLabel: string;
  /** In dong; not there as long as nobody knows the price. */
  value?: number;
  submitLabel: string;
  isSubmitting: boolean;
  onSubmit: () => void;
  maintenanceAlert: ReturnType<typeof useOrderPhase>['maintenanceAlert'];
  children: ReactNode;
}

/** A screen on which the size of an order is typed. */
export const OrderEntryFrame = (props: OrderEntryFrameProps) => {
  const { t } = useTranslation();
  const { title, code, priceLabel, price, means, onRetry, options, valueLabel, value, children } = props;
  return (
    <STSafeAreaView>
      <Box flexDirection="row" alignItems="flex-start" paddingHorizontal={24} paddingTop={12}>
        <Box flex={1} gap={4}>
          <STText role="heading" color={themeColors.text70}>
            {title}
          </STText>
          <STText bold size={24} lineHeight={32}>
            {code}
          </STText>
          <STText color={themeColors.text70}>{priceLabel({ price: formatStockPrice(price) })}</STText>
          <Box marginTop={4}>{means}</Box>
          {onRetry ? (
            <WUnread what={t('common.data')} onRetry={onRetry} testIDScreen="st_order_entry" />
          ) : null}
        </Box>
        <CloseButton accessibilityLabel="close-frs-buy" size={24} onPress={goBack} />
      </Box>
      <Box flex={1} paddingHorizontal={24}>
        {children}
      </Box>
      <Box paddingHorizontal={24} paddingTop={12} paddingBottom={12} gap={12}>
        {options}
        <Box flexDirection="row" justifyContent="space-between">
          <STText color={themeColors.text70}>{valueLabel}</STText>
          <STText bold>{formatDong(value)}</STText>
        </Box>
        <STButton
          title={props.submitLabel}
          accessibilityLabel="continue"
          loading={props.isSubmitting}
          onPress={props.onSubmit}
        />
      </Box>
      <STMaintenanceAlert {...props.maintenanceAlert} />
    </STSafeAreaView>
  );
};
