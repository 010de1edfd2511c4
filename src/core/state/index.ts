import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from './store';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

/** The customer wears the premium look: gold on near-black. */
export const useIsPremium = () => useAppSelector((state) => state.appSetting.appTheme === 'premium');

export { persistor, store, type AppDispatch, type RootState } from './store';
export { deepMerge, forgetCustomer } from './shared';
export * from './slices/appSetting';
export * from './slices/fab';
export * from './slices/freshchat';
export * from './slices/navigator';
export * from './slices/remoteConfig';
export * from './slices/system';
export * from './slices/user';
