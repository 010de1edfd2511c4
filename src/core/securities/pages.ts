// The partner securities firm's own pages.
import { setRodizoLoginLink, setRodizoPlaceOrderInfo } from '@/apps/stock/state';
import { RodizoOpenWebviewVariant } from '../constants';
import { stockGraphql, useLazyStockQuery } from '../graphql';
import { openRodizoLogin } from '../graphql/partnerLogin';
import { useCheckRodizoAccessible, useSending } from '../hooks';
import { navigate, popToTop, type RouteName } from '../navigation';
import { store } from '../state';
import { useLogEvent } from '../tracking';

const GET_LOGIN_PAGE = stockGraphql(`
  query st_partner_login_webview {
    st_partner_login_webview {
      webview_url
    }
  }
`);

const GET_BANK_PAGE = stockGraphql(`
  query st_partner_bank_account_webview($language: String) {
    st_partner_bank_account_webview(language: $language) {
      webview_url
      expired_at
    }
  }
`);

interface LoginRequest {
  custodyCode: string;
  from: RouteName;
}

/** Opens the partner's login; without an address the stock portfolio, which tells how things stand. */
export const useRodizoLoginRequest = () => {
  const logEvent = useLogEvent();
  const isAccessible = useCheckRodizoAccessible();
  const [read] = useLazyStockQuery(GET_LOGIN_PAGE);
  const openRodizoLoginWebView = async ({ custodyCode, from }: LoginRequest) => {
    logEvent('request_rodizo_login_start', { from, type: RodizoOpenWebviewVariant.LOGIN });
    const { data } = isAccessible ? await read() : {};
    const url = data?.st_partner_login_webview?.webview_url;
    if (url) {
      store.dispatch(setRodizoLoginLink(url));
      await openRodizoLogin(url, custodyCode);
    } else {
      popToTop();
      navigate('StockApp', { screen: 'STPortfolioScreen' });
    }
  };
  return { openRodizoLoginWebView };
};

/** Opens the partner's page of the customer's bank accounts there. */
export const useRodizoRequestBank = () => {
  const [read] = useLazyStockQuery(GET_BANK_PAGE);
  const [requestUrl, loading] = useSending(async () => {
    const { data } = await read({ variables: { language: 'VI' } });
    const { webview_url: url, expired_at: expiredAt } = data?.st_partner_bank_account_webview ?? {};
    const variant = RodizoOpenWebviewVariant.BENEFICIARY_BANK_ACCOUNT;
    if (url) navigate('STRodizoWebview', { url, expiredAt, variant });
  });
  return { requestUrl, loading };
};

interface PartnerOrder {
  symbol: string;
  orderType?: 'buy' | 'sell';
  /** What the page is filled with: dong a share, and shares. */
  price?: number;
  quantity?: number;
  orderPlaceType?: 'LO';
  /** The customer is asked before the page is left without an order. */
  warningWhenCancel?: boolean;
}

/** Opens the partner's page for an order of a stock. */
export const useRodizoRequestOrder = () => {
  const logEvent = useLogEvent();
  const openOrderWebview = ({ symbol, orderType = 'buy' }: PartnerOrder) => {
    logEvent(`stock_order_${orderType}`, { partner: 'rodizo', stock_code: symbol });
    store.dispatch(setRodizoPlaceOrderInfo({ symbol, type: orderType }));
    navigate('STRodizoWebview', { url: '', variant: RodizoOpenWebviewVariant.ORDER });
  };
  return { openOrderWebview };
};
