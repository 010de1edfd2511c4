// Watches the calls of the newer stock API for a login at the partner securities firm that has run out.
import { ST_PARTNER_ERROR_KEYS, ST_PARTNER_MAIN_ACCOUNT_STATUS } from '../constants/stock';
import { closeShowing, isOpen, push, type ParamsOf } from '../navigation';
import { store } from '../state';
import { setIsUserBlockedToUseRodizo, setRodizoAccount, setRodizoLoginLink } from '../state/slices/stock';
import { getDeviceInfo } from '../utils/device';
import { EndPointContext } from './constants';
import { stockGraphql } from './documents';
import type { ApiError } from './errors';
import { safeQuery } from './hooks/safeQuery';

const { CUSTOMER_REFRESH_TOKEN_EXPIRED, INVALID_CUSTOMER_REFRESH_TOKEN, FORBIDDEN } = ST_PARTNER_ERROR_KEYS;

const GET_RODIZO_LOGIN_WEBVIEW = stockGraphql(`
  query st_partner_login_webview {
    st_partner_login_webview {
      webview_url
    }
  }
`);

const askForLogin = safeQuery<'Stock'>(EndPointContext.Stock, (error) => handleExpiredTokenForRodizo(error));

/** Reads the login's address into the store; "" when there is none. */
export const fetchRodizoLogin = async () => {
  const { data } = await askForLogin(GET_RODIZO_LOGIN_WEBVIEW);
  const url = data?.st_partner_login_webview?.webview_url ?? '';
  store.dispatch(setRodizoLoginLink(url));
  return url;
};

const isLogin = ({ variant }: ParamsOf<'STRodizoWebview'>) => variant === 'LOGIN' || variant === 'BINDING';

export const isRodizoLoginOpen = () => isOpen('STRodizoWebview', isLogin);

/** The login page opens by itself only once while the app runs. */
let hasOpened = false;

/** Shows the partner's login, which knows the phone and the account already. BINDING links the account. */
export const openRodizoLogin = async (
  loginUrl: string,
  custodyCode: string,
  variant: 'LOGIN' | 'BINDING' = 'LOGIN',
) => {
  const { deviceName, osWithVersion, appVersion, uniqueId } = await getDeviceInfo();
  const query = Object.entries({
    username: custodyCode,
    device: deviceName,
    os_version: osWithVersion,
    version: appVersion,
    deviceId: uniqueId,
  }).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  // The page of an order may be open, and has yet to tell its end. An older login has nothing to tell.
  closeShowing('STRodizoWebview', isLogin);
  push('STRodizoWebview', {
    url: `${loginUrl}?${query.join('&')}`,
    variant,
  });
};

export const handleExpiredTokenForRodizo = ({ graphQLErrors = [] }: ApiError) => {
  const messages = graphQLErrors.map(({ message }) => message);
  const isForbidden = messages.some((message) => message.toLowerCase() === FORBIDDEN);
  store.dispatch(setIsUserBlockedToUseRodizo(isForbidden));
  const isExpired =
    messages.includes(CUSTOMER_REFRESH_TOKEN_EXPIRED) || messages.includes(INVALID_CUSTOMER_REFRESH_TOKEN);
  if (!isExpired) return;

  const { rodizoAccount, rodizoLoginUrl: known } = store.getState().stock;
  store.dispatch(setRodizoAccount({ ...rodizoAccount, tokenExpired: true }));
  if (hasOpened) return;
  hasOpened = true;
  if (rodizoAccount?.status !== ST_PARTNER_MAIN_ACCOUNT_STATUS.APPROVED) return;
  // The address that was read at the sign-in has ended in an app that stayed open for long.
  const openNewest = async () => {
    const url = (await fetchRodizoLogin()) || known;
    if (url) await openRodizoLogin(url, rodizoAccount.custody_code ?? '');
  };
  openNewest().catch(() => undefined);
};
