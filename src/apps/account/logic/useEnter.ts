import { saveStorage, STORAGE_USER_ID } from '@/core/config';
import { navigate } from '@/core/navigation';
import { useOnLoginSuccess, type SignedInUser } from '@/core/session';

/** What the server answers to every kind of sign-in. */
export interface Session {
  access_token: string | null;
  refresh_token: string | null;
  ip_address: string | null;
  user: SignedInUser | null;
}

/** Notes whose session it is, and gives it when nothing of it is missing. */
export const openSession = (answer: Session | null | undefined) => {
  const { access_token, refresh_token, ip_address, user } = answer ?? {};
  if (user?.id) void saveStorage(STORAGE_USER_ID, user.id);
  if (!access_token || !refresh_token || !user?.id) return undefined;
  return { access_token, refresh_token, ip_address: ip_address ?? '', user: { ...user, id: user.id } };
};

/** Lets in whom the server has signed in; `method` says how, for the statistics. Gives whether that was possible. */
export const useEnter = () => {
  const onLoginSuccess = useOnLoginSuccess();
  return (answer: Session | null | undefined, method: string) => {
    const session = openSession(answer);
    if (!session) return false;
    navigate('LaunchScreen');
    void onLoginSuccess({ ...session, method });
    return true;
  };
};
