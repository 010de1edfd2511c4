/*
 * Shows the settlement of an account, in one of two shapes decided by receiveMethod. With
 * term_savings the money went into a new term: the figures get a box of their own and the receiver
 * links to the new account. With any other method the figures join the first box and support is
 * offered at the end. Figures and Receiver each test the method for themselves, so a change to
 * that rule has to reach all three components.
 */
import { CalendarCheckIcon } from 'phosphor-react-native/src/icons/CalendarCheck';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { deductedDong, formatDate, inDong } from '@/core/utils';
import { WInfoBox, WTransactionSupport } from '@/libs/ui';
import { receiverText, signedDong } from '../../logic/formatting';
import { Fact, Header, ID, ProductFact, type LayoutProps } from './parts';

const Figures = ({ data }: LayoutProps) => {
  const { t } = useTranslation();
  // Chooses the wording of the profit, provisional for a new term and net otherwise, and leaves
  // out the total for a new term. That makes three rows for a new term and four for a payout.
  const isNewTerm = data.receiveMethod === 'term_savings';
  return (
    <>
      <Fact label={t('ts_transaction_detail.settlement_amount')} value={inDong(data.originalAmount)} />
      <Fact
        label={t(isNewTerm ? 'ts_transaction_detail.provisional_profit' : 'ts_transaction_detail.net_profit')}
        value={signedDong(data.interestAmount)}
      />
      {isNewTerm ? null : (
        <Fact label={t('ts_transaction_detail.total_settlement_amount')} value={inDong(data.totalAmount)} />
      )}
      <Fact label={t('common.tax')} value={deductedDong(data.taxAmount)} />
    </>
  );
};

const Receiver = ({ data: { receiveMethod, settlementRef } }: LayoutProps) => {
  const { t } = useTranslation();
  // The empty object covers a settlement without a reference, as destructuring null or undefined
  // would throw. The receiving account is a link only when it has a code to show.
  const { refId, refCode } = settlementRef ?? {};
  return (
    <WInfoBox marginTop={12}>
      <Fact label={t('ts_transaction_detail.receiving_source')} value={t(receiverText(receiveMethod))} />
      {receiveMethod === 'term_savings' ? (
        <Fact
          label={t('ts_transaction_detail.receiving_account')}
          value={refCode}
          onPress={refCode ? () => navigate('TSAccountDetailScreen', { id: refId ?? '' }) : undefined}
        />
      ) : null}
    </WInfoBox>
  );
};

/** An account has been paid out: into a new term, or to the customer. */
export const TSTransactionSettelmentLayout = ({ data }: LayoutProps) => {
  const { t } = useTranslation();
  // Also decides whether the code can be copied: for a new term it can be at any status, for a
  // payout only until the status is success.
  const isNewTerm = data.receiveMethod === 'term_savings';
  return (
    <>
      <Header data={data} icon={CalendarCheckIcon} label={t('saving_history.settlement_account')} />
      <WInfoBox>
        <ProductFact data={data} />
        <Fact label={t('transaction.transaction_date')} value={formatDate(data.createdAt)} />
        <Fact label={t('common.code')} value={data.code} canCopy={isNewTerm || data.status !== 'success'} />
        <Fact label={t('common.saving_code')} value={data.account?.code} />
        {isNewTerm ? null : <Figures data={data} />}
      </WInfoBox>
      {isNewTerm ? (
        <WInfoBox marginTop={12}>
          <Figures data={data} />
        </WInfoBox>
      ) : null}
      <Receiver data={data} />
      {isNewTerm ? null : <WTransactionSupport testIDScreen={ID} />}
    </>
  );
};
