import { replaceSteps, useRouteParams } from '@/core/navigation';
import { depositFromSavings } from '../api/cashMoves';
import { MovePin } from '../components/MovePin';
import { FROM_SAVINGS_STEPS } from '../logic/steps';

/** The PIN moves the savings into the own account. */
export const STFRSDepositInputPinCode = () => {
  const { amount } = useRouteParams('STFRSDepositInputPinCode');
  return (
    <MovePin
      steps={FROM_SAVINGS_STEPS}
      screen="STFRSDepositInputPinCode"
      titleForErrorPopup="stock.frs_deposit_from_sa.failed_title"
      move={(pin) => depositFromSavings(amount, pin)}
      onMoved={({ id }) =>
        replaceSteps(FROM_SAVINGS_STEPS, 'STFRSDepositStatus', {
          depositedAmount: amount,
          transactionId: id,
          status: 'success',
        })
      }
      onRefused={(errorMessage) =>
        replaceSteps(FROM_SAVINGS_STEPS, 'STFRSDepositStatus', { status: 'error', errorMessage })
      }
      stopped={{ key: 'block_convert_fs_to_frs' }}
    />
  );
};
