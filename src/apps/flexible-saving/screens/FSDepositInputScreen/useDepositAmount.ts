import { useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import {
  FS_DEPOSIT_DEFAULT_MIN_AMOUNT,
  FS_DEPOSIT_DIVISIBLE_AMOUNT,
  getFSRemainingAmount,
  MAX_FS_SPECIAL_OFFER_DEPOSIT,
  useDepositOffer,
  useSpecialOffer,
} from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { t } from '@/core/texts';
import { inDong } from '@/core/utils';
import { amountAfterKey } from '@/libs/ui';

const judge = (amount: number, most = Infinity) => {
  if (amount && !most) return t('fs_deposit_input.no_room');
  if (amount % FS_DEPOSIT_DIVISIBLE_AMOUNT) {
    return t('fs_deposit_input.error_divisible', { divisor: inDong(FS_DEPOSIT_DIVISIBLE_AMOUNT) });
  }
  if (amount > 0 && amount < FS_DEPOSIT_DEFAULT_MIN_AMOUNT) {
    return t('fs_deposit_input.error_min_amount', { minAmount: inDong(FS_DEPOSIT_DEFAULT_MIN_AMOUNT) });
  }
  return amount > most ? t('fs_deposit_input.over_max_amount', { maxAmount: inDong(most) }) : '';
};

/** Room for less than the least deposit is none. */
const mostOf = (room: number) =>
  room < FS_DEPOSIT_DEFAULT_MIN_AMOUNT ? 0 : room - (room % FS_DEPOSIT_DIVISIBLE_AMOUNT);

export const useDepositAmount = () => {
  const { fromScreen } = useRouteParams('FSDepositInputScreen');
  const { remaining_amount: room, limit_savings_amount: ceiling } = useAppSelector(
    ({ fs }) => fs.fsRemainingAmount,
  );
  const { state, retry } = useFocusedRead(getFSRemainingAmount);
  // Both are 0 until something has been read. A server may name no ceiling.
  const isKnown = state === 'read' || ceiling > 0 || room > 0;
  const [amount, setAmount] = useState(0);
  const specialOffer = useSpecialOffer(amount);
  const { interest_rate: rate } = useDepositOffer(specialOffer);
  const limit = specialOffer ? Math.min(room, MAX_FS_SPECIAL_OFFER_DEPOSIT) : room;
  const most = isKnown ? mostOf(limit) : undefined;

  return {
    amount,
    setAmount,
    pressKey: (key: string) => setAmount((typed) => amountAfterKey(typed, key)),
    /** Nothing until it has been read. */
    most,
    isReading: state === 'loading',
    readMost: retry,
    rate: rate ?? 0,
    error: judge(amount, most),
    confirm: () =>
      navigate('FSDepositConfirmScreen', { offer: specialOffer, amount, inputFromScreen: fromScreen }),
  };
};
