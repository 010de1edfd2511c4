import { useCursorList, useFocusedRead, useMissing } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import {
  getListKafiProducts,
  getSavingsAccountBalance,
  getSavingsKafiAccountInfo,
  SavingsKafiAccountStatus,
  useKafiTotals,
} from '@/core/partner-savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import {
  Box,
  SavingsCreateContractWarning,
  Text,
  WButton,
  WCursorList,
  WEmpty,
  WPlaceholderCards,
  WUnread,
} from '@/libs/ui';
import { getSavingsContracts } from '../../api/contracts';
import { ContractItem } from './ContractItem';
import { TotalCard } from './TotalCard';

const ID = 'saving_kafi_portfolio';

/** The running contracts, and those that the partner is still to approve. */
const getPaidContracts = (after?: string) =>
  getSavingsContracts({ statuses: ['APPROVED', 'PROCESSING'], after });

const readAccount = () => {
  void getListKafiProducts();
  void getSavingsAccountBalance();
  return getSavingsKafiAccountInfo({ withPortfolio: true });
};

interface HeaderProps {
  isUnread: boolean;
  onRetry: () => void;
}

const Header = ({ isUnread, onRetry }: HeaderProps) => {
  const { t } = useTranslation();
  const balance = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiAccount?.balance) ?? 0;
  return (
    <Box gap={16} marginBottom={12}>
      <TotalCard />
      {isUnread ? (
        <WUnread what={t('sa_kafi_open_account.account_unread')} onRetry={onRetry} testIDScreen={ID} />
      ) : null}
      {balance > 0 ? <SavingsCreateContractWarning amount={balance} /> : null}
      <Text bold size={16} lineHeight={24} marginTop={8}>
        {t('saving_kafi_portfolio.current_account')}
      </Text>
    </Box>
  );
};

const Empty = () => {
  const { t } = useTranslation();
  const account = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiAccount);
  const hasKafiAccount = !account || account.status === SavingsKafiAccountStatus.APPROVED;
  return (
    <Box>
      <WEmpty
        flex={0}
        flexBasis="auto"
        message={t(
          hasKafiAccount
            ? 'saving_kafi_portfolio.empty_kafi_contract'
            : 'saving_kafi_portfolio.not_open_kafi_account',
        )}
        testIDScreen={ID}
      />
      <WButton
        minHeight={46}
        marginTop={16}
        label={t(
          hasKafiAccount
            ? 'saving_kafi_portfolio.view_kafi_product'
            : 'saving_kafi_portfolio.open_kafi_account',
        )}
        accessibilityLabel="see-kafi-products"
        onPress={() => navigate('SCLendingHomeScreen')}
      />
    </Box>
  );
};

/** What the customer holds at the partner, contract by contract. */
export const OverviewTab = () => {
  const { t } = useTranslation();
  const account = useFocusedRead(readAccount);
  const isUnread = useKafiTotals().total === undefined && account.state === 'failed';
  // The notice stands until there is an answer.
  useMissing(isUnread, async () => (await readAccount()) && account.retry());
  const contracts = useCursorList(getPaidContracts);
  const refresh = async () => {
    await Promise.all([account.refresh(), contracts.refresh()]);
  };
  return (
    <WCursorList
      list={{ ...contracts, refresh }}
      header={<Header isUnread={isUnread} onRetry={account.retry} />}
      renderRow={(contract) => <ContractItem contract={contract} />}
      what={t('saving_kafi_portfolio.what')}
      placeholder={<WPlaceholderCards height={120} />}
      empty={<Empty />}
      testIDScreen={ID}
    />
  );
};
