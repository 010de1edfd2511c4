import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StockAccount } from '@/core/constants/stock';
import { navigate, useRouteParams } from '@/core/navigation';
import type { STAccountOption } from '@/libs/ui';

/** Opens the account and tab that somebody has asked the portfolio for, once. */
export const useAskedAccount = (options: readonly STAccountOption[]) => {
  const navigation = useNavigation();
  const { accountType, tabIndex } = useRouteParams('STPortfolioScreen');
  const account = options.find(({ type }) => type === accountType);
  const accountId = account?.id;
  useEffect(() => {
    if (!accountId) return;
    navigation.setParams({ accountType: undefined, tabIndex: undefined } as never);
    const type = accountType === StockAccount.FRS ? StockAccount.FRS : StockAccount.RODIZO;
    navigate('STPortfolioDetailScreen', { accountType: type, tabIndex, accountId });
  }, [accountId, accountType, tabIndex, navigation]);
};
