import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { useLogEvent } from '@/core/tracking';
import { openProduct } from '@/libs/ui';
import { openGifts } from './openGifts';

/** Gives what opens the product that a shortcut stands for. */
export const useProductPress = () => {
  const logEvent = useLogEvent();
  const handleProductPress = ({ type }: { type: string }) => {
    switch (type) {
      case 'st':
        logEvent('stock_visit_welcome_page', { status: store.getState().user?.status || 'registered' });
        return openProduct(type, logEvent);
      case 'rw':
        return navigate('GiftScreen');
      case 'gf':
        return openGifts();
      case 'ref':
        logEvent('tap_refer_icon');
        return navigate('ReferralScreen');
      default:
        return openProduct(type, logEvent);
    }
  };
  return { handleProductPress };
};
