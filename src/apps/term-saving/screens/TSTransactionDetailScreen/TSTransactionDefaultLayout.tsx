/*
 * Shows a transaction that has no layout of its own: header, common facts, rows that depend on its
 * direction, and support. The type income picks the withdrawal rows and icon; any other type is
 * treated as a payment. A payment whose status is still new also gets a button that leads to the
 * bank transfer details.
 */
import { MoneyIcon } from 'phosphor-react-native/src/icons/Money';
import { SignOutIcon } from 'phosphor-react-native/src/icons/SignOut';
import { navigate } from '@/core/navigation';
import { useTranslation, type TextKey } from '@/core/texts';
import { deductedDong, formatDate, inDong } from '@/core/utils';
import {
  Button,
  SAVING_TRANSACTION_DESCRIPTION_MAP,
  savingStatusOf,
  WInfoBox,
  WTransactionSupport,
} from '@/libs/ui';
import { inPercent, receiverText, signedDong } from '../../logic/formatting';
import { Fact, Header, ID, ProductFact, type LayoutProps } from './parts';

/** Of money that comes back to the customer: how it was priced, and where it goes. */
const Withdrawn = ({ data }: LayoutProps) => {
  // The pricing rows run from the original amount over interest to tax. The rate stands inside the
  // interest label, so that row's value is the amount of interest alone.
  const { t } = useTranslation();
  return (
    <>
      <Fact label={t('ts_withdraw_confirm_screen.amount')} value={inDong(data.originalAmount)} />
      <Fact
        label={t('ts_withdraw_confirm_screen.profit', { rate: inPercent(data.interestRate) })}
        value={signedDong(data.interestAmount)}
      />
      <Fact label={t('common.tax')} value={deductedDong(data.taxAmount)} />
      <Fact label={t('ts_transaction_detail.receiving_source')} value={t(receiverText(data.receiveMethod))} />
    </>
  );
};

/**
 * The payment methods that have a text. Paid leaves the row out for a method not listed here, so a
 * new method needs an entry to become visible.
 */
const METHODS: Record<string, TextKey> = {
  flexible_savings: 'payment_method.flexible_savings',
  bank_transfer: 'payment_method.bank_transfer',
};

const Paid = ({ data }: LayoutProps) => {
  const { t } = useTranslation();
  // A missing method and an unknown one end the same way, with undefined and therefore no row.
  const method = METHODS[data.paymentMethod ?? ''];
  return (
    <>
      {data.rewardAmount ? (
        <Fact label={t('common.reward_amount')} value={deductedDong(data.rewardAmount)} />
      ) : null}
      {method ? <Fact label={t('transaction.transaction_method')} value={t(method)} /> : null}
    </>
  );
};

/** A deposit, a withdrawal, or whatever else may happen to an account. */
export const TSTransactionDefaultLayout = ({ data }: LayoutProps) => {
  const { t } = useTranslation();
  const isIncome = data.type === 'income';
  // A description without an entry in the map leaves the header label blank instead of showing the
  // raw value.
  const title = SAVING_TRANSACTION_DESCRIPTION_MAP.text[data.description ?? ''];
  // Income is excluded because there is nothing for the customer to pay in. The status comes from
  // savingStatusOf and not from data.status directly, the same source that the badge in the header
  // uses.
  const isUnpaid = !isIncome && savingStatusOf(data) === 'new';
  return (
    <>
      <Header data={data} icon={isIncome ? SignOutIcon : MoneyIcon} label={title ? t(title) : ''} />
      <WInfoBox>
        <ProductFact data={data} />
        <Fact label={t('transaction.transaction_date')} value={formatDate(data.createdAt)} />
        <Fact label={t('common.code')} value={data.code} canCopy={data.status !== 'success'} />
        <Fact label={t('common.saving_code')} value={data.account?.code} />
        {isIncome ? <Withdrawn data={data} /> : <Paid data={data} />}
      </WInfoBox>
      {isUnpaid ? (
        <Button
          marginTop={20}
          label={t('ts_transaction_detail.complete_now')}
          accessibilityLabel="complete_now"
          testIDScreen={ID}
          onPress={() =>
            navigate('TSBankMethodInfoScreen', { id: data.pid ?? '', type: 'ts', canGoBack: true })
          }
        />
      ) : null}
      <WTransactionSupport testIDScreen={ID} />
    </>
  );
};
