import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { useStockDisableFeature } from '@/core/hooks';
import { useAppDispatch, useIsPremium } from '@/core/state';
import { setDisableStockFeatures } from '@/core/state/slices/stock';
import { useTranslation } from '@/core/texts';
import { UnseenTitle } from '@/libs/ui';
import { UpdatePhoneModal } from '../../components/popups/UpdatePhoneModal';
import { HomeScreenDefaultMode } from './HomeScreenDefaultMode';
import { HomeScreenPremiumMode } from './HomeScreenPremiumMode';

/** Keeps in the store what the configuration hides of the stock section. */
const useStockSwitches = () => {
  const dispatch = useAppDispatch();
  const { disabledFeatures } = useStockDisableFeature();
  useEffect(() => {
    if (disabledFeatures) dispatch(setDisableStockFeatures({ disabledFeatures }));
  }, [disabledFeatures, dispatch]);
};

/** The first tab, in the look of the customer's tier. */
export const HomeScreen = () => {
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  useStockSwitches();
  useEffect(() => StatusBar.setBarStyle(isPremium ? 'light-content' : 'dark-content'), [isPremium]);
  return (
    <>
      <UnseenTitle>{t('bottom_tab.invest')}</UnseenTitle>
      {isPremium ? <HomeScreenPremiumMode /> : <HomeScreenDefaultMode />}
      <UpdatePhoneModal />
    </>
  );
};
