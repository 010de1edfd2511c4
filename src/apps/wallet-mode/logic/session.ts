import { useSending } from '@/core/hooks';
import {
  removeCredentials,
  removeStorage,
  saveCredentials,
  saveStorage,
  ZLP_KEY_PHONE,
  ZLP_KEYCHAIN_KEY_ACCESS_TOKEN,
  ZLP_KEYCHAIN_KEY_REFRESH_TOKEN,
} from '@/core/config';
import type { WalletTokens } from '@/core/session/walletApi';
import { store } from '@/core/state';
import { usePost } from '../api/calls';
import { reset, saveAccessToken, savePhone } from '../state';

/** The customer is in, also after the next start of the app. */
export const enterWallet = async (phone: string, { accessToken, refreshToken }: WalletTokens) => {
  store.dispatch(saveAccessToken(accessToken));
  store.dispatch(savePhone(phone));
  await saveCredentials(phone, accessToken, ZLP_KEYCHAIN_KEY_ACCESS_TOKEN);
  await saveCredentials(phone, refreshToken, ZLP_KEYCHAIN_KEY_REFRESH_TOKEN);
  await saveStorage(ZLP_KEY_PHONE, phone);
};

/** Signs out of the wallet. Nothing of the session stays on the phone, whether the server has heard of it or not. */
export const useLogout = () => {
  const { post, data } = usePost('/auth/logout');
  const [handler, loading] = useSending(async () => {
    await post().catch(() => undefined);
    store.dispatch(reset());
    await removeCredentials(ZLP_KEYCHAIN_KEY_REFRESH_TOKEN);
    await removeCredentials(ZLP_KEYCHAIN_KEY_ACCESS_TOKEN);
    await removeStorage(ZLP_KEY_PHONE);
  });
  return { handler, loading, data };
};
