import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { showKafiError } from '../../api/outcome';
import { RequestCode } from '../../components/taking-out/RequestCode';
import { showRequestResult } from '../../logic/withdrawSteps';

/** The code that ends a contract. */
export const SavingsContractTerminationConfirmOTPScreen = () => {
  const { t } = useTranslation();
  const { contractId, amount, netIncome, resendRequest } = useRouteParams(
    'SavingsContractTerminationConfirmOTPScreen',
  );
  return (
    <RequestCode
      title={t('sa_kafi_otp_input.termination.title')}
      contractId={contractId}
      amount={amount}
      resendRequest={resendRequest}
      showRefusal={showKafiError}
      onConfirmed={(request) => showRequestResult({ contractId, netIncome, isSettle: true }, request)}
      testIDScreen="savings_contract_termination_confirm_otp_screen"
    />
  );
};
