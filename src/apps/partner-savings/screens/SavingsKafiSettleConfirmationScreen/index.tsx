import { useFocusedRead, useSending } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { updateSettleContractId } from '@/core/state/slices/savingKafiPartner';
import { useTranslation } from '@/core/texts';
import { formatDate, inDong } from '@/core/utils';
import { WFacts, WWarningBox } from '@/libs/ui';
import { getSavingsKafiContract } from '../../api/contracts';
import { getSavingsContractTerminationInfo } from '../../api/withdrawals';
import { Profit } from '../../components/Profit';
import { ContractFacts } from '../../components/taking-out/ContractFacts';
import { RequestReview } from '../../components/taking-out/RequestReview';
import { savingsWithdrawContract } from '../../logic/savingsWithdrawContract';

const TIME = { format: 'HH:mm' };

const readSettlement = async (contractId: string) => {
  const [figures, contract] = await Promise.all([
    getSavingsContractTerminationInfo(contractId),
    getSavingsKafiContract(contractId),
  ]);
  return figures && contract && { figures, contract };
};

/** The end of a contract before it is asked for. */
export const SavingsKafiSettleConfirmationScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { contractId } = useRouteParams('SavingsKafiSettleConfirmationScreen');
  const { data, ...read } = useFocusedRead(() => readSettlement(contractId));
  const figures = data?.figures;
  const maturity = data?.contract.maturity_date;
  const [handleConfirmSettle, isSending] = useSending(async () => {
    if (!figures?.amount) return;
    const { amount } = figures;
    dispatch(updateSettleContractId(contractId));
    if (!(await savingsWithdrawContract(contractId, amount))) return;
    return () =>
      navigate('SavingsContractTerminationConfirmOTPScreen', {
        contractId,
        amount,
        netIncome: figures.net_income ?? undefined,
      });
  });
  return (
    <RequestReview
      title={t('saving_kafi_settle_confirm.title')}
      what={t('saving_kafi_settle_confirm.what')}
      read={read}
      confirmLabel={t('saving_kafi_settle_confirm.confirm')}
      onConfirm={() => void handleConfirmSettle()}
      isSending={isSending}
      testIDScreen="savings_kafi_settle_confirmation_screen"
    >
      {data && figures ? (
        <>
          <ContractFacts
            texts="saving_kafi_settle_confirm"
            contract={data.contract}
            earlyRate={figures.penalty_rate}
          />
          <WFacts
            facts={[
              [t('saving_kafi_settle_confirm.current_balance'), inDong(figures.amount)],
              [t('saving_kafi_settle_confirm.temp_profit'), <Profit key="profit" amount={figures.profit} />],
              [t('saving_kafi_settle_confirm.tax'), inDong(figures.tax_amount && -figures.tax_amount)],
              [t('saving_kafi_settle_confirm.total_receive'), inDong(figures.net_income)],
            ]}
          />
          {maturity ? (
            <WWarningBox
              text={t('saving_kafi_settle_confirm.early_note', {
                time: formatDate(maturity, TIME),
                date: formatDate(maturity),
              })}
            />
          ) : null}
        </>
      ) : null}
    </RequestReview>
  );
};
