import type { Ref } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { BottomSheet, Box, Caption, HStack, Text, type BottomSheetRef } from '@/libs/ui';

const WITHDRAWAL_FEE_RATE = 0.2;

interface FeeSheetProps {
  ref: Ref<BottomSheetRef | null>;
  immediateFee: number;
  futureFee: number;
}

interface RowProps {
  label: string;
  amount: number;
  description: string;
  color?: string;
}

const Row = ({ label, amount, description, color }: RowProps) => (
  <Box marginTop={16}>
    <HStack>
      <Text flexShrink={1}>{label}</Text>
      <Text bold marginLeft={12} color={color}>
        {inDong(amount)}
      </Text>
    </HStack>
    <Caption marginTop={2}>{description}</Caption>
  </Box>
);

/** What an early withdrawal costs, and when it is taken. */
export const FeeSheet = ({ ref, immediateFee, futureFee }: FeeSheetProps) => {
  const { t } = useTranslation();
  return (
    <BottomSheet ref={ref} snapPoints={[326]} enableDynamicSizing={false}>
      <Box paddingHorizontal={24} paddingVertical={8}>
        <Text bold size={18} lineHeight={26} textAlign="center">
          {t('fs_withdraw_confirm.early_withdraw_sheet_title')}
        </Text>
        <Row
          label={t('fs_withdraw_confirm.early_withdraw_sheet_total_paid_label')}
          amount={immediateFee + futureFee}
          description={t('fs_withdraw_confirm.early_withdraw_sheet_total_paid_description', {
            withdrawal_fee_rate: WITHDRAWAL_FEE_RATE.toFixed(1),
          })}
          color={themeColors.destructiveText}
        />
        <Row
          label={t('fs_withdraw_confirm.early_withdraw_sheet_immediate_paid_label')}
          amount={immediateFee}
          description={t('fs_withdraw_confirm.early_withdraw_sheet_immediate_paid_description')}
        />
        <Row
          label={t('fs_withdraw_confirm.early_withdraw_sheet_future_paid_label')}
          amount={futureFee}
          description={t('fs_withdraw_confirm.early_withdraw_sheet_future_paid_description')}
        />
      </Box>
    </BottomSheet>
  );
};
