import { FS_DEFAULT_MANAGEMENT_FEE_RATE, TAX_RATE } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, Card, HStack, Text } from '@/libs/ui';

export const FeeAndTax = () => {
  const { t } = useTranslation();
  const feeRate = useAppSelector(
    ({ fs }) => fs.latestOffer?.management_fee ?? FS_DEFAULT_MANAGEMENT_FEE_RATE,
  );
  const rows = [
    [t('fs_detail.management_fee'), feeRate > 0 ? `${formatNumber(feeRate * 100)}%` : t('fs_detail.free')],
    [t('fs_detail.early_withdraw_fee'), t('fs_detail.free')],
    [
      t('fs_detail.personal_tax'),
      t('fs_detail.tax_per_profit', { percent: formatNumber(TAX_RATE * 100, { maxDecimalCount: 0 }) }),
    ],
  ];
  return (
    <Card variant="flat" testID="fee-and-tax">
      <Box gap={12}>
        {rows.map(([label, value]) => (
          <HStack key={label}>
            <Text color={themeColors.text80} flexShrink={1}>
              {label}
            </Text>
            <Text bold marginLeft={12}>
              {value}
            </Text>
          </HStack>
        ))}
      </Box>
    </Card>
  );
};
