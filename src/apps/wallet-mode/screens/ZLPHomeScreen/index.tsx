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
  WUnread,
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
    const [only, another] = accounts ?? [];
    if (withdraw) maintenance.onShow();
    else if (!accounts) showFailure();
    else if (only && !another) goToWithdrawalInput(only);
    else sheet.current?.present();
  };

  return (
    <>
      <ZLPDepositWithdraw
        onPressDeposit={onDeposit}
        onPressWithdraw={onWithdraw}
        isEmptyBanks={!!user && !user.bankAccounts?.length}
        isNotEnoughAmount={totalBalance !== undefined && totalBalance < 1}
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
          packages={accounts ?? []}
          onPress={(chosen) => {
            sheet.current?.close();
            goToWithdrawalInput(chosen);
          }}
        />
      </BottomSheet>
    </>
  );
};

/** The front page of the wallet mode. */
export const ZLPHomeScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { holdings, areWaysRead, unread, pendingQuantity, latest, ...home } = useWalletHome();
  const { state, refreshing, refresh, retry } = home;
  const { accounts, totalBalance, scheme, isOfferRead } = holdings;
  const missing = (['offer', 'user', 'pending'] as const).filter((one) => accounts && unread[one]);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('zlp_home.title')} left={<MenuButton />} testIDScreen={ID} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: bottom + 32 }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        testID={`${ID}.scroll_view`}
      >
        <ZLPBalanceCard totalBalance={totalBalance} />
        {areWaysRead ? null : (
          <Box marginTop={24}>
            <WPlaceholder height={72} radius={16} />
          </Box>
        )}
        {areWaysRead && (accounts || isOfferRead) ? <Money {...holdings} /> : null}
        {accounts ? null : (
          <WListState
            state={state}
            what={t('zlp_home.what')}
            onRetry={retry}
            placeholder={<WPlaceholder height={120} radius={16} />}
            marginTop={24}
            testIDScreen={ID}
          />
        )}
        {missing.length ? (
          <WUnread
            what={missing.map((one) => t(`zlp_home.unread.${one}`)).join(', ')}
            onRetry={retry}
            justifyContent="center"
            marginTop={24}
            testIDScreen={ID}
          />
        ) : null}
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
        {accounts && (accounts.length || areWaysRead) ? (
          <ZLPAllocationCard accounts={accounts} scheme={scheme} />
        ) : null}
        <ZLPTransactionHistoryCard {...latest} onRetry={retry} />
        <ZLPHelpCenterCard />
      </ScrollView>
    </Box>
  );
};
