import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { tellStock } from '@/core/graphql';
import { useSending } from '@/core/hooks';
import { getSavingsKafiAccountInfo, partnerId, SavingsKafiAccountStatus } from '@/core/partner-savings';
import { useLogEvent } from '@/core/tracking';
import { readStateOf, useLatest } from '@/core/utils';
import { CREATE_KAFI_SAVINGS_ACCOUNT, getSavingsRenderPartnerDocument } from '../../api/opening';
import { outcomeOf, showKafiError } from '../../api/outcome';
import {
  isConfirmedAtPartner,
  SavingsKafiOpenAccountStepCode,
  updateKafiSteps,
} from '../../logic/openingFlow';
import { showDecision, showOpeningResult } from '../../logic/openingResult';

const { PROCESSING, APPROVED, BLOCKED } = SavingsKafiAccountStatus;

const createKafiSavingAccount = async () =>
  outcomeOf(
    await tellStock(CREATE_KAFI_SAVINGS_ACCOUNT, { partner_id: (await partnerId()) ?? '' }),
    (data) => data.savings_open_account,
  );

/** The partner's contract, and the account that the customer's agreement creates. */
export const useCreateKafiAccount = () => {
  const navigation = useNavigation();
  const logEvent = useLogEvent();
  const [savingPartnerContract, setSavingPartnerContract] = useState<string>();
  const [isLoading, setIsLoading] = useState(true);
  const [isUnclear, setIsUnclear] = useState(false);

  // Going back from the code leaves the opening: the contract is agreed to.
  const askForCode = () => navigation.dispatch(StackActions.replace('SavingsKafiConfirmOTPScreen'));

  const [readContract] = useSending(async () => {
    setIsLoading(true);
    const account = await getSavingsKafiAccountInfo();
    // Customers who have entered the code wait for the partner alone.
    if (account?.status === PROCESSING)
      return (await isConfirmedAtPartner()) ? () => showDecision(account) : askForCode;
    if (account?.status === APPROVED || (account?.status === BLOCKED && account.rejected_reason))
      return () => showDecision(account);
    const id = await partnerId();
    setSavingPartnerContract(id && (await getSavingsRenderPartnerDocument(id)));
    setIsLoading(false);
  });
  const getKafiAccount = useLatest(readContract);
  useEffect(() => void getKafiAccount.current(), [getKafiAccount]);

  const [onAgreeContract, isSending] = useSending(async () => {
    const outcome = await createKafiSavingAccount();
    if (outcome.kind === 'refused') {
      showKafiError(outcome.code);
      // This refusal has no reason of its own: the account's is that of an earlier one.
      return () => showOpeningResult('failed', '');
    }
    const opened = outcome.kind === 'done' ? outcome.reply.account : undefined;
    const account = (await getSavingsKafiAccountInfo()) ?? opened ?? undefined;
    if (outcome.kind === 'unclear' && !account?.status) return setIsUnclear(true);
    logEvent('kafi_open_account_draft', {
      product_type: 'kafi_wealth',
      account_id: account?.id ?? '',
      result: 'success',
      failed_reason: '',
    });
    if (account?.status !== PROCESSING) return () => showDecision(account);
    await updateKafiSteps([{ code: SavingsKafiOpenAccountStepCode.SIGN_CONTRACT, status: 'SUCCESS' }]);
    return askForCode;
  });

  return {
    savingPartnerContract,
    state: readStateOf(savingPartnerContract, isLoading),
    retry: () => void getKafiAccount.current(),
    onAgreeContract: () => void onAgreeContract(),
    isSending,
    isUnclear,
  };
};
