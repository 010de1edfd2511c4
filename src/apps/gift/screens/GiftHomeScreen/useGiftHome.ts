import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { isOpen } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { clearPurchaseInfo, setPickedPhone, updateSelectedTheme } from '@/core/state/slices/gift';
import { docsIn } from '@/core/utils';
import { useGiftCategories } from '../../api/composing';
import { useReadPendingGift } from '../../api/following';
import { beginGift } from '../../logic/beginGift';
import { useIsSent } from '../../logic/useIsSent';

/** The first gift of the customer that waits for something; it is read on each visit, as it may have moved on. */
const useWaitingGift = (status: 'new' | 'claimable') => {
  const read = useReadPendingGift();
  const { data } = useFocusedRead(async () => {
    const answer = await read({ variables: { role: 'sender', status } });
    return docsIn(answer.data?.get_gift_sa_accounts);
  });
  return data?.[0];
};

/** Every gift that begins here begins empty. */
export const useGiftHome = () => {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(updateSelectedTheme({ selectedTheme: { categoryCode: '', themeId: '' } }));
      // One that is being created below still needs what it is made of.
      if (!isOpen('GiftConfirmDepositScreen')) dispatch(clearPurchaseInfo());
      dispatch(setPickedPhone({ name: '', phone: '' }));
    }, [dispatch]),
  );
  const beginWith = (categoryCode: string, themeId = '') => {
    dispatch(updateSelectedTheme({ selectedTheme: { categoryCode, themeId } }));
    beginGift();
  };
  const unpaid = useWaitingGift('new');
  return {
    ...useGiftCategories(),
    unpaid: useIsSent(unpaid) ? undefined : unpaid,
    unclaimed: useWaitingGift('claimable'),
    beginWith,
  };
};
