import { useMustRepeatKyc } from '@/core/kyc';
import { getSavingPortfolio } from '@/core/portfolio';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { FlashList, Text, usePagedList, WPlaceholderCards, WRemindContractCard } from '@/libs/ui';
import { WithdrawalNotices } from '../../components/WithdrawalNotices';
import { useDepositEnabled } from '../../logic/useDepositEnabled';
import { useStartWithdrawal } from '../../logic/useStartWithdrawal';
import { TSAccountListItem } from './TSAccountListItem';
import { TSTotalCard } from './TSTotalCard';
import { useAccounts } from './useAccounts';

const ID = 'ts_home_screen';
/** As the card takes it. */
const UNKNOWN = -1;

const Header = ({ onUpdateKyc }: { onUpdateKyc: () => void }) => {
  const { t } = useTranslation();
  const portfolio = useAppSelector((state) => state.portfolio);
  const mustRepeatKyc = useMustRepeatKyc();
  const canDeposit = useDepositEnabled();
  return (
    <>
      <TSTotalCard
        totalAmount={portfolio?.term_savings_balance ?? UNKNOWN}
        tempInterest={portfolio?.term_savings_interest ?? UNKNOWN}
        disabled={!canDeposit}
        overrideOnPress={mustRepeatKyc ? onUpdateKyc : undefined}
        testIDScreen={ID}
      />
      <WRemindContractCard marginTop={16} marginHorizontal={0} marginBottom={0} />
      <Text bold size={16} lineHeight={24} marginTop={24} marginBottom={12}>
        {t('ts_overview_tab.current_account')}
      </Text>
    </>
  );
};

/** What the customer's term savings are worth, and every running account. */
export const TSOverviewTab = () => {
  const { t } = useTranslation();
  const accounts = useAccounts();
  // What is paid for becomes an account with the signature.
  const waitsForContract = useAppSelector(
    ({ user, portfolio }) => !user?.confirm_contract && (portfolio?.term_savings_balance ?? 0) > 0,
  );
  const { startWithdrawal, checkedPid, notices } = useStartWithdrawal();
  const list = usePagedList({
    pages: accounts,
    what: t('ts_overview_tab.accounts'),
    emptyMessage: t(
      waitsForContract ? 'ts_overview_tab.waits_for_contract' : 'common.portfolio_empty_message',
    ),
    placeholder: <WPlaceholderCards height={164} count={3} />,
    onRefresh: () => void getSavingPortfolio(),
    testIDScreen: ID,
  });
  return (
    <>
      <FlashList
        {...list}
        data={accounts.data?.docs}
        extraData={checkedPid}
        keyExtractor={({ pid }, index) => pid ?? String(index)}
        renderItem={({ item, index }) => (
          <TSAccountListItem
            item={item}
            index={index}
            onPressWithdraw={startWithdrawal}
            checkedPid={checkedPid}
            testIDScreen={ID}
          />
        )}
        ListHeaderComponent={<Header onUpdateKyc={notices.kycUpdate.onShow} />}
      />
      <WithdrawalNotices {...notices} />
    </>
  );
};
