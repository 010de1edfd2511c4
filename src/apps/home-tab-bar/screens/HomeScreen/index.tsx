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

/** Keeps in the store what the configuration hides of the stock section. A component: what it reads redraws no home. */
const StockSwitches = () => {
  const dispatch = useAppDispatch();
  const { disabledFeatures } = useStockDisableFeature();
  useEffect(() => {
    if (disabledFeatures) dispatch(setDisableStockFeatures({ disabledFeatures }));
  }, [disabledFeatures, dispatch]);
  return null;
};

/** The first tab, in the look of the customer's tier. */
export const HomeScreen = () => {
  const { t } = useTranslation();
  const isPremium = useIsPremium();
  useEffect(() => StatusBar.setBarStyle(isPremium ? 'light-content' : 'dark-content'), [isPremium]);
  return (
    <>
      <UnseenTitle>{t('bottom_tab.invest')}</UnseenTitle>
      {isPremium ? <HomeScreenPremiumMode /> : <HomeScreenDefaultMode />}
      <UpdatePhoneModal />
      <StockSwitches />
    </>
  );
};
