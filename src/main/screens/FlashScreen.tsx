import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { isUnlocked, useInitialLink } from '@/core/links';
import { navigate, resetTo } from '@/core/navigation';
import { logout } from '@/core/session';
import { store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Button } from '@/libs/ui';
import { FailedPage } from '../FailedPage';
import { useStartDecision } from '../useStartDecision';
import { LaunchScreen } from './LaunchScreen';

const SignOutButton = () => {
  const { t } = useTranslation();
  const [isSigningOut, setIsSigningOut] = useState(false);
  const press = () => {
    setIsSigningOut(true);
    void logout();
  };
  return (
    <Button
      marginTop={12}
      variation="secondary"
      label={t('start_error.sign_out')}
      loading={isSigningOut}
      onPress={press}
    />
  );
};

/**
 * Whoever comes back to this screen, for instance from a gift that a link has opened, would wait before it for ever. A
 * customer who is signed in comes back from the recovery of the PIN, and is led on by the lock.
 */
const useWayOn = () => {
  const hasLedOn = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasLedOn.current && !store.getState().user?.id) navigate('WelcomeScreen');
      return () => {
        hasLedOn.current = true;
      };
    }, []),
  );
};

/**
 * Android begins the app's screens anew when the size of letters or the language of the phone has changed, while the app
 * runs on: a customer who is in stays in. So it does for a link, which then opens above the home.
 */
const useWayHome = () => {
  const findLink = useInitialLink();
  useEffect(() => {
    const timer = setTimeout(() => {
      if (!isUnlocked() && !store.getState().pinCode.isLocked) return;
      resetTo('HomeScreen');
      findLink().catch(() => undefined);
    });
    return () => clearTimeout(timer);
  }, [findLink]);
};

/** The first screen: it shows that the app is starting, and leads on. */
export const FlashScreen = () => {
  const { t } = useTranslation();
  const { hasFailed, refusal, retry } = useStartDecision();
  useWayOn();
  useWayHome();
  if (!hasFailed) return <LaunchScreen />;
  return (
    <FailedPage title={t('start_error.title')} body={refusal ?? t('start_error.body')} onRetry={retry}>
      <SignOutButton />
    </FailedPage>
  );
};
