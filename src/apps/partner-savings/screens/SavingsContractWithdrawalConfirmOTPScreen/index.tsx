import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { showCodeError } from '../../api/outcome';
import { RequestCode } from '../../components/taking-out/RequestCode';
import { showRequestResult } from '../../logic/withdrawSteps';

/** The code for a part of a contract. */
export const SavingsContractWithdrawalConfirmOTPScreen = () => {
  const { t } = useTranslation();
  const { contractId, amount, resendRequest } = useRouteParams('SavingsContractWithdrawalConfirmOTPScreen');
  return (
    <RequestCode
      title={t('sa_kafi_otp_input.withdrawal.title')}
      contractId={contractId}
      amount={amount}
      resendRequest={resendRequest}
      showRefusal={showCodeError}
      onConfirmed={(request) => showRequestResult({ contractId }, request)}
      testIDScreen="savings_contract_withdrawal_confirm_otp_screen"
    />
  );
};
