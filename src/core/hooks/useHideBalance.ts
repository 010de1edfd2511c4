import { saveAppSetting, useAppDispatch, useAppSelector } from '../state';

/** Stands for a hidden amount; the short one for what has less room. */
export const HIDDEN = '*** *** ***';
export const HIDDEN_SHORT = '*** ***';

/** Every amount that the customer holds is hidden and shown by one switch. */
export const useHideBalance = () => {
  const dispatch = useAppDispatch();
  const isHidden = useAppSelector((state) => state.appSetting.isHideBalance);
  return { isHidden, toggleHideBalance: () => dispatch(saveAppSetting({ isHideBalance: !isHidden })) };
};
