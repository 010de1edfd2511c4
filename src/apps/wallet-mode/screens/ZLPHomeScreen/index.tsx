import { ListIcon } from 'phosphor-react-native/src/icons/List';
import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisclosure } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showFailure } from '@/core/toast';
import {
  BottomSheet,
  Box,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  TouchArea,
  WListState,
  WPendingCard,
  WPlaceholder,
  type BottomSheetRef,
} from '@/libs/ui';
import type { WalletAccount } from '../../api/records';
import { Notice } from '../../components/Notice';
import { useWalletHome, type Holdings } from './useWalletHome';
import { ZLPAllocationCard } from './ZLPAllocationCard';
import { ZLPBalanceCard } from './ZLPBalanceCard';
import { ZLPDepositWithdraw } from './ZLPDepositWithdraw';
import { ZLPHelpCenterCard } from './ZLPHelpCenterCard';
import { ZLPSelectWithdrawalPackage } from './ZLPSelectWithdrawalPackage';
import { ZLPTransactionHistoryCard } from './ZLPTransactionHistoryCard';

const ID = 'zlp_home_screen';

const MenuButton = () => {
  const { t } = useTranslation();
  return (
    <TouchArea
      label="menu"
      spokenLabel={t('zlp_home.menu')}
      testID={`${ID}.menu.touch_area`}
      onPress={() => navigate('ZLPSideMenuScreen')}
    >
      <ListIcon size={24} color={themeColors.text100} />
    </TouchArea>
  );
};

const goToWithdrawalInput = ({ pid }: WalletAccount) =>
  navigate('ZLPWithdrawalInputScreen', { accountId: pid });

/** Where money goes in and out, and what is in the way of it. */
const Money = ({ user, accounts, totalBalance, scheme, isOfferRead }: Holdings) => {
  const maintenance = useDisclosure();
  const sheet = useRef<BottomSheetRef>(null);
  const { deposit = false, withdraw = false } = user?.maintenanceModeBankTransferStatus ?? {};
  const displayInterestRate = scheme?.product?.displayInterestRate ?? 0;

  const onDeposit = () => {
    if (deposit) maintenance.onShow();
    else if (!isOfferRead) showFailure();
    else navigate('ZLPDepositInputScreen', { schemePid: scheme?.pid ?? '', displayInterestRate });
  };
  const onWithdraw = () => {
    const [only, another] = accounts;
    if (withdraw) maintenance.onShow();
    else if (only && !another) goToWithdrawalInput(only);
    else sheet.current?.present();
  };

  return (
    <>
      <ZLPDepositWithdraw
        onPressDeposit={onDeposit}
        onPressWithdraw={onWithdraw}
        isEmptyBanks={!!user && !user.bankAccounts?.length}
        isNotEnoughAmount={totalBalance < 1}
        disabledDeposit={deposit}
        disabledWithdraw={withdraw}
        interestRate={isOfferRead ? displayInterestRate : undefined}
      />
      <Notice
        visible={maintenance.isVisible}
        onClose={maintenance.onHide}
        title="zlp_home.maintenance_alert_title"
        description="zlp_home.maintenance_alert_description"
        button="zlp_home.maintenance_alert_button"
      />
      <BottomSheet ref={sheet}>
        <ZLPSelectWithdrawalPackage
          packages={accounts}
          onPress={(chosen) => {
            sheet.current?.close();
            goToWithdrawalInput(chosen);
          }}
        />
      </BottomSheet>
    </>
  );
};

const Awaited = () => (
  <Box gap={24} marginTop={24}>
    <WPlaceholder height={72} radius={16} />
    <WPlaceholder height={120} radius={16} />
  </Box>
);

/** The front page of the wallet mode. */
export const ZLPHomeScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { holdings, pendingQuantity, latest, state, refreshing, refresh, retry } = useWalletHome();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('zlp_home.title')} left={<MenuButton />} testIDScreen={ID} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: bottom + 32 }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        testID={`${ID}.scroll_view`}
      >
        <ZLPBalanceCard totalBalance={holdings?.totalBalance} />
        {holdings ? <Money {...holdings} /> : null}
        {holdings && state !== 'failed' ? null : (
          <WListState
            state={state}
            what={t('zlp_home.what')}
            onRetry={retry}
            placeholder={<Awaited />}
            testIDScreen={ID}
          />
        )}
        {pendingQuantity ? (
          <Box marginTop={24}>
            <WPendingCard
              title={t('zlp_home.pending_transaction')}
              onPress={() => navigate('ZLPPendingTransactionScreen')}
              testID={`${ID}.pending-transaction.touch_area`}
            >
              {t('zlp_home.transactions', { quantity: pendingQuantity })}
            </WPendingCard>
          </Box>
        ) : null}
        {holdings ? <ZLPAllocationCard {...holdings} /> : null}
        {holdings || state === 'failed' ? <ZLPTransactionHistoryCard {...latest} onRetry={retry} /> : null}
        <ZLPHelpCenterCard />
      </ScrollView>
    </Box>
  );
};
