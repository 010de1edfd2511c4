import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';

/** Whoever comes from the settings for a first password is signed in, and has forgotten none. */
export const usePasswordTitle = () => {
  const { t } = useTranslation();
  const isSignedIn = useAppSelector(({ auth }) => !!auth.accessToken);
  return t(isSignedIn ? 'forgot_password.create' : 'forgot_password.title');
};
