/*
 * Takes the PIN for a move into savings and sends it with the amount from the route. Once the move
 * is done, the steps of this flow give way to the success screen.
 */
import { replaceSteps, useRouteParams } from '@/core/navigation';
import { withdrawToSavings } from '../api/cashMoves';
import { MovePin } from '../components/MovePin';
import { TO_SAVINGS_STEPS } from '../logic/steps';

/** The PIN moves the money into the flexible savings. */
export const STFRSWithdrawalToFSInputPinCode = () => {
  const { amount } = useRouteParams('STFRSWithdrawalToFSInputPinCode');
  // Only the id is taken from the answer; the amount shown afterwards is the one from the route.
  return (
    <MovePin
      steps={TO_SAVINGS_STEPS}
      screen="STFRSWithdrawalInputPinCode"
      move={(pin) => withdrawToSavings(amount, pin)}
      onMoved={({ id }) =>
        replaceSteps(TO_SAVINGS_STEPS, 'STFRSWithdrawToFSSuccess', { amount, transactionId: id })
      }
      stopped={{
        key: 'block_create_frs_withdrawal',
        title: 'stock.frs_withdrawal.stopped_title',
        description: 'stock.frs_withdrawal.stopped_description',
      }}
    />
  );
};
