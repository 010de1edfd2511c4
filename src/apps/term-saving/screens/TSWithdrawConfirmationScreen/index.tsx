import { accountText, useUserBankInfo } from '@/core/session';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { deductedDong, formatDate, inDong } from '@/core/utils';
import {
  Box,
  Button,
  type Fact,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WConfirmModal,
  WFacts,
  WNoticeWithdraw,
  WPaymentMethodSelection,
  WSubmitButton,
  WTotalLine,
} from '@/libs/ui';
import { inPercent, signedDong } from '../../logic/formatting';
import { abandonWithdrawal } from '../../logic/steps';
import { useWithdrawal } from './useWithdrawal';

const ID = 'ts_withdraw_confirm_screen';
const TIME = { format: 'HH:mm' };

type Withdrawal = ReturnType<typeof useWithdrawal>;

const Price = ({ account, amount, preview }: Withdrawal) => {
  const { t, tx } = useTranslation();
  const rows: Fact[] = [
    [t('common.product'), tx(account?.product?.name ?? '')],
    [t('common.saving_code'), account?.code ?? undefined],
    [t('ts_withdraw_confirm_screen.amount'), inDong(amount)],
    [
      t('ts_withdraw_confirm_screen.profit', { rate: preview ? inPercent(preview.interestRate) : '--' }),
      preview && signedDong(preview.interestAmount),
    ],
    [t('common.tax'), preview && deductedDong(preview.taxAmount)],
  ];
  if (preview?.feeAmount) rows.push([t('ts_withdraw_confirm_screen.fee'), deductedDong(preview.feeAmount)]);
  return <WFacts facts={rows} />;
};

const Destination = ({ setReceiveMethod }: Withdrawal) => {
  const { t } = useTranslation();
  const bank = useUserBankInfo();
  return (
    <WPaymentMethodSelection
      isWithdraw
      marginVertical={20}
      label={t('common.withdraw_source')}
      flexibleSavingLabel={t('ts_withdraw_confirm_screen.flexible_keeps_earning')}
      bankLabel={accountText(bank) || undefined}
      onChangeMethod={setReceiveMethod}
      testIDScreen={ID}
    />
  );
};

const Footer = (withdrawal: Withdrawal) => {
  const { t } = useTranslation();
  const { preview, isReading, read, question } = withdrawal;
  const isUnread = !preview && !isReading;
  return (
    <WSubmitButton
      header={
        <>
          <WTotalLine
            label={t('ts_withdraw_confirm_screen.you_receive')}
            amount={preview ? inDong(preview.totalAmount) : '--'}
            testID={`${ID}.receive.text`}
          />
          <Button
            variation="tertiary"
            label={t('common.cancel')}
            accessibilityLabel="cancel"
            testIDScreen={ID}
            onPress={abandonWithdrawal}
          />
        </>
      }
      separateLine
      label={isUnread ? t('common.retry') : t('common.confirm')}
      accessibilityLabel={isUnread ? 'retry' : 'confirm'}
      testIDScreen={ID}
      loading={isReading}
      onPress={isUnread ? read : question.onShow}
    />
  );
};

/** The price of the withdrawal, and where its money goes. */
export const TSWithdrawConfirmationScreen = () => {
  const { t } = useTranslation();
  const withdrawal = useWithdrawal();
  const { question, accept } = withdrawal;
  const bank = useUserBankInfo();
  const isToBank = withdrawal.receiveMethod === 'bank_transfer';
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('common.withdraw_title')} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        <Price {...withdrawal} />
        <Destination {...withdrawal} />
        <WNoticeWithdraw />
      </ScrollView>
      <Footer {...withdrawal} />
      <WConfirmModal
        visible={question.isVisible}
        title={t('ts_withdraw_confirm_screen.question_title')}
        content={t('ts_withdraw_confirm_screen.question_content', {
          amount: inDong(withdrawal.preview?.totalAmount),
          destination: isToBank ? accountText(bank) : t('common.flexible_saving'),
          time: formatDate(withdrawal.account?.maturityDate, TIME),
          date: formatDate(withdrawal.account?.maturityDate),
        })}
        leftLabel={t('ts_withdraw_confirm_screen.question_stay')}
        rightLabel={t('common.withdraw')}
        accessibilityLabel="withdraw"
        onDismiss={question.onHide}
        onDecline={abandonWithdrawal}
        onAgree={accept}
      />
    </Box>
  );
};
