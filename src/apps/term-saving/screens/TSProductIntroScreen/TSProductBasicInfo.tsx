import type { ReactNode } from 'react';
import { useInterestRateString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, TooltipButton } from '@/libs/ui';

interface TSProductBasicInfoProps {
  /** Yearly fractions. */
  interest: number;
  earlyInterest: number;
  /** In months. */
  period: number;
  testIDScreen?: string;
}

const Figure = ({
  label,
  value,
  hint,
  testID,
}: {
  label: string;
  value: string;
  hint?: ReactNode;
  testID: string;
}) => (
  <Box
    flex={1}
    minHeight={76}
    padding={8}
    alignItems="center"
    justifyContent="center"
    borderRadius={12}
    backgroundColor={themeColors.surfacePrimary}
  >
    <Box flexDirection="row" alignItems="center" gap={4}>
      <Text size={12} lineHeight={18} textAlign="center" flexShrink={1} color={themeColors.text70}>
        {label}
      </Text>
      {hint}
    </Box>
    <Text bold textAlign="center" color={themeColors.positive100} testID={testID}>
      {value}
    </Text>
  </Box>
);

/** What a term product pays, for how long, and what an early withdrawal pays. */
export const TSProductBasicInfo = ({
  interest,
  earlyInterest,
  period,
  testIDScreen = '',
}: TSProductBasicInfoProps) => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" gap={8}>
      <Figure
        label={t('common.profit')}
        value={useInterestRateString(interest)}
        testID={`${testIDScreen}.interest.text`}
      />
      <Figure
        label={t('common.term')}
        value={t('product_intro.month', { month: period, count: period })}
        testID={`${testIDScreen}.period.text`}
      />
      <Figure
        label={t('common.early_withdraw')}
        value={useInterestRateString(earlyInterest)}
        hint={<TooltipButton content={t('product_intro.early_withdraw_info')} />}
        testID={`${testIDScreen}.early_interest.text`}
      />
    </Box>
  );
};
