/*
 * Takes the PIN for a withdrawal and sends it with the amount from the route. `MovePin` runs the
 * move and calls `onMoved` when it is done, which replaces the withdrawal's steps with the success
 * screen.
 */
import { replaceSteps, useRouteParams } from '@/core/navigation';
import { withdrawToBank } from '../api/cashMoves';
import { MovePin } from '../components/MovePin';
import { BANK_STEPS } from '../logic/steps';

/** The PIN sends the money to the customer's bank account. */
export const STFRSWithdrawalInputPinCode = () => {
  const { amount } = useRouteParams('STFRSWithdrawalInputPinCode');
  // The success screen gets the amount from the answer, `moved.amount`, not the one that was asked
  // for.
  return (
    <MovePin
      steps={BANK_STEPS}
      screen="STFRSWithdrawalInputPinCode"
      move={(pin) => withdrawToBank(amount, pin)}
      onMoved={(moved) =>
        replaceSteps(BANK_STEPS, 'STFRSWithdrawalSuccess', {
          amount: moved.amount,
          transactionId: moved.id,
        })
      }
      stopped={{
        key: 'block_create_frs_withdrawal',
        title: 'stock.frs_withdrawal.stopped_title',
        description: 'stock.frs_withdrawal.stopped_description',
      }}
    />
  );
};
