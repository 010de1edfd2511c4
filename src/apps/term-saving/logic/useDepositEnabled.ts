import { MIN_SAVING_AMOUNT } from '@/core/savings';
import { useAppSelector } from '@/core/state';

/** Whether there is room left for a deposit. Whoever holds no flexible savings is never kept from looking. */
export const useDepositEnabled = () =>
  useAppSelector(({ portfolio, ts }) => {
    const hasRoom = (room = 0) => room >= MIN_SAVING_AMOUNT;
    return (
      !portfolio?.savings_balance ||
      ts.listProducts.some(
        ({ specialProduct, externalRemainingAmount, internalRemainingAmount }) =>
          !specialProduct && (hasRoom(externalRemainingAmount) || hasRoom(internalRemainingAmount)),
      )
    );
  });
