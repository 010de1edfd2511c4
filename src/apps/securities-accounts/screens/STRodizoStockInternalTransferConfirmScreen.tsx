/*
 * Shows a share transfer for a last look, lets the customer pick the receiving sub-account and
 * sends the order. Code, quantity and source come from the route, while useReceiver supplies the
 * possible receivers and the chosen one. A sent transfer ends in one of three ways: an unclear
 * result replaces the review with Unclear, a refusal shows an error, and success stores the
 * transfer in the stock slice for the success screen to read.
 */
import { useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { setRodizoStockTransferInternalInfo } from '@/core/state/slices/stock';
import { formatAmount } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { showError } from '@/core/toast';
import { WFacts } from '@/libs/ui';
import { transferStock } from '../api/moves';
import { refusalText } from '../api/outcome';
import { Review } from '../components/Review';
import { ReceiverChoice } from '../components/STRodizoAccountSelection';
import { Unclear } from '../components/Unclear';
import { showSuccess } from '../logic/steps';
import { useReceiver } from '../logic/useReceiver';

const SCREEN = 'STRodizoStockInternalTransferConfirmScreen';

/** Shares for another sub-account before they move. */
export const STRodizoStockInternalTransferConfirmScreen = () => {
  const { t } = useTranslation();
  const { code, quantity, subAccountNo } = useRouteParams(SCREEN);
  const dispatch = useAppDispatch();
  const receivers = useReceiver(subAccountNo);
  const { receiver, isActive } = receivers;
  const [isUnclear, setIsUnclear] = useState(false);

  const [confirm, isSending] = usePlacing(async () => {
    if (!receiver) return;
    // The button is enabled as soon as isActive is known, even when it is false, so pressing it
    // for an inactive receiver gives the reason instead of a dead button.
    if (!isActive) return showError(t('stock.rodizo_stock_internal_transfer_confirm.account_not_active'));
    const moved = await transferStock({
      quantity,
      stock_code: code,
      sub_account_no: subAccountNo,
      receive_sub_account_no: receiver,
    });
    // Checked before isDone, because a transfer with an unknown result may have gone through, and
    // calling it refused would invite a second one.
    if (moved.isUnclear) return setIsUnclear(true);
    if (!moved.isDone) return showError(refusalText(moved.refusal, 'rodizo_stock_internal_transfer_confirm'));
    const between = { sourceAccountNo: subAccountNo, receiveAccountNo: receiver };
    dispatch(setRodizoStockTransferInternalInfo({ ...between, quantity, symbol: code }));
    // The success screen draws nothing without the stored transfer, so the dispatch above has to
    // come before this step.
    return () => showSuccess('STRodizoStockInternalTransferSuccessScreen');
  });

  // Takes the place of the whole review, confirm button included, and nothing here sets isUnclear
  // back. The customer is pointed to the transfer history of the source sub-account instead.
  if (isUnclear)
    return <Unclear history={{ accountId: subAccountNo, kind: 'transfers' }} testIDScreen={SCREEN} />;
  return (
    <Review
      title={t('stock.rodizo_stock_internal_transfer_confirm.title')}
      read={receivers}
      canConfirm={isActive !== undefined}
      confirmLabel={t('stock.rodizo_stock_internal_transfer_confirm.confirm')}
      onConfirm={() => void confirm()}
      isSending={isSending}
      testIDScreen={SCREEN}
    >
      {receivers.state === 'read' && (
        <>
          <WFacts
            facts={[
              [t('stock.rodizo_stock_internal_transfer_confirm.stock_code'), code],
              [t('stock.rodizo_stock_internal_transfer_confirm.quantity'), formatAmount(quantity)],
              [t('stock.rodizo_stock_internal_transfer_confirm.source_account'), subAccountNo],
            ]}
          />
          <ReceiverChoice
            transfer="rodizo_stock_internal_transfer_confirm"
            accounts={receivers.accounts}
            chosen={receiver}
            onChoose={receivers.choose}
          />
        </>
      )}
    </Review>
  );
};
