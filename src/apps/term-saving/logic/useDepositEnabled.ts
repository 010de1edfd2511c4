import { MIN_SAVING_AMOUNT } from '@/core/savings';
import { useAppSelector } from '@/core/state';

/**
 * Whether there may be room left for a deposit. Whoever holds no flexible savings is never kept from looking, nor is
 * anybody while the products aren't known.
 */
export const useDepositEnabled = () =>
  useAppSelector(({ portfolio, ts }) => {
    const hasRoom = (room = 0) => room >= MIN_SAVING_AMOUNT;
    return (
      !portfolio?.savings_balance ||
      ts.listProducts.length === 0 ||
      ts.listProducts.some(
        ({ specialProduct, externalRemainingAmount, internalRemainingAmount }) =>
          !specialProduct && (hasRoom(externalRemainingAmount) || hasRoom(internalRemainingAmount)),
      )
    );
  });
