import { saveFirstVisitGifting } from '@/apps/gift/state';
import { navigate } from '@/core/navigation';
import { store } from '@/core/state';

/** The introduction comes once on this phone. */
export const openGifts = () => {
  if (store.getState().giftSetting.isVisitedGifting) return navigate('GiftHomeScreen');
  navigate('GiftIntroScreen');
  store.dispatch(saveFirstVisitGifting({ isVisitedGifting: true }));
};
