// What the stock section hides or disables without a release.
import { useMemo } from 'react';
import { Platform } from 'react-native';
import type { DisabledStockFeatures } from '@/apps/stock/state';
import { DocumentPath, useQueryDocument } from '../cloud';
import { FRSAccountStatus } from '../constants/stock';
import { useAppSelector } from '../state';

interface Switches {
  /** From 0 to 4; each level adds to the ones below it. */
  frs_trading_level: number;
  ws_trading_level: number;
  /** From 1 on, the levels hold on Android too, and whoever has no own account is restricted. */
  disable_frs_trading_by_user_level: number;
  disable_acbs: boolean;
  show_warning_acbs: boolean;
  disable_frs_buy: boolean;
  disable_frs_withdrawal: boolean;
  disable_frs_conversion: boolean;
  disable_frs_deposit: boolean;
}

const on = <Feature extends keyof DisabledStockFeatures>(...features: Feature[]) =>
  Object.fromEntries(features.map((feature) => [feature, true])) as Record<Feature, true>;

const WITHOUT_ORDERS = on(
  'hideGiftList',
  'hide10kGift',
  'hideGiftReward',
  'hideStockInOnboarding',
  'disableMPOrder',
);

const baseOf = (switches: Partial<Switches>): DisabledStockFeatures => ({
  disableACBS: !!switches.disable_acbs,
  displayWarningACBS: !!switches.show_warning_acbs,
  disableFRSBuy: !!switches.disable_frs_buy,
  disableFRSWithdrawal: !!switches.disable_frs_withdrawal,
  hideWalkthrough: true,
  disableFRSConversion: !!switches.disable_frs_conversion,
  disableFRSDeposit: !!switches.disable_frs_deposit,
});

const featuresOf = (switches: Partial<Switches>, hasOwnAccount: boolean): DisabledStockFeatures => {
  const { frs_trading_level: level = 0, ws_trading_level: brokerLevel = 0 } = switches;
  const userLevel = switches.disable_frs_trading_by_user_level ?? 0;
  const isAndroid = Platform.OS === 'android';
  const base = baseOf(switches);
  if (userLevel === 0 && (level === 0 || isAndroid)) return base;
  return {
    ...base,
    ...(level >= 1 && { ...WITHOUT_ORDERS, displayWarningNotSupport: isAndroid }),
    ...(brokerLevel >= 1 && on('disableWSOrder', 'disableSelectAccount')),
    ...(level >= 2 && on('hideMPOrder')),
    ...(userLevel >= 1 && !hasOwnAccount && { ...WITHOUT_ORDERS, ...on('hideMPOrder') }),
    ...(level >= 3 && on('hideBuySellButton')),
    ...(level >= 4 && on('hideStockInHomeScreen', 'hideStockInMF', 'hideStockSectionInPortfolio')),
  };
};

/**
 * What the configuration hides or disables for this customer, as of the opening of the screen; no features until it
 * has been read.
 */
export const useStockDisableFeature = () => {
  const { data } = useQueryDocument<Switches>(DocumentPath.stock_disable_features);
  const hasOwnAccount = useAppSelector(
    (state) => state.stock.frsAccount.status === FRSAccountStatus.APPROVED,
  );
  const disabledFeatures = useMemo(
    () => (Array.isArray(data) ? undefined : featuresOf(data, hasOwnAccount)),
    [data, hasOwnAccount],
  );
  const { frs_trading_level = 0, ws_trading_level = 0 } = data;
  return { frs_trading_level, ws_trading_level, disabledFeatures };
};
