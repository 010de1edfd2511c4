// The flexible transactions by what becomes of them. A section without entries draws nothing.
import type { ReactNode } from 'react';
import { navigate } from '@/core/navigation';
import type { Page } from '@/core/hooks';
import { useTranslation, type TextKey } from '@/core/texts';
import { Section, WLink } from '@/libs/ui';
import type { HistoryRow } from '../../api/history';
import type { WaitingDeposit, WaitingWithdrawal } from '../../api/waiting';
import { FSTransactionHistoryItem } from '../../components/FSTransactionHistoryItem';
import {
  ExpiredDeposits,
  UnconfirmedDeposits,
  UnpaidDeposits,
  WaitingWithdrawals,
} from '../../components/waitingRows';

/** A longer history is offered whole. */
export const SA_HOME_TRANSACTION_HISTORY_LIMIT = 5;

interface SectionProps<Data> {
  data?: Data;
  testIDScreen: string;
}

interface TitledProps {
  title: TextKey;
  right?: ReactNode;
  children: ReactNode;
}

const Titled = ({ title, right, children }: TitledProps) => {
  const { t } = useTranslation();
  return (
    <Section marginTop={20} title={t(title)} right={right}>
      {children}
    </Section>
  );
};

export const ExpiredSection = (section: SectionProps<WaitingDeposit[]>) =>
  section.data?.length ? (
    <Titled title="fs_home.transactions_expired_section_title">
      <ExpiredDeposits {...section} />
    </Titled>
  ) : null;

export const WaitingConfirmSection = (section: SectionProps<WaitingDeposit[]>) =>
  section.data?.length ? (
    <Titled title="fs_home.transactions_waiting_confirm_section_title">
      <UnconfirmedDeposits {...section} />
    </Titled>
  ) : null;

export const WaitingPaymentSection = (section: SectionProps<WaitingDeposit[]>) =>
  section.data?.length ? (
    <Titled title="fs_home.transactions_waiting_payment_section_title">
      <UnpaidDeposits {...section} action="fs_home.complete_now" />
    </Titled>
  ) : null;

export const WaitingWithdrawSection = (section: SectionProps<WaitingWithdrawal[]>) =>
  section.data?.length ? (
    <Titled title="fs_home.transactions_waiting_withdraw_section_title">
      <WaitingWithdrawals {...section} />
    </Titled>
  ) : null;

export const HistorySection = ({ data, testIDScreen }: SectionProps<Page<HistoryRow>>) => {
  const { t } = useTranslation();
  if (!data?.docs.length) return null;
  const seeAll = (
    <WLink
      label={t('common.see_all')}
      testID={`${testIDScreen}.history_section_see_all.touch_area`}
      onPress={() => navigate('FSTransactionHistoryScreen')}
    />
  );
  return (
    <Titled
      title="fs_home.transactions_history_section_title"
      right={data.total > SA_HOME_TRANSACTION_HISTORY_LIMIT ? seeAll : null}
    >
      {data.docs.map((row, index) => (
        <FSTransactionHistoryItem
          key={row.transaction_id}
          row={row}
          marginBottom={12}
          accessibilityLabel={`history_transaction_item_${index}`}
          testIDScreen={testIDScreen}
        />
      ))}
    </Titled>
  );
};
