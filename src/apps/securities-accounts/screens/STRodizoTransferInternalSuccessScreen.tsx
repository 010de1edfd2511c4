/*
 * Shows the receipt of a cash transfer between sub-accounts, drawn entirely from what the stock
 * slice holds, without a request of its own. Whoever opens it has to store the transfer first.
 */
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { MoveSuccess, Receiver } from '../components/MoveSuccess';

/** Cash has moved to another sub-account. */
export const STRodizoTransferInternalSuccessScreen = () => {
  const { t } = useTranslation();
  const transfer = useAppSelector(({ stock }) => stock.rodizoCashTransferInternalInfo);
  // Without a stored transfer there is nothing to confirm, so the screen stays blank instead of
  // showing empty amounts.
  if (!transfer) return null;
  // The total is shown as stored and not added up here. The fee row always reads as free, while
  // the advance fee is handed to MoveSuccess separately, with its own label and note.
  const { sourceAccountNo, receiveAccountNo, amount, totalAmount, advanceFee } = transfer;
  return (
    <MoveSuccess
      title={t('stock.rodizo_transfer_internal_success.transaction_complete')}
      amount={inDong(amount)}
      facts={[
        [t('stock.rodizo_transfer_internal_success.account_source'), sourceAccountNo],
        [
          t('stock.rodizo_transfer_internal_success.beneficiary_account'),
          <Receiver
            key="receiver"
            accountNo={receiveAccountNo}
            kind={t('stock.rodizo_transfer_internal_success.internal_account')}
          />,
        ],
        [
          t('stock.rodizo_transfer_internal_success.withdraw_fee'),
          t('stock.rodizo_transfer_internal_success.free'),
        ],
        [t('stock.rodizo_transfer_internal_success.total_money'), inDong(totalAmount)],
      ]}
      advance={{
        label: t('stock.rodizo_transfer_internal_success.temp_advance_fee'),
        note: t('stock.rodizo_transfer_internal_success.temp_advance_fee_description'),
        fee: advanceFee,
      }}
      buttonLabel={t('stock.rodizo_transfer_internal_success.see_assets')}
      closeTapId="close"
      testIDScreen="STRodizoTransferInternalSuccessScreen"
    />
  );
};
