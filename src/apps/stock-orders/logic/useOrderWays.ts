import { useCallback } from 'react';
import { ST_PARTNER_MAIN_ACCOUNT_STATUS } from '@/core/constants';
import { FRSAccountStatus, WSAccountStatus } from '@/core/constants/stock';
import { useCheckRodizoAccessible } from '@/core/hooks';
import { navigate, type RouteName } from '@/core/navigation';
import { store, useAppSelector } from '@/core/state';
import {
  handleLogicAfterCreateFrsAccount,
  knowAccounts,
  openFRSAccount,
  stockCreateFRSAccountFlow,
  useMaintenanceMode,
  useMarketStatus,
} from '@/core/stock';
import { useLogEvent } from '@/core/tracking';

/** Opens the own account by its terms, and creates the PIN that orders need. */
const useTermOfService = (fromScreen: string, onOpened?: () => void) => {
  const logEvent = useLogEvent();
  return () => {
    logEvent('stock_visit_fractional_shares');
    stockCreateFRSAccountFlow.start({
      fromScreen,
      onAgree: async ({ email }) => {
        if (!(await openFRSAccount(email))) return;
        await handleLogicAfterCreateFrsAccount({
          fromScreen: store.getState().navigator.currentScreen as RouteName,
          directToCreatePin: !store.getState().user?.has_pin_code,
          disableNotify: !!onOpened,
        });
        onOpened?.();
      },
    });
  };
};

/**
 * How the customer's accounts and the market stand, for the menus in which an order begins. Who has opened the own account
 * from one comes back to it: the floating button does so by itself, any other menu by `onOpened`.
 */
export const useOrderWays = (fromScreen: string, onOpened?: () => void) => {
  const { frsAccount, wsAccount, rodizoAccount, isEnabledFRS } = useAppSelector(({ stock }) => stock);
  const isPartnerAccessible = useCheckRodizoAccessible();
  const { getMarketInformation, marketStatus, isEODSettlement, tradingTime } = useMarketStatus();
  const { getMaintenanceInfo, maintenanceInfo } = useMaintenanceMode();
  const goToTermOfService = useTermOfService(fromScreen, onOpened);
  const read = useCallback(
    () => Promise.all([getMarketInformation(), getMaintenanceInfo(), knowAccounts()]),
    [getMarketInformation, getMaintenanceInfo],
  );

  const hasOwn = frsAccount.status === FRSAccountStatus.APPROVED;
  const isApproved = rodizoAccount?.status === ST_PARTNER_MAIN_ACCOUNT_STATUS.APPROVED;
  const hasPartner = isApproved && !!rodizoAccount.custody_code;
  const hasBroker = wsAccount.status === WSAccountStatus.APPROVED || !!wsAccount.isFirstApprovalVisit;
  const isPartnerUsable = isPartnerAccessible && !!rodizoAccount?.custody_code && !rodizoAccount.tokenExpired;
  return {
    read,
    marketStatus,
    isEODSettlement,
    tradingTime,
    /** There is nothing to choose: an order can only go to the partner. */
    isPartnerOnly: isPartnerUsable && !(isEnabledFRS && hasOwn) && !hasBroker,
    isBrokerReady: wsAccount.status === WSAccountStatus.APPROVED && !wsAccount.isFirstApprovalVisit,
    own: {
      hasAccount: hasOwn,
      tradingTime,
      gtcMaintenanceMode: maintenanceInfo?.gtc_order,
      atoMaintenanceMode: maintenanceInfo?.ato_order,
      atcMaintenanceMode: maintenanceInfo?.atc_order,
      gtcMaintenanceTime: maintenanceInfo?.to,
      onCreateAccount: goToTermOfService,
    },
    broker: {
      hasAccount: hasBroker,
      tradingTime: marketStatus,
      maintenanceMode: maintenanceInfo?.ws_transaction,
      maintenanceTime: maintenanceInfo?.to,
    },
    partner: {
      hasAccount: hasPartner,
      needLogin: isApproved && !!rodizoAccount.tokenExpired,
      hideOrderMenu: !isPartnerAccessible,
      onCreateAccount: () => navigate('STRodizoIntroductionScreen'),
    },
  };
};
