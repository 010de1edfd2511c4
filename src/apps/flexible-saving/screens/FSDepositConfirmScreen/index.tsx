import { useInterestRateString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WInfoBox,
  WInfoBoxItem,
  WRewardSwitch,
  WSubmitButton,
  WTotalLine,
  WUnclearResult,
} from '@/libs/ui';
import { usePlaceDeposit } from './usePlaceDeposit';

const ID = 'fs_deposit_confirm_screen';

type Deposit = ReturnType<typeof usePlaceDeposit>;

const Summary = ({ amount, rate, reward }: Pick<Deposit, 'amount' | 'rate' | 'reward'>) => {
  const { t } = useTranslation();
  const rows: [label: string, value: string, color?: string][] = [
    [t('fs_deposit_confirm.product_label'), t('fs_deposit_confirm.product_name')],
    [t('common.interest'), useInterestRateString(rate)],
    [t('common.term'), t('common.no')],
    [t('fs_deposit_confirm.amount_label'), inDong(amount)],
  ];
  if (reward.isUsed) {
    const used = `-${inDong(reward.rewardAmount)}`;
    rows.push([t('fs_deposit_confirm.reward'), used, themeColors.reduceByRewardColor]);
  }
  return (
    <WInfoBox>
      {rows.map(([label, text, color]) => (
        <WInfoBoxItem
          key={label}
          leftComponent={{ top: { text: label } }}
          rightComponent={{ top: { text, color } }}
        />
      ))}
    </WInfoBox>
  );
};

const Confirmation = (deposit: Deposit) => {
  const { t } = useTranslation();
  return (
    <>
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <Summary {...deposit} />
        {deposit.reward.canUseReward ? (
          <WRewardSwitch
            marginTop={12}
            balance={deposit.reward.rewardBalance}
            isUsed={deposit.reward.isUsed}
            onChange={deposit.reward.setIsWanted}
            testIDScreen={ID}
          />
        ) : null}
      </ScrollView>
      <WSubmitButton
        header={
          <WTotalLine
            label={t('fs_deposit_confirm.payment_amount_label')}
            amount={inDong(deposit.due)}
            testID={`${ID}.due.text`}
          />
        }
        separateLine
        label={t('common.confirm')}
        accessibilityLabel="confirm"
        testIDScreen={ID}
        loading={deposit.isPlacing}
        disabled={!deposit.canConfirm}
        onPress={deposit.confirm}
      />
    </>
  );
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
        <Confirmation {...deposit} />
      )}
    </Box>
  );
};
