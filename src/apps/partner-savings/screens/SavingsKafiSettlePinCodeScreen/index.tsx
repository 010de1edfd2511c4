import { tellStock } from '@/core/graphql';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { outcomeOf } from '../../api/outcome';
import { CREATE_SETTLE_REQUEST } from '../../api/withdrawals';
import { RequestPin } from '../../components/taking-out/RequestPin';

/** The PIN ends the contract whose settlement was confirmed last; the money goes into flexible savings. */
export const SavingsKafiSettlePinCodeScreen = () => {
  const { t } = useTranslation();
  const contractId = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.settleContractId);
  const send = async () =>
    outcomeOf(
      await tellStock(CREATE_SETTLE_REQUEST, { contract_id: contractId, receive_method: 'FLEXIBLE_SAVING' }),
      (data) => data.saving_settle_contract,
    );
  return (
    <RequestPin
      title={t('saving_kafi_settle_confirm.title')}
      screen="SavingsKafiSettlePinCodeScreen"
      contractId={contractId}
      send={send}
      result={{ isSettle: true }}
      testIDScreen="savings_kafi_settle_pin_code_screen"
    />
  );
};
