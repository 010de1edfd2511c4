/*
 * Shows how an order on the partner's page has ended, taking the outcome from the route and the
 * order's symbol, side and icon from the store as they were on the first render. Once the customer
 * has the result in front of them, at mount or on a later return to the app, the kept order page
 * is forgotten. The button and closing both lead on to the portfolio.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { RodizoLogo } from '@/assets/icons/RodizoLogo';
import { navigate, popTo, useRouteParams } from '@/core/navigation';
import { forgetOrderPage } from '@/core/securities';
import { store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { isAway } from '@/core/utils';
import { STStockLogo, WResultScreen } from '@/libs/ui';

/** What the partner has made of an order. */
export const STRodizoPlaceOrderResultScreen = () => {
  const { t } = useTranslation();
  // A missing variant counts as a success, while any value other than 'success' is shown as
  // failed.
  const { variant = 'success', from, page } = useRouteParams('STRodizoPlaceOrderResultScreen');
  // Another order may begin while this stays open.
  const [{ symbol = '', type, stockIcon }] = useState(
    () => store.getState().stock.rodizoPlaceOrderInfo ?? {},
  );
  const isMoving = from === 'STTransferStockSelectionScreen';
  const noteSeen = () => void (page && forgetOrderPage(page));
  // Customers whose app closes before they have seen it are told by the page once more.
  const noteShown = useEffectEvent(() => {
    if (!isAway()) noteSeen();
  });
  // The effect event reads the current page on each call, so one listener can stay from mount to
  // unmount.
  useEffect(() => {
    noteShown();
    const returns = AppState.addEventListener('change', () => noteShown());
    return () => returns.remove();
  }, []);
  const goOn = () => {
    noteSeen();
    // The result leaves the stack before the portfolio opens, so going back doesn't lead to it.
    if (isMoving) popTo('STTransferStockSelectionScreen');
    navigate('StockApp', { screen: 'STPortfolioScreen' });
  };
  return (
    <WResultScreen
      status={variant === 'success' ? 'success' : 'failed'}
      logo={stockIcon ? <STStockLogo logo={stockIcon} /> : <RodizoLogo />}
      title={symbol}
      description={t(
        variant === 'success'
          ? 'stock.rodizo_order_result.place_order_success'
          : 'stock.rodizo_order_result.place_order_failure',
        { type: t(`stock.rodizo_order_result.${type === 'sell' ? 'sell' : 'buy'}`) },
      )}
      button={
        isMoving
          ? { label: t('common.continue'), accessibilityLabel: 'continue', onPress: goOn }
          : {
              label: t('stock.rodizo_order_result.see_asset'),
              accessibilityLabel: 'see_asset',
              onPress: goOn,
            }
      }
      onClose={goOn}
      closeTapId="close"
      testIDScreen="STRodizoPlaceOrderResultScreen"
    />
  );
};
