import { useState } from 'react';
import { logout } from '@/core/session';
import { useTranslation } from '@/core/texts';
import { Button } from '@/libs/ui';
import { FailedPage } from '../FailedPage';
import { useStartDecision } from '../useStartDecision';
import { LaunchScreen } from './LaunchScreen';

const SignOutButton = () => {
  const { t } = useTranslation();
  const [isSigningOut, setIsSigningOut] = useState(false);
  const signOut = () => {
    setIsSigningOut(true);
    void logout();
  };
  return (
    <Button
      marginTop={12}
      variation="secondary"
      label={t('start_error.sign_out')}
      loading={isSigningOut}
      onPress={signOut}
    />
  );
};

/** The first screen: it shows that the app is starting, and leads on. */
export const FlashScreen = () => {
  const { t } = useTranslation();
  const { hasFailed, retry } = useStartDecision();
  if (!hasFailed) return <LaunchScreen />;
  return (
    <FailedPage title={t('start_error.title')} body={t('start_error.body')} onRetry={retry}>
      <SignOutButton />
    </FailedPage>
  );
};
