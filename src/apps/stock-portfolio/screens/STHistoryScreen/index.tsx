import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { useCallback, useState } from 'react';
import { StockAccount } from '@/core/constants/stock';
import { useDisclosure } from '@/core/hooks';
import { goBack, useRouteParams, type ParamsOf } from '@/core/navigation';
import { knowAccounts, useRodizoAssets } from '@/core/stock';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  SCREEN_PADDING_HORIZONTAL,
  STHeader,
  STSafeAreaView,
  STTabbar,
  STText,
  TouchArea,
  WListState,
  WUnread,
  type STAccountOption,
} from '@/libs/ui';
import { AccountPicker } from '../../components/accounts/AccountPicker';
import { STFRSPortfolioOrderMSTransactions } from '../../components/histories/orderHistories';
import { STFRSCashHistory } from '../../components/histories/STFRSCashHistory';
import { PartnerHistory } from '../../components/partner/histories';
import { useAccountOptions, useStockAccounts } from '../../logic/useStockAccounts';
import { useTabRead } from '../../logic/useTabRead';

type Kind = 'orders' | 'transfers' | 'money';

const TITLES: Record<Kind, TextKey> = {
  orders: 'stock.history_screen.tab_bar.stock_trading',
  transfers: 'stock.history_screen.tab_bar.stock_internal_transfer',
  money: 'stock.history_screen.tab_bar.money_trading',
};

/** Shares move between accounts only where there are several. */
const kindsOf = ({ type }: STAccountOption): Kind[] =>
  type === StockAccount.FRS ? ['orders', 'money'] : ['orders', 'transfers', 'money'];

const History = ({ account, kind }: { account: STAccountOption; kind: Kind }) => {
  if (account.type !== StockAccount.FRS) return <PartnerHistory kind={kind} subAccountNo={account.id} />;
  return kind === 'money' ? <STFRSCashHistory /> : <STFRSPortfolioOrderMSTransactions />;
};

const FIRMS = ['own', 'partner'] as const;

/** The accounts with a history, those at the partner first. The chosen one stays when others become known. */
const useHistoryAccounts = () => {
  const { t } = useTranslation();
  const accounts = useStockAccounts();
  const { listAccount, isRead, fetchData } = useRodizoAssets();
  const { needsPartnerLogin } = accounts;
  const hasSubAccounts = accounts.isPartnerLinked && !needsPartnerLogin;
  // The sign-in reads how the accounts stand, unless that has failed.
  const readAccounts = useCallback(
    () => Promise.all([knowAccounts(FIRMS), hasSubAccounts && fetchData()]),
    [hasSubAccounts, fetchData],
  );
  const isOwnMissing = accounts.isOwnAccessible && !accounts.isOwnKnown;
  const arePartnersMissing =
    accounts.isPartnerAccessible && (!accounts.isPartnerKnown || (hasSubAccounts && !isRead));
  const { state, retry } = useTabRead({
    isRead: !isOwnMissing && !arePartnersMissing,
    fetchData: readAccounts,
  });
  // An account that is still being opened has a history, too.
  const withHistory = { ...accounts, isOwnActive: accounts.hasOwnHistory };
  const options = useAccountOptions(withHistory, listAccount).toSorted(
    (one, other) => Number(one.type === StockAccount.FRS) - Number(other.type === StockAccount.FRS),
  );
  const [chosenId, choose] = useState<string>();
  const chosen = options.find(({ id }) => id === chosenId);
  const isAnyMissing = options.length > 0 && state === 'failed';
  // What is read meanwhile isn't replaced when the others become known.
  if (isAnyMissing && !chosenId) choose(options[0]?.id);
  const missing = [
    isOwnMissing && t('stock.main_portfolio.own_account'),
    arePartnersMissing && t('stock.main_portfolio.sub_accounts'),
  ];
  return {
    options,
    account: chosen ?? options[0],
    choose,
    needsPartnerLogin,
    /** Which account comes first isn't known yet. One that shows already stays while the others are asked for anew. */
    isAwaited: state === 'loading' && !chosen,
    /** The history of the others can be seen meanwhile. */
    missing: isAnyMissing && missing.filter((one) => one !== false).join(', '),
    state,
    retry,
  };
};

/** What the customer has traded and moved, account by account. Whoever leads here may say what opens. */
export const STHistoryScreen = () => {
  const { t } = useTranslation();
  const asked: Partial<NonNullable<ParamsOf<'STHistoryScreen'>>> = useRouteParams('STHistoryScreen');
  const [opened, setOpened] = useState<typeof asked>();
  const histories = useHistoryAccounts();
  const { options, account, choose, needsPartnerLogin, isAwaited, missing, state, retry } = histories;
  const [kind, setKind] = useState<Kind>('orders');
  if (asked.kind && asked !== opened) {
    setOpened(asked);
    choose(asked.accountId);
    setKind(asked.kind);
  }
  const { isVisible, onShow, onHide } = useDisclosure();
  const kinds = account ? kindsOf(account) : [];
  const shown = kinds.includes(kind) ? kind : 'orders';
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <Box gap={16} paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={16}>
        <STHeader title={t('stock.history_screen.title')} onBackPress={goBack} />
        {options.length > 1 && !isAwaited && (
          <TouchArea
            accessibilityLabel="choose-history-account"
            flexDirection="row"
            alignItems="center"
            justifyContent="space-between"
            height={48}
            paddingHorizontal={16}
            borderRadius={12}
            borderWidth={1}
            borderColor={themeColors.inputBorder}
            backgroundColor={themeColors.inputBackground}
            onPress={onShow}
          >
            <STText semiBold flexShrink={1}>
              {account?.name}
            </STText>
            <CaretDownIcon size={16} color={themeColors.text60} />
          </TouchArea>
        )}
        {missing ? <WUnread what={missing} onRetry={retry} testIDScreen="STHistoryScreen" /> : null}
      </Box>
      {account && !isAwaited ? (
        <>
          <STTabbar
            scrollable
            marginFirstItem
            routes={kinds.map((key) => ({ key, title: TITLES[key] }))}
            currentIndex={kinds.indexOf(shown)}
            onPress={(position) => setKind(kinds[position] ?? 'orders')}
          />
          <Box flex={1}>
            <History account={account} kind={shown} />
          </Box>
        </>
      ) : (
        <WListState
          state={state}
          emptyMessage={t(
            needsPartnerLogin ? 'stock.history_screen.login_ended' : 'stock.history_screen.no_account',
          )}
          onRetry={retry}
          marginHorizontal={SCREEN_PADDING_HORIZONTAL}
          testIDScreen="STHistoryScreen"
        />
      )}
      <AccountPicker
        visible={isVisible}
        accounts={options}
        onChoose={({ id }) => choose(id)}
        onClose={onHide}
      />
    </STSafeAreaView>
  );
};
