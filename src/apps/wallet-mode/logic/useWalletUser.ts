import { useCallback } from 'react';
import { useAppDispatch } from '@/core/state';
import { setBanks, setFullName } from '@/core/state/slices/zlp';
import { useUser } from '../api/savings';

/** The wallet's customer; name and bank accounts are kept for the screens that show them at once. */
export const useWalletUser = () => {
  const dispatch = useAppDispatch();
  const { getUser: read, ...call } = useUser();
  const getUser = useCallback(async () => {
    const user = await read();
    if (user) {
      dispatch(setBanks(user.bankAccounts ?? []));
      dispatch(setFullName(user.fullName));
    }
    return user;
  }, [read, dispatch]);
  return { ...call, getUser };
};
