import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { goBack, navigate, useRouteParams } from '@/core/navigation';
import { t } from '@/core/texts';
import { showError } from '@/core/toast';
import { amountAfterKey } from '@/libs/ui';
import { useDepositMetadata } from '../../api/savings';
import { depositError } from '../../logic/amounts';

/** The amount, held against what the server allows now. */
export const useDepositAmount = () => {
  const { schemePid, displayInterestRate: interest } = useRouteParams('ZLPDepositInputScreen');
  const { getData } = useDepositMetadata();
  const { data: limits, state, retry } = useFocusedRead(async () => schemePid && getData(schemePid));
  const [amount, setAmount] = useState(0);
  useFocusEffect(
    useCallback(() => {
      if (schemePid) return;
      showError(t('common.error'));
      goBack();
    }, [schemePid]),
  );
  const error = limits ? depositError(amount, limits) : '';
  return {
    interest,
    limits: { ...limits, state, retry },
    amount,
    setAmount,
    pressKey: (key: string) => setAmount((typed) => amountAfterKey(typed, key)),
    error,
    canConfirm: !!limits && amount > 0 && !error,
    confirm: () => navigate('ZLPConfirmPaymentScreen', { amount, interest, schemePid }),
  };
};
