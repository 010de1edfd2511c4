import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StockAccount, WSAccountStatus } from '@/core/constants/stock';
import { navigate, replaceSteps, type RouteName, useCloseScreen, useRouteParams } from '@/core/navigation';
import { checkRodizoFeatureWhitelist, checkRodizoWithdrawalWhitelist } from '@/core/securities';
import { store } from '@/core/state';
import { setHasCreateAccountReward } from '@/core/state/slices/stock';
import { isOpeningRewarded, NO_ACCOUNT, useStockAccountStatus, useStockMaintenance } from '@/core/stock';

const handleReplaceScreen = (name: RouteName, params?: object) =>
  replaceSteps(['STStockLaunchScreen'], name, params as never);

const goToDiscoveryScreen = () => handleReplaceScreen('StockApp', { screen: 'STDiscoveryScreen' });

/** So long the portfolio takes to slide in, in ms. */
const SLIDES_IN = 400;

const offerGift = () => {
  store.dispatch(setHasCreateAccountReward({ hasCreateAccountReward: true }));
  handleReplaceScreen('StockApp', { screen: 'STPortfolioScreen' });
  setTimeout(() => navigate('STOpenStockGift', { fromScreen: 'STPortfolioScreen' }), SLIDES_IN);
};

/** Decides where the stock section opens, and goes there unless the customer has left. */
export const useLaunch = () => {
  const { screenName, screenParams } = useRouteParams('STStockLaunchScreen');
  const { checkMaintenance } = useStockMaintenance();
  const { fetchAllAccount } = useStockAccountStatus();
  const closeScreen = useCloseScreen();
  const [isFailed, setIsFailed] = useState(false);

  const launch = useCallback(async () => {
    if (await checkMaintenance()) return undefined;
    void checkRodizoFeatureWhitelist();
    void checkRodizoWithdrawalWhitelist();
    setIsFailed(false);
    const [own, broker, partner] = await fetchAllAccount();
    if (screenName) return () => handleReplaceScreen(screenName as RouteName, screenParams);

    const { disableACBS, hideMPOrder } = store.getState().stock.disabledStockFeatures;
    const hasOwn = !!own.data?.get_frs_stock_account?.status;
    const hasBroker = broker.data?.get_stock_trading_account?.status === WSAccountStatus.APPROVED;
    const hasPartner = !!partner.data?.st_partner_main_account?.custody_code;
    const hasAccount = hasOwn || hasBroker || hasPartner;
    const isBrokerUnread = !!broker.error && !disableACBS && !broker.error.message.includes(NO_ACCOUNT);
    if (!hasAccount && (own.error || isBrokerUnread)) throw new Error('nobody knows of an account');

    // Who has none is given a present for opening one, or looks around first.
    if (!hasAccount) return (await isOpeningRewarded()) ? offerGift : goToDiscoveryScreen;
    const accountType = hasOwn ? StockAccount.FRS : StockAccount.WS;
    return () =>
      handleReplaceScreen('StockApp', {
        screen: 'STPortfolioScreen',
        ...(hideMPOrder && { params: { accountType, tabIndex: 0 } }),
      });
  }, [checkMaintenance, fetchAllAccount, screenName, screenParams]);

  const start = useCallback(() => {
    let isWanted = true;
    launch()
      .then((open) => isWanted && open && closeScreen(open))
      .catch(() => isWanted && setIsFailed(true));
    // A link that is followed meanwhile asks for another screen.
    return () => {
      isWanted = false;
    };
  }, [launch, closeScreen]);
  useFocusEffect(start);
  return { isFailed, retry: start };
};
