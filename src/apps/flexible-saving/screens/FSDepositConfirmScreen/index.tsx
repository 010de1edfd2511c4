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
  WUnclearResult,
  WUnread,
} from '@/libs/ui';
import { usePlaceDeposit } from './usePlaceDeposit';

const ID = 'fs_deposit_confirm_screen';
const REWARD = {
  label: 'fs_deposit_confirm.use_reward',
  balanceLabel: 'fs_deposit_confirm.current_reward',
} as const;

type Deposit = ReturnType<typeof usePlaceDeposit>;

const Summary = ({ amount, rate, reward }: Pick<Deposit, 'amount' | 'rate' | 'reward'>) => {
  const { t } = useTranslation();
  const rows: Fact[] = [
    [t('fs_deposit_confirm.product_label'), t('fs_deposit_confirm.product_name')],
    [t('common.interest_rate'), useInterestRateString(rate)],
    [t('common.term'), t('common.no_term')],
    [t('fs_deposit_confirm.amount_label'), inDong(amount)],
  ];
  if (reward.isUsed) {
    const used = deductedDong(reward.rewardAmount);
    rows.push([t('fs_deposit_confirm.reward'), used, themeColors.reduceByRewardColor]);
  }
  return <WFacts facts={rows} />;
};

/** The deposit at a glance; confirming creates the unpaid order. */
export const FSDepositConfirmScreen = () => {
  const { t } = useTranslation();
  const deposit = usePlaceDeposit();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('fs_deposit_confirm.title')} testIDScreen={ID} />
      {deposit.isUnclear ? (
        <WUnclearResult
          title={t('fs_deposit_confirm.unclear_title')}
          description={t('fs_deposit_confirm.unclear_description')}
          label={t('fs_deposit_confirm.see_orders')}
          accessibilityLabel="see_orders"
          testIDScreen={ID}
          onPress={deposit.seeOrders}
        />
      ) : (
        <WPaymentConfirmation
          {...deposit}
          dueLabel={t('fs_deposit_confirm.payment_amount_label')}
          rewardLabels={REWARD}
          testIDScreen={ID}
        >
          <Summary {...deposit} />
          {deposit.isOfferUnread ? (
            <WUnread
              what={t('fs_deposit_confirm.offer')}
              onRetry={deposit.readOffer}
              marginTop={12}
              testIDScreen={ID}
            />
          ) : null}
        </WPaymentConfirmation>
      )}
    </Box>
  );
};
