import { HIDDEN_SHORT, useHideBalance, useInterestRateString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, Card, HStack, Section, Text } from '@/libs/ui';
import type { Scheme, WalletAccount } from '../../api/records';

interface PackageCardProps {
  title?: string;
  /** A yearly fraction. */
  rate?: number;
  balance: number;
  interest: number;
}

const PackageCard = ({ title, rate, balance, interest }: PackageCardProps) => {
  const { t } = useTranslation();
  const { isHidden } = useHideBalance();
  const show = (amount: number) => (isHidden ? HIDDEN_SHORT : inDong(amount));
  const rateText = useInterestRateString(rate || undefined);
  return (
    <Card gap={8}>
      <HStack gap={12} marginBottom={4}>
        <Text bold flexShrink={1}>
          {title}
        </Text>
        <Box
          paddingHorizontal={8}
          paddingVertical={2}
          borderRadius={12}
          backgroundColor={themeColors.primary10}
        >
          <Text semiBold size={12} lineHeight={18} color={themeColors.primary100}>
            {rateText}
          </Text>
        </Box>
      </HStack>
      <HStack>
        <Text color={themeColors.text70}>{t('zlp_package.balance')}</Text>
        <Text semiBold>{show(balance)}</Text>
      </HStack>
      <HStack>
        <Text color={themeColors.text70}>{t('zlp_package.received_interest')}</Text>
        <Text semiBold color={themeColors.interestColor}>
          {show(interest)}
        </Text>
      </HStack>
    </Card>
  );
};

interface ZLPAllocationCardProps {
  accounts: readonly WalletAccount[];
  scheme?: Scheme;
}

/** How the balance spreads over the customer's accounts; before the first one, what it would earn. */
export const ZLPAllocationCard = ({ accounts, scheme }: ZLPAllocationCardProps) => {
  const { t } = useTranslation();
  return (
    <Section marginTop={28} title={t('zlp_home.allocation')}>
      <Box gap={12}>
        {accounts.map((account) => (
          <PackageCard
            key={account.pid}
            title={account.scheme?.name}
            rate={account.product?.displayInterestRate}
            balance={account.totalBalance}
            interest={account.totalInterest}
          />
        ))}
        {accounts.length ? null : (
          <PackageCard
            title={scheme?.name}
            rate={scheme?.product?.displayInterestRate}
            balance={0}
            interest={0}
          />
        )}
      </Box>
    </Section>
  );
};
