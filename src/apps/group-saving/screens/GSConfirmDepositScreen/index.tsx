import { useInterestRateString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WInfoBox,
  WInfoBoxItem,
  WPaymentMethods,
  WRewardSwitch,
  WSubmitButton,
  WTotalLine,
  WUnclearResult,
} from '@/libs/ui';
import { useConfirmDeposit } from './useConfirmDeposit';

const ID = 'gs_confirm_deposit_screen';

type Deposit = ReturnType<typeof useConfirmDeposit>;

const Summary = ({ info, amount, reward }: Deposit) => {
  const { t } = useTranslation();
  const rows: [label: string, text?: string, color?: string][] = [
    [t('common.product'), info.campaignName],
    [t('deposit.group'), info.groupName],
    [t('group_details.profit'), useInterestRateString(info.interestRate)],
    [t('deposit.settlement_method'), t('deposit.settlement_receiving_auto')],
    [t('deposit.total_amount'), inDong(amount)],
  ];
  if (reward.isUsed) {
    rows.push([
      t('deposit.reward_money'),
      `-${inDong(reward.rewardAmount)}`,
      themeColors.reduceByRewardColor,
    ]);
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

const Payment = ({ due, balance, method, choose, hasBankTransfer }: Deposit) => {
  const { t } = useTranslation();
  if (due === 0) return null;
  return (
    <>
      <WPaymentMethods
        marginTop={20}
        method={method === 'reward_only' ? undefined : method}
        balance={balance}
        isShort={balance === undefined || due > balance}
        hasBankTransferMethod={hasBankTransfer}
        choose={choose}
        testIDScreen={ID}
      />
      {method ? null : (
        <Text marginTop={12} color={themeColors.destructive}>
          {t('deposit.no_way_to_pay')}
        </Text>
      )}
    </>
  );
};

const Confirmation = (deposit: Deposit) => {
  const { t } = useTranslation();
  const { reward } = deposit;
  return (
    <>
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <Summary {...deposit} />
        {reward.canUseReward ? (
          <WRewardSwitch
            marginTop={12}
            balance={reward.rewardBalance}
            isUsed={reward.isUsed}
            onChange={reward.setIsWanted}
            testIDScreen={ID}
          />
        ) : null}
        <Payment {...deposit} />
      </ScrollView>
      <WSubmitButton
        header={
          <WTotalLine
            label={t('deposit.payment_needing')}
            amount={inDong(deposit.due)}
            testID={`${ID}.due.text`}
          />
        }
        separateLine
        label={t('common.confirm')}
        accessibilityLabel="press-confirm-deposit"
        testIDScreen={ID}
        loading={deposit.isPlacing}
        disabled={!deposit.canConfirm}
        onPress={deposit.confirm}
      />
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
        <Confirmation {...deposit} />
      )}
    </Box>
  );
};
