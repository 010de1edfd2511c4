import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { navigate, useRouteParams } from '@/core/navigation';
import type { STAccountOption } from '@/libs/ui';

/**
 * Opens the account and tab that somebody has asked the portfolio for, once. Whoever has gone elsewhere by the time that it is
 * known finds it on coming back.
 */
export const useAskedAccount = (options: readonly STAccountOption[]) => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { accountType, tabIndex, accountId: askedId } = useRouteParams('STPortfolioScreen');
  const account = options.find(({ type, id }) => type === accountType && id === (askedId ?? id));
  // Price alerts stand beside the own account, but need none.
  const isAboutAlerts = accountType === StockAccount.FRS && tabIndex === FRSPortfolioTabIndex.priceAlerts;
  const type = isAboutAlerts ? StockAccount.FRS : account?.type;
  const accountId = account?.id;
  useEffect(() => {
    if (!type || !isFocused) return;
    navigation.setParams({ accountType: undefined, tabIndex: undefined, accountId: undefined } as never);
    navigate('STPortfolioDetailScreen', { accountType: type, tabIndex, accountId });
  }, [accountId, type, tabIndex, isFocused, navigation]);
};
