import { saveAppSetting, useAppDispatch, useAppSelector } from '../state';

/** Every amount that the customer holds is hidden and shown by one switch. */
export const useHideBalance = () => {
  const dispatch = useAppDispatch();
  const isHidden = useAppSelector((state) => state.appSetting.isHideBalance);
  return { isHidden, toggleHideBalance: () => dispatch(saveAppSetting({ isHideBalance: !isHidden })) };
};
