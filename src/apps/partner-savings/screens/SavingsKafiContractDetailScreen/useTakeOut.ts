import { useDisclosure } from '@/core/hooks';
import { useMustRepeatKyc } from '@/core/kyc';
import { navigate, type RouteName } from '@/core/navigation';
import { isBankAcceptable } from '@/core/session';
import { useAppSelector } from '@/core/state';
import type { SavingsContract } from '../../api/contracts';
import { useCheckIsWithinKafiWorkingTime } from '../../logic/useCheckIsWithinKafiWorkingTime';

/** The ways to take money out of a contract, within the partner's hours and once the customer can be paid. */
export const useTakeOut = (contract: SavingsContract) => {
  const canBePaid = useAppSelector(
    ({ user }) => user?.kyc?.status === 'approved' && isBankAcceptable(user.bank_info),
  );
  const mustRepeatKyc = useMustRepeatKyc();
  const kycUpdate = useDisclosure();
  const hasPin = useAppSelector(({ user }) => !!user?.has_pin_code);
  const pinAlert = useDisclosure();
  const hours = useCheckIsWithinKafiWorkingTime();

  const goThroughConditions = (nextScreen: RouteName, otherParams: object) =>
    navigate('WithdrawConditionsScreen', {
      fromScreen: 'SavingsKafiContractDetailScreen',
      nextScreen,
      hideSignContract: true,
      otherParams,
    });

  const onPressWithdrawal = () =>
    canBePaid
      ? navigate('SavingsKafiWithdrawInputScreen', { contract })
      : goThroughConditions('SavingsKafiWithdrawInputScreen', { contract });

  const onPressSettlement = () => {
    const params = { contractId: contract.id };
    if (canBePaid) navigate('SavingsKafiSettleConfirmationScreen', params);
    else goThroughConditions('SavingsKafiSettleConfirmationScreen', params);
  };

  return {
    /** Shows the ways, unless the identity has to be proved anew or a PIN to be chosen first. */
    begin: (showWays: () => void) => {
      if (mustRepeatKyc) kycUpdate.onShow();
      else if (hasPin) showWays();
      else pinAlert.onShow();
    },
    kycUpdate,
    pinAlert,
    withdraw: () => hours.doWithinWorkingTime(onPressWithdrawal),
    settle: () => hours.doWithinWorkingTime(onPressSettlement),
    isChecking: hours.isChecking,
    notice: hours.renderOutOfWorkingTimePopup,
  };
};
