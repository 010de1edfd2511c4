import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { push, useRouteParams } from '@/core/navigation';
import {
  useFRSPortfolio,
  useFRSUserBuyingPower,
  useStockChoice,
  useUserSavingBalance,
  useWSAccountBP,
  useWSHoldings,
} from '@/core/stock';

const useBuyingPower = (isLimitOrder: boolean) => {
  const own = useFRSUserBuyingPower();
  const broker = useWSAccountBP();
  const { userSavingBalance, getUserSavingBalance } = useUserSavingBalance();
  const { getUserBuyingPower } = own;
  const { getWSAccountBP } = broker;
  useFocusEffect(
    useCallback(() => {
      if (isLimitOrder) return void getWSAccountBP();
      void getUserSavingBalance();
      return void getUserBuyingPower();
    }, [isLimitOrder, getWSAccountBP, getUserSavingBalance, getUserBuyingPower]),
  );
  const ownMoney = own.state === 'read' ? own.frsUserBP : undefined;
  return { buyingPower: isLimitOrder ? broker.wsAccountBP : ownMoney, userSavingBalance };
};

export const useBuyListing = () => {
  const { orderType, tradingTime } = useRouteParams('STBuyListing');
  const isLimitOrder = orderType === 'LO';
  const { getFRSPortfolio } = useFRSPortfolio();
  const { getWSPortfolio } = useWSHoldings();
  const { search, tabs, ...list } = useStockChoice(isLimitOrder ? getWSPortfolio : getFRSPortfolio);
  const { buyingPower, userSavingBalance } = useBuyingPower(isLimitOrder);

  const chooseStock = useCallback(
    (code: string) =>
      isLimitOrder
        ? push('STWSBuyInput', { code, fromScreen: 'STBuyListing', orderType: tradingTime })
        : push('STFRSBuyInput', { code, fromScreen: 'STBuyListing', orderType }),
    [isLimitOrder, orderType, tradingTime],
  );
  return {
    isLimitOrder,
    ...list,
    search,
    tabs,
    buyingPower,
    userSavingBalance,
    chooseStock,
  };
};
