/*
 * Shows a transaction in which the money of one account was reinvested. The first box tells of the
 * account, the dates and the amount; the second names term saving as the method and the account
 * that receives the money. Apart from navigation to the account, it only displays the data it is
 * given.
 */
import { HandArrowUpIcon } from 'phosphor-react-native/src/icons/HandArrowUp';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { deductedDong, formatDate, inDong } from '@/core/utils';
import { WInfoBox } from '@/libs/ui';
import { Fact, Header, ProductFact, type LayoutProps } from './parts';

/** The money of an account has gone on into a new term. */
export const TSTransactionReinvestLayout = ({ data }: LayoutProps) => {
  const { t } = useTranslation();
  // Held in a constant so that the check for a missing pid still counts inside the press handler.
  // Without a pid, onPress is undefined and Fact draws a plain row, so the screen is not opened
  // without an id.
  const accountPid = data.account?.pid;
  return (
    <>
      <Header data={data} icon={HandArrowUpIcon} label={t('saving_history.reinvest_descrption')} />
      <WInfoBox>
        <ProductFact data={data} />
        <Fact
          label={t('common.saving_code')}
          value={data.account?.code}
          onPress={accountPid ? () => navigate('TSAccountDetailScreen', { id: accountPid }) : undefined}
        />
        <Fact label={t('transaction.transaction_date')} value={formatDate(data.createdAt)} />
        <Fact label={t('common.code')} value={data.code} canCopy={data.status !== 'success'} />
        <Fact label={t('fs_transaction_detail.amount')} value={inDong(data.originalAmount)} />
        {data.rewardAmount ? (
          <Fact label={t('common.reward_amount')} value={deductedDong(data.rewardAmount)} />
        ) : null}
      </WInfoBox>
      <WInfoBox marginTop={12}>
        <Fact label={t('transaction.transaction_method')} value={t('common.term_saving')} />
        <Fact label={t('ts_transaction_detail.receiving_account')} value={data.settlementRef?.refCode} />
      </WInfoBox>
    </>
  );
};
