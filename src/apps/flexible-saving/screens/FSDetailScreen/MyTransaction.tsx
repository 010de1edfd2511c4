import { useEffect } from 'react';
import { useTranslation } from '@/core/texts';
import { useLogScreen } from '@/core/tracking';
import { Text, WListState } from '@/libs/ui';
import { HistoryList } from '../../components/HistoryList';
import { UnconfirmedDeposits, UnpaidDeposits, WaitingWithdrawals } from '../../components/waitingRows';
import { useWaitingTransactions } from '../../logic/useWaitingTransactions';

const WAITING_ID = 'fs_home_screen';

const Heading = ({ text }: { text: string }) => (
  <Text bold size={16} lineHeight={24} marginTop={8} marginBottom={12}>
    {text}
  </Text>
);

const Waiting = (waiting: ReturnType<typeof useWaitingTransactions>) => {
  const { payment, confirmation, withdrawal, count, isIncomplete, reload } = waiting;
  const { t } = useTranslation();
  if (!count && !isIncomplete) return null;
  return (
    <>
      <Heading text={t('fs_transaction_history.pending_transaction_label')} />
      {isIncomplete ? (
        <WListState
          state="failed"
          what={t('fs_transaction_history.waiting')}
          onRetry={reload}
          marginBottom={16}
          testIDScreen={WAITING_ID}
        />
      ) : null}
      <UnpaidDeposits
        data={payment}
        action="fs_transaction_history.payment_label"
        testIDScreen={WAITING_ID}
      />
      <UnconfirmedDeposits data={confirmation} testIDScreen={WAITING_ID} />
      <WaitingWithdrawals data={withdrawal} testIDScreen={WAITING_ID} />
    </>
  );
};

/** What waits, and below it what has happened. */
export const MyTransaction = () => {
  const { t } = useTranslation();
  const logScreen = useLogScreen();
  const waiting = useWaitingTransactions();
  useEffect(() => void logScreen('FSHistory'), [logScreen]);
  return (
    <HistoryList
      hasMore={waiting.count > 0 || waiting.isIncomplete}
      header={(isRead) => (
        <>
          {/* One notice is enough when nothing can be read. */}
          <Waiting {...waiting} isIncomplete={isRead && waiting.isIncomplete} />
          <Heading text={t('fs_transaction_history.title')} />
        </>
      )}
      onRefresh={waiting.reload}
    />
  );
};
