import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, Button, Text } from '@/libs/ui';
import { openTransactions, type PackageDetail } from '../../api/packages';
import { PlainCard } from '../../components/Card';

const sum = (amounts: (number | null)[]) =>
  amounts.reduce<number>((total, amount) => total + (amount ?? 0), 0);

/** Money that was asked for and has not come in: nothing else is asked for until then. */
export const PendingPayment = ({ detail, testIDScreen }: { detail: PackageDetail; testIDScreen: string }) => {
  const { t } = useTranslation();
  const open = openTransactions(detail.transactions);
  const amount = sum(open.map((one) => one.amount));
  const rewardAmount = sum(open.map((one) => one.reward_amount));
  const id = detail.id ?? undefined;
  const transactionId = open[0]?.id ?? undefined;
  const packageId = detail.prefix_package_id ?? undefined;
  return (
    <PlainCard>
      <Box flexDirection="row" gap={12}>
        <ClockIcon size={24} color={themeColors.warning100} />
        <Box flex={1}>
          <Text bold>{t('re_package_detail.pending_title')}</Text>
          <Text color={themeColors.text70}>
            {t('re_package_detail.pending_description', { amount: inDong(amount - rewardAmount) })}
          </Text>
        </Box>
      </Box>
      <Button
        variation="secondary"
        label={t('re_package_detail.see_transfer')}
        accessibilityLabel="see_transfer"
        testIDScreen={testIDScreen}
        onPress={() =>
          navigate('REInstallmentPaymentInfoScreen', { id, transactionId, amount, rewardAmount, packageId })
        }
      />
    </PlainCard>
  );
};
