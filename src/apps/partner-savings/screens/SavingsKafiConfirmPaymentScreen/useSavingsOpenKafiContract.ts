import { useState } from 'react';
import { askStock } from '@/core/graphql';
import { useDisclosure, useFocusedRead, usePlacing } from '@/core/hooks';
import { replaceSteps, useRouteParams } from '@/core/navigation';
import { SAVINGS_PROMOTION } from '@/core/partner-savings';
import { useAppSelector } from '@/core/state';
import { withPromotion } from '@/core/state/slices/savingKafiPartner';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { openContract } from '../../api/contracts';
import { showKafiError } from '../../api/outcome';

const STEPS = ['SavingsSelectProducts', 'SavingsKafiInputScreen', 'SavingsKafiConfirmPaymentScreen'] as const;

/** The contract as it will be, and the one press that opens it. */
export const useSavingsOpenKafiContract = () => {
  const {
    product,
    paymentAmount,
    kafiAccountBalance = 0,
    fromScreen,
  } = useRouteParams('SavingsKafiConfirmPaymentScreen');
  const logEvent = useLogEvent();
  const promotion = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.promotion);
  const [isUnclear, setIsUnclear] = useState(false);
  const payment_method = kafiAccountBalance > 0 ? 'ACCOUNT_BALANCE' : 'BANK_TRANSFER';

  const readOffer = async () => {
    const variables = {
      product_id: product.id,
      amount: paymentAmount,
      promotion_code: promotion?.code ?? '',
    };
    const offer = (await askStock(SAVINGS_PROMOTION, { variables })).data?.savings_promotion;
    return offer ? !!promotion?.enabled && !!offer.is_valid : undefined;
  };
  const { data: isOffered, state } = useFocusedRead(readOffer);
  const [isOver, setIsOver] = useState(false);
  const isPromoted = !!isOffered && !isOver;
  const { isVisible: isOfferOver, onShow: tellOfferIsOver, onHide: closeNotice } = useDisclosure();

  const showNextStep = (contractId: string, isUnpaid = payment_method === 'BANK_TRANSFER') =>
    isUnpaid
      ? replaceSteps(STEPS, 'SavingsKafiPaymentInfoScreen', { contractId })
      : replaceSteps(STEPS, 'SavingsOpenContractResultScreen', { contractId, fromScreen });

  const [placeOnce, isPlacing] = usePlacing(async () => {
    logEvent('confirm_deposit', {
      product_id: product.id,
      product_name: product.name,
      product_type: 'kafi_wealth',
      amount: paymentAmount,
      // Also when the money waits at the partner already.
      payment_method: 'BANK_TRANSFER',
    });
    const input = {
      product_id: product.id,
      amount: paymentAmount,
      payment_method,
      ...(isPromoted && { promotion_code: promotion?.code }),
    } as const;
    const offer: { isOn?: boolean } = { isOn: true };
    const outcome = await openContract(input, async () => {
      if (isPromoted) offer.isOn = await readOffer();
      return !!offer.isOn;
    });
    if (outcome.kind === 'refused') return showKafiError(outcome.code);
    const contract = outcome.kind === 'done' && outcome.reply.contract;
    if (contract) return () => showNextStep(contract.id, contract.isUnpaid);
    if (offer.isOn) return setIsUnclear(true);
    if (offer.isOn === undefined) return showFailure();
    setIsOver(true);
    tellOfferIsOver();
  });

  return {
    /** At the rates that this amount gets. */
    product: isPromoted ? product : withPromotion(product),
    isPromoted,
    amount: paymentAmount,
    balance: kafiAccountBalance,
    canConfirm: state !== 'loading' && paymentAmount > 0,
    savingsOpenKafiContract: () => void placeOnce(),
    isPlacing,
    isUnclear,
    /** The last look promised an offer that was gone at the press. */
    isOfferOver,
    closeNotice,
  };
};
