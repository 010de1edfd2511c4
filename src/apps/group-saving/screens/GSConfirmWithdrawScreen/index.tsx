import { useWQuery } from '@/core/graphql';
import { useInterestRateString, useTermString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong, serverNow } from '@/core/utils';
import {
  Box,
  NavigationBar,
  RichText,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WConfirmModal,
  WFacts,
  WListState,
  WPlaceholderFacts,
  WSubmitButton,
  WTransactionSuccessTemplate,
  WUnclearResult,
} from '@/libs/ui';
import { GS_TRANSACTION_RESULT } from '../../api/transactions';
import { useWithdrawal } from './useWithdrawal';

const ID = 'gs_confirm_withdraw_screen';

type Withdrawal = ReturnType<typeof useWithdrawal>;

const signed = (amount: number) => formatNumber(amount, { showCurrency: true, showSign: 'always' });

const useEarlyRate = ({ product }: Withdrawal) =>
  useInterestRateString(product?.prematureInterestRates?.[0]?.interestRate);

const Price = (withdrawal: Withdrawal & { preview: NonNullable<Withdrawal['preview']> }) => {
  const { t } = useTranslation();
  const { product, accounts, accountPid, preview } = withdrawal;
  const ownRate = accounts?.find(({ pid }) => pid === accountPid)?.interestRate;
  const interest = (preview.interestAmount ?? 0) - (preview.feeAmount ?? 0);
  const tax = preview.taxAmount ?? 0;
  return (
    <>
      <WFacts
        marginBottom={12}
        facts={[
          [
            t('withdraw.package_title'),
            useInterestRateString(ownRate ?? product?.matureInterestRate?.interestRate),
          ],
          [t('home.invested_sa_card_term_label'), useTermString(product?.duration)],
          [t('withdraw.interest_rate_withdraw_early'), useEarlyRate(withdrawal)],
        ]}
      />
      <WFacts
        marginBottom={12}
        facts={[
          [t('withdraw.withdraw_amount'), inDong(preview.amount)],
          [
            t('withdraw.real_profit_receive'),
            signed(interest),
            interest ? themeColors.positive100 : undefined,
          ],
          [t('withdraw.manager_fee'), t('withdraw.free')],
          [t('withdraw.tax_fee'), signed(-tax), tax ? themeColors.destructiveText : undefined],
          [t('withdraw.total_withdrawal_amount'), inDong(preview.totalAmount)],
          [t('withdraw.withdraw_money_to_source'), t('saving_product_item.flexible_saving')],
        ]}
      />
    </>
  );
};

const Confirmation = (withdrawal: Withdrawal) => {
  const { t } = useTranslation();
  const { preview, question } = withdrawal;
  const interestRate = useEarlyRate(withdrawal);
  return (
    <>
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        {preview ? (
          <Price {...withdrawal} preview={preview} />
        ) : (
          <WListState
            state={withdrawal.state}
            what={t('withdraw.figures')}
            onRetry={withdrawal.retry}
            placeholder={<WPlaceholderFacts count={6} />}
            testIDScreen={ID}
          />
        )}
      </ScrollView>
      <WSubmitButton
        label={t('common.confirm')}
        accessibilityLabel="confirm-withdraw"
        testIDScreen={ID}
        disabled={!preview}
        loading={withdrawal.isPlacing}
        onPress={question.onShow}
      />
      <WConfirmModal
        visible={question.isVisible}
        title={t('withdraw.modal_withdraw_title')}
        content={
          <RichText text="withdraw.modal_withdraw_content" values={{ interestRate }} textAlign="center" />
        }
        accessibilityLabel="agree-withdraw"
        onDismiss={question.onHide}
        onAgree={withdrawal.withdraw}
      />
    </>
  );
};

/** It stands also as long as nobody tells more of the withdrawal than that it was made. */
const Left = ({ pid, preview, withdrawalAmount, close }: Withdrawal & { pid: string }) => {
  const { t } = useTranslation();
  const { data } = useWQuery(GS_TRANSACTION_RESULT, { variables: { pid }, onError: () => undefined });
  const { totalAmount, code, createdAt } = data?.gs_transaction ?? {};
  const hasSaved = withdrawalAmount > 0;
  return (
    <WTransactionSuccessTemplate
      headline={t(hasSaved ? 'withdraw.information_received' : 'group_details.left')}
      descriptionI18nKey={hasSaved ? 'withdraw.information_received_description' : undefined}
      amountText={inDong(totalAmount ?? preview?.totalAmount)}
      transactionId={code ?? '--'}
      createdAt={createdAt ?? serverNow()}
      source={t('saving_product_item.flexible_saving')}
      productName={t('withdraw.product')}
      handleClose={close}
      closeLabel={t('bank_transfer.close')}
      accessibilityLabel="close-modal-withdraw-success"
      testIDScreen={ID}
    />
  );
};

/** Leaving a group before its term has ended. */
export const GSConfirmWithdrawScreen = () => {
  const { t } = useTranslation();
  const withdrawal = useWithdrawal();
  if (withdrawal.done !== undefined) return <Left {...withdrawal} pid={withdrawal.done} />;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('withdraw.confirm_withdraw_title')} testIDScreen={ID} />
      {withdrawal.isUnclear ? (
        <WUnclearResult
          title={t('withdraw.unclear_title')}
          description={t('withdraw.unclear_description')}
          label={t('deposit.see_transactions')}
          accessibilityLabel="see_transactions"
          testIDScreen={ID}
          onPress={withdrawal.seeTransactions}
        />
      ) : (
        <Confirmation {...withdrawal} />
      )}
    </Box>
  );
};
