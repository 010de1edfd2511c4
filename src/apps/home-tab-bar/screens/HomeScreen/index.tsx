import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { useIsPremium } from '@/core/state';
import { UpdatePhoneModal } from '../../components/popups/UpdatePhoneModal';
import { HomeScreenDefaultMode } from './HomeScreenDefaultMode';
import { HomeScreenPremiumMode } from './HomeScreenPremiumMode';

/** The first tab, in the look of the customer's tier. */
export const HomeScreen = () => {
  const isPremium = useIsPremium();
  useEffect(() => StatusBar.setBarStyle(isPremium ? 'light-content' : 'dark-content'), [isPremium]);
  return (
    <>
      {isPremium ? <HomeScreenPremiumMode /> : <HomeScreenDefaultMode />}
      <UpdatePhoneModal />
    </>
  );
};
