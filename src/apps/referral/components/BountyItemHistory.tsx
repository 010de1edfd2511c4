import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatNumber, normalizeDate } from '@/core/utils';
import { Box, Text } from '@/libs/ui';
import { getDevidendCode, type RewardTransaction } from '../logic/rewards';

const useDescription = (description: string) => {
  const { t, tx } = useTranslation();
  const code = getDevidendCode(description);
  if (code) return t('referral.dividend_mf_{{code}}', { code });
  const key = `referral.${description}`;
  const text = tx(key);
  return text === key ? t('referral.other_reward') : text;
};

/** One movement of the reward balance. */
export const BountyItemHistory = ({ item }: { item: RewardTransaction }) => {
  const description = useDescription(item.description ?? '');
  const isIncome = item.transaction_type === 'income';
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.primary5}
    >
      <Box flex={1} marginRight={12}>
        <Text semiBold>{description}</Text>
        <Text size={12} lineHeight={18} color={themeColors.text60}>
          {formatDate(normalizeDate(item.created_at))}
        </Text>
      </Box>
      <Text bold color={isIncome ? themeColors.positive100 : themeColors.destructiveText}>
        {`${isIncome ? '+' : '-'}${formatNumber(item.reward_amount ?? 0, { showCurrency: true })}`}
      </Text>
    </Box>
  );
};
