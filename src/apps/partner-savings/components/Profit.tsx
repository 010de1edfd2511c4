import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Text } from '@/libs/ui';

interface ProfitProps {
  /** Below 0 for a loss; nothing while it isn't known. */
  amount?: number | null;
}

/** What money has earned, or lost. */
export const Profit = ({ amount }: ProfitProps) => (
  <Text bold color={(amount ?? 0) < 0 ? themeColors.destructiveText : themeColors.interestColor}>
    {inDong(amount, 'always')}
  </Text>
);
