import { tellStock } from '@/core/graphql';
import { showError } from '@/core/toast';
import { t } from '@/core/texts';
import { outcomeOf, showKafiError } from '../api/outcome';
import { SAVING_WITHDRAW_CONTRACT } from '../api/withdrawals';

/**
 * Asks the partner for money from a contract; it sends a code to the customer's phone. The same wish sent again only
 * gets a new code. Answers whether the code is on its way.
 */
export const savingsWithdrawContract = async (contract_id: string, amount: number): Promise<boolean> => {
  const outcome = outcomeOf(
    await tellStock(SAVING_WITHDRAW_CONTRACT, { input: { contract_id, amount } }),
    (data) => data.savings_withdraw_contract,
  );
  if (outcome.kind === 'refused') showKafiError(outcome.code);
  if (outcome.kind === 'unclear') showError(t('sa_kafi_otp_input.request_unclear'));
  return outcome.kind === 'done';
};
