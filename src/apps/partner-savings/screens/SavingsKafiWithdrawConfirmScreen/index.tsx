import { useFocusedRead, useSending } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { PartnerProductCode } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { WWarningBox, WFacts } from '@/libs/ui';
import { getSavingsKafiContract } from '../../api/contracts';
import { getSavingsContractWithdrawInfo } from '../../api/withdrawals';
import { ContractFacts } from '../../components/taking-out/ContractFacts';
import { RequestReview } from '../../components/taking-out/RequestReview';
import { savingsWithdrawContract } from '../../logic/savingsWithdrawContract';

const readRequest = async (contractId: string, amount: number) => {
  const [figures, contract] = await Promise.all([
    getSavingsContractWithdrawInfo(contractId, amount),
    getSavingsKafiContract(contractId),
  ]);
  return figures && contract && { figures, contract };
};

/** A part of a contract before it is asked for. */
export const SavingsKafiWithdrawConfirmScreen = () => {
  const { t } = useTranslation();
  const { contractId, amount } = useRouteParams('SavingsKafiWithdrawConfirmScreen');
  const { data, ...read } = useFocusedRead(() => readRequest(contractId, amount));
  const isWithoutTerm = data?.contract.product?.code === PartnerProductCode.KF_SEVEN;
  const [confirm, isSending] = useSending(async () => {
    // What the partner accepts, and the customer has just read.
    const accepted = data?.figures.amount;
    if (accepted && (await savingsWithdrawContract(contractId, accepted)))
      return () => navigate('SavingsContractWithdrawalConfirmOTPScreen', { contractId, amount: accepted });
  });
  return (
    <RequestReview
      title={t('sa_kafi_withdraw_confirm.title')}
      what={t('sa_kafi_withdraw_confirm.what')}
      read={read}
      confirmLabel={t('sa_kafi_withdraw_confirm.confirm')}
      onConfirm={() => void confirm()}
      isSending={isSending}
      testIDScreen="savings_kafi_withdraw_confirm_screen"
    >
      {data ? (
        <>
          <ContractFacts
            texts="sa_kafi_withdraw_confirm"
            contract={data.contract}
            earlyRate={data.figures.penalty_rate}
          />
          <WFacts
            facts={[
              [t('sa_kafi_withdraw_confirm.withdraw_amount'), inDong(data.figures.amount)],
              [t('sa_kafi_withdraw_confirm.profit'), inDong(data.figures.profit)],
            ]}
          />
          <WWarningBox
            text={t(
              isWithoutTerm ? 'sa_kafi_withdraw_confirm.flexible_note' : 'sa_kafi_withdraw_confirm.term_note',
            )}
          />
        </>
      ) : null}
    </RequestReview>
  );
};
