import { setAppTheme, store } from '../state';
import { changeTheme, defaultTheme, premiumTheme } from '../theme';

/** Gives the whole app the look of premium customers, or takes it back. */
export const applyTheme = (isPremium: boolean) => {
  changeTheme(isPremium ? premiumTheme : defaultTheme);
  store.dispatch(setAppTheme({ appTheme: isPremium ? 'premium' : 'default' }));
};
