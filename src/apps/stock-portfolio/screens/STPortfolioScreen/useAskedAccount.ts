import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigate, useRouteParams } from '@/core/navigation';
import type { STAccountOption } from '@/libs/ui';

/** Opens the account and tab that somebody has asked the portfolio for, once. */
export const useAskedAccount = (options: readonly STAccountOption[]) => {
  const navigation = useNavigation();
  const { accountType, tabIndex } = useRouteParams('STPortfolioScreen');
  const account = options.find(({ type }) => type === accountType);
  const { id: accountId, type } = account ?? {};
  useEffect(() => {
    if (!accountId || !type) return;
    navigation.setParams({ accountType: undefined, tabIndex: undefined } as never);
    navigate('STPortfolioDetailScreen', { accountType: type, tabIndex, accountId });
  }, [accountId, type, tabIndex, navigation]);
};
