import { EmptyDocument } from '@/assets/images/EmptyDocument';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import { Center, Section, Text, WLink, WListState } from '@/libs/ui';
import type { WalletTransaction } from '../../api/records';
import { ZLPTransactionItem } from '../../components/ZLPTransactionItem';

interface ZLPTransactionHistoryCardProps {
  transactions: readonly WalletTransaction[];
  state: ReadState;
  onRetry: () => void;
}

const None = () => {
  const { t } = useTranslation();
  return (
    <Center paddingVertical={12} gap={8}>
      <EmptyDocument width={96} height={96} />
      <Text color={themeColors.text60}>{t('zlp_home.empty_transaction')}</Text>
    </Center>
  );
};

/** What moved last. */
export const ZLPTransactionHistoryCard = (props: ZLPTransactionHistoryCardProps) => {
  const { transactions, state, onRetry } = props;
  const { t } = useTranslation();
  const seeAll = (
    <WLink
      label={t('zlp_home.see_all')}
      testID="zlp_home_screen.see_all.touch_area"
      onPress={() => navigate('ZLPTransactionHistoryScreen')}
    />
  );
  return (
    <Section
      marginTop={28}
      title={t('zlp_home.transaction_history')}
      right={transactions.length ? seeAll : null}
    >
      {transactions.map((transaction) => (
        <ZLPTransactionItem key={transaction.pid} data={transaction} />
      ))}
      {!transactions.length && state === 'read' ? <None /> : null}
      {state === 'read' ? null : (
        <WListState
          state={state}
          what={t('common.history')}
          onRetry={onRetry}
          testIDScreen="zlp_home_screen.history"
        />
      )}
    </Section>
  );
};
