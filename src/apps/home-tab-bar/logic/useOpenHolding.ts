import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { useLogEvent } from '@/core/tracking';
import type { LineType } from './productLines';

/** Gives what opens a product where the customer manages it. */
export const useOpenHolding = () => {
  const logEvent = useLogEvent();

  const openers: Record<LineType, () => void> = {
    sa: () => navigate(store.getState().ts.tsProductEnableFlag ? 'SavingPortfolioScreen' : 'FSDetailScreen'),
    mf: () => navigate('MFAccountListingScreen'),
    st: () => navigate('STStockLaunchScreen'),
    re: () => navigate('REPackageListingScreen'),
    kafi_wealth: () => navigate('SavingsKafiPortfolioScreen'),
    reward: () => {
      logEvent('reward_portfolio');
      navigate('GiftScreen');
    },
    is: () => {
      const is_invested = store.getState().user?.status === 'invested';
      logEvent('insurance_view_product_listing', { from: 'MaveloHomeScreen', is_invested });
      navigate('ISHome', { tab: 'management' });
    },
  };
  return (type: LineType) => openers[type]();
};
