import { useInterestRateString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { deductedDong, inDong } from '@/core/utils';
import {
  Box,
  type Fact,
  NavigationBar,
  WFacts,
  WPaymentConfirmation,
  WPaymentMethods,
  WUnclearResult,
  MessageText,
} from '@/libs/ui';
import { useConfirmDeposit } from './useConfirmDeposit';

const ID = 'gs_confirm_deposit_screen';
const REWARD = { balanceLabel: 'deposit.overbalance' } as const;

type Deposit = ReturnType<typeof useConfirmDeposit>;

const Summary = ({ info, amount, reward }: Deposit) => {
  const { t } = useTranslation();
  const rows: Fact[] = [
    [t('transaction.product'), info.campaignName],
    [t('deposit.group'), info.groupName],
    [t('group_details.profit'), useInterestRateString(info.interestRate)],
    [t('deposit.interest_receiving_method'), t('deposit.settlement')],
    [t('deposit.settlement_method'), t('deposit.settlement_receiving_auto')],
    [t('deposit.total_amount'), inDong(amount)],
  ];
  if (reward.isUsed) {
    rows.push([
      t('deposit.reward_money'),
      deductedDong(reward.rewardAmount),
      themeColors.reduceByRewardColor,
    ]);
  }
  return <WFacts facts={rows} />;
};

const Payment = ({ due, ways, isPlacing, hasNoWay }: Deposit) => {
  const { t } = useTranslation();
  if (due === 0) return null;
  return (
    <>
      <WPaymentMethods {...ways} isFixed={isPlacing} marginTop={20} testIDScreen={ID} />
      {hasNoWay ? <MessageText marginTop={12}>{t('deposit.no_way_to_pay')}</MessageText> : null}
    </>
  );
};

/** The deposit at a glance, and how it is paid. */
export const GSConfirmDepositScreen = () => {
  const { t } = useTranslation();
  const deposit = useConfirmDeposit();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('deposit.confirm_deposit')} testIDScreen={ID} />
      {deposit.isUnclear ? (
        <WUnclearResult
          title={t('deposit.unclear_title')}
          description={t('deposit.unclear_description')}
          label={t('deposit.see_transactions')}
          accessibilityLabel="see_transactions"
          testIDScreen={ID}
          onPress={deposit.seeTransactions}
        />
      ) : (
        <WPaymentConfirmation
          {...deposit}
          dueLabel={t('deposit.payment_needing')}
          rewardLabels={REWARD}
          methods={<Payment {...deposit} />}
          accessibilityLabel="press-confirm-deposit"
          testIDScreen={ID}
        >
          <Summary {...deposit} />
        </WPaymentConfirmation>
      )}
    </Box>
  );
};
