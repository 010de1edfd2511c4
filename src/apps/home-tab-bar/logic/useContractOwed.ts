import { useEffect } from 'react';
import { useSavingContract } from '@/core/savings';
import { useAppSelector } from '@/core/state';

/** Whether paid savings wait for the service contract; asked anew on each visit and whenever `isRefreshing` begins. */
export const useContractOwed = (isRefreshing: boolean) => {
  const contract = useSavingContract();
  const { getTotalPendingSignContractSavings: readTotal, isConfirmContract: isSigned } = contract;
  useEffect(() => {
    if (isRefreshing && !isSigned) void readTotal();
  }, [isRefreshing, isSigned, readTotal]);
  return contract.showContractBanner;
};

/** The same for the home, which all its sections refresh with. */
export const useContractOwedAtHome = () =>
  useContractOwed(useAppSelector((state) => state.home.homeRefreshing));
