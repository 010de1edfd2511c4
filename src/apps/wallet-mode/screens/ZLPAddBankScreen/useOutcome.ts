import { useEffect, useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { t, tx } from '@/core/texts';
import { showError } from '@/core/toast';

/** What the customer can put right. */
const REFUSALS = [
  'bank_account_exists',
  'invalid_bank_account',
  'user_not_existed',
  'user_not_found',
  'validation_error',
];

/** Why the account that was sent last was not taken; the customer closes it. */
export const useOutcome = (bankAccount: string) => {
  const params = useRouteParams('ZLPAddBankScreen');
  const { result = '' } = params;
  const fullName = useAppSelector(({ zlp }) => zlp.fullName);
  const [closed, setClosed] = useState<object>();
  const isExplained = REFUSALS.includes(result);
  useEffect(() => {
    if (result && !isExplained) showError(t('zlp_app.add_bank.common_error'));
  }, [params, result, isExplained]);
  return {
    isVisible: isExplained && closed !== params,
    title: `zlp_app.add_bank.${result}`,
    description: tx(`zlp_app.add_bank.${result}_description`, { bankAccount, fullName }),
    close: () => setClosed(params),
  };
};
