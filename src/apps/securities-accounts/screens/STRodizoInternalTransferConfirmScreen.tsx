import { useState } from 'react';
import { useFocusedRead, usePlacing } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { setRodizoCashTransferInternalInfo } from '@/core/state/slices/stock';
import { t as text, useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { STPopupMessage, WFacts } from '@/libs/ui';
import { getRodizoTransferInternalFees } from '../api/money';
import { transferCash } from '../api/moves';
import { refusalText } from '../api/outcome';
import { Review } from '../components/Review';
import { ReceiverChoice } from '../components/STRodizoAccountSelection';
import { Unclear } from '../components/Unclear';
import { showSuccess } from '../logic/steps';
import { useReceiver } from '../logic/useReceiver';

const SCREEN = 'STRodizoInternalTransferConfirmScreen';

const useTransfer = () => {
  const { subAccountNo, amount } = useRouteParams(SCREEN);
  const dispatch = useAppDispatch();
  const { data: fees, ...read } = useFocusedRead(() =>
    getRodizoTransferInternalFees({ subAccountNo, amount }),
  );
  const receivers = useReceiver(subAccountNo);
  const { receiver, isActive } = receivers;
  const [isUnclear, setIsUnclear] = useState(false);
  const [error, setError] = useState('');

  const [confirm, isSending] = usePlacing(async () => {
    if (!fees || !receiver) return;
    if (amount > fees.withdrawableAmount) return setError(text('stock.rodizo_refusal.balance_not_enough'));
    if (!isActive) return setError(text('stock.rodizo_transfer_internal_confirmation.account_not_active'));
    const moved = await transferCash({
      amount,
      source_account: subAccountNo,
      destination_account: receiver,
    });
    if (moved.isUnclear) return setIsUnclear(true);
    if (!moved.isDone) return setError(refusalText(moved.refusal, 'rodizo_transfer_internal_confirmation'));
    const { advanceFee } = fees;
    const between = { sourceAccountNo: subAccountNo, receiveAccountNo: receiver };
    dispatch(setRodizoCashTransferInternalInfo({ ...between, amount, totalAmount: amount, advanceFee }));
    return () => showSuccess('STRodizoTransferInternalSuccessScreen');
  });
  return { subAccountNo, amount, fees, read, receivers, isUnclear, error, setError, confirm, isSending };
};

/** Cash for another sub-account before it moves. */
export const STRodizoInternalTransferConfirmScreen = () => {
  const { t } = useTranslation();
  const transfer = useTransfer();
  const { subAccountNo, amount, fees, read, receivers, error, setError } = transfer;
  const closeError = () => setError('');
  if (transfer.isUnclear)
    return <Unclear history={{ accountId: subAccountNo, kind: 'money' }} testIDScreen={SCREEN} />;
  return (
    <>
      <Review
        title={t('stock.rodizo_transfer_internal_confirmation.title')}
        read={fees ? receivers : read}
        canConfirm={receivers.isActive !== undefined}
        onConfirm={() => void transfer.confirm()}
        isSending={transfer.isSending}
        testIDScreen={SCREEN}
      >
        {fees && receivers.state === 'read' && (
          <>
            <WFacts
              facts={[
                [t('stock.rodizo_transfer_internal_success.account_source'), subAccountNo],
                [t('stock.rodizo_withdraw_confirmation.amount'), inDong(amount)],
                [
                  t('stock.rodizo_transfer_internal_success.withdraw_fee'),
                  t('stock.rodizo_transfer_internal_success.free'),
                ],
                fees.advanceFee > 0 && [
                  t('stock.rodizo_transfer_internal_success.temp_advance_fee'),
                  inDong(fees.advanceFee),
                ],
              ]}
            />
            <ReceiverChoice
              transfer="rodizo_transfer_internal_confirmation"
              accounts={receivers.accounts}
              chosen={receivers.receiver}
              onChoose={receivers.choose}
            />
          </>
        )}
      </Review>
      <STPopupMessage
        visible={!!error}
        title={t('stock.rodizo_transfer_internal_confirmation.transaction_failed')}
        description={error}
        buttonLabel={t('common.understood')}
        onPressButton={closeError}
        onClose={closeError}
      />
    </>
  );
};
