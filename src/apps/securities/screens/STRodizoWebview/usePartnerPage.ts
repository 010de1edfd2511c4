import { useRef, useState } from 'react';
import { useBackHandler, useSending } from '@/core/hooks';
import { goBack, popToTop, replaceScreen, useRouteParams } from '@/core/navigation';
import { keepOrderPage, tellFirstOrder } from '@/core/securities';
import { useKeepUnlockState } from '@/core/session';
import { store } from '@/core/state';
import { setRodizoAccount, setRodizoPlaceOrderInfo } from '@/core/state/slices/stock';
import { useStockAccountStatus } from '@/core/stock';
import { tx, useTranslation } from '@/core/texts';
import { showError } from '@/core/toast';
import { useLogEvent, withoutToken } from '@/core/tracking';
import type { WebViewProps } from '@/platform/web-view';
import { extractErrorParams, outcomeOf, type Outcome } from '../../logic/outcome';

/** Notes how the work on the page has ended, and answers what follows. */
const useOutcomes = () => {
  const { t } = useTranslation();
  const { url, variant, warningWhenCancel, order } = useRouteParams('STRodizoWebview');
  const logEvent = useLogEvent();
  const { fetchRodizo } = useStockAccountStatus();

  const showOrder = (outcome: 'success' | 'failure') => {
    // Another order may have begun since.
    if (order) {
      const { symbol, side: type, stockIcon } = order;
      store.dispatch(setRodizoPlaceOrderInfo({ symbol, type, stockIcon }));
    }
    replaceScreen('STRodizoPlaceOrderResultScreen', {
      variant: outcome,
      page: url,
      ...(outcome === 'success' && warningWhenCancel && { from: 'STTransferStockSelectionScreen' }),
    });
  };

  const succeed = () => {
    store.dispatch(setRodizoAccount({ tokenExpired: false }));
    if (variant === 'LOGIN' || variant === 'CREATE_MARGIN_SUB_ACCOUNT') void fetchRodizo();
    return () => {
      if (variant === 'ORDER') return showOrder('success');
      if (variant === 'BINDING')
        return replaceScreen('STRodizoCreateAccountAHaMomentScreen', { variant: 'link' });
      if (variant === 'CREATE_MARGIN_SUB_ACCOUNT')
        return replaceScreen('STRodizoCreateMarginSubAccountSuccessScreen');
      return goBack();
    };
  };

  const fail = (address: string) => {
    const { message, stack } = extractErrorParams(address);
    const error = `message: ${message} - stack: ${stack}`;
    logEvent('error_rodizo_webview', { url: withoutToken(url), error, type: variant });
    if (variant === 'ACCOUNT') logEvent('stock_binding_complete_open', { partner: 'rodizo' });
    return () => {
      if (variant === 'ORDER') return showOrder('failure');
      if (variant === 'ACCOUNT')
        return replaceScreen('STRodizoCreateAccountAHaMomentScreen', { variant: 'failed' });
      if (variant === 'BINDING') popToTop();
      else goBack();
      if (variant === 'LOGIN' || variant === 'BINDING')
        showError(t('stock.open_rodizo_account.login_failed'));
      if (variant === 'CREATE_MARGIN_SUB_ACCOUNT')
        showError(t('stock.rodizo_open_margin_account.open_failed'));
    };
  };

  const wait = () => {
    logEvent('stock_binding_complete_open', { partner: 'rodizo' });
    return () => replaceScreen('STRodizoAccountProcessScreen');
  };

  return (outcome: Outcome, address: string) => {
    if (outcome === 'success') return succeed();
    return outcome === 'failed' ? fail(address) : wait();
  };
};

export const usePartnerPage = () => {
  const { url, variant, warningWhenCancel, expiredAt, order } = useRouteParams('STRodizoWebview');
  const logEvent = useLogEvent();
  const keepUnlocked = useKeepUnlockState();
  const end = useOutcomes();
  const [isLeaving, setIsLeaving] = useState(false);
  // A web view reports the same address more than once.
  const hasEnded = useRef(false);
  /** The customer has seen a page to work on. */
  const hasBegun = useRef(false);
  const hasSent = useRef(!!order?.sentAt);
  const hasFailed = useRef(false);

  // Whoever has opened another screen meanwhile is not called away from there.
  const [follow] = useSending(async (outcome: Outcome, address: string) => {
    const goOn = end(outcome, address);
    const isOlder = !hasBegun.current;
    return () => {
      if (order?.sentAt && isOlder) tellFirstOrder(order.sentAt);
      goOn();
    };
  });

  /** What loads after the first page has been sent there. An answer that gets lost is never reported as a page. */
  const noteLoading = () => {
    if (!order || !hasBegun.current || hasSent.current) return;
    hasSent.current = true;
    void keepOrderPage(order, expiredAt);
  };
  const onLoadProgress: WebViewProps['onLoadProgress'] = ({ nativeEvent: { progress, url: address } }) => {
    if (progress < 1) noteLoading();
    // Android may report the address for the last time while the page still loads, and a page that has failed as loaded.
    else if (address && !outcomeOf(address) && !hasFailed.current) hasBegun.current = true;
  };

  const onNavigationStateChange: WebViewProps['onNavigationStateChange'] = ({ url: address, loading }) => {
    if (!address || hasEnded.current) return;
    keepUnlocked();
    if (loading) hasFailed.current = false;
    const outcome = outcomeOf(address);
    if (!outcome || (outcome === 'pending' && variant !== 'ACCOUNT')) {
      if (loading) noteLoading();
      else hasBegun.current = true;
      return;
    }
    hasEnded.current = true;
    void follow(outcome, address);
  };

  const leave = () => {
    if (variant === 'ACCOUNT' || warningWhenCancel) return setIsLeaving(true);
    return goBack();
  };
  useBackHandler(leave);

  const onError: WebViewProps['onError'] = ({ nativeEvent: { description } }) => {
    if (!description) return;
    logEvent('error_rodizo_webview', { url: withoutToken(url), error: description, type: variant });
    // Android reports a page that has failed as one that is there.
    hasFailed.current = true;
    if (!hasSent.current) hasBegun.current = false;
    // Nobody knows whether it was placed: opened again, the same page tells.
    if (variant === 'ORDER') return;
    showError(tx(description));
    leave();
  };

  return {
    url,
    variant,
    onNavigationStateChange,
    onLoadProgress,
    onError,
    leave,
    isLeaving,
    stay: () => setIsLeaving(false),
  };
};
