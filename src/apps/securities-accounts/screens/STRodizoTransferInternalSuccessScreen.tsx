import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { MoveSuccess } from '../components/MoveSuccess';

/** Cash has moved to another sub-account. */
export const STRodizoTransferInternalSuccessScreen = () => {
  const { t } = useTranslation();
  const transfer = useAppSelector(({ stock }) => stock.rodizoCashTransferInternalInfo);
  if (!transfer) return null;
  const { sourceAccountNo, receiveAccountNo, amount, totalAmount, advanceFee } = transfer;
  return (
    <MoveSuccess
      title={t('stock.rodizo_transfer_internal_success.transaction_complete')}
      amount={inDong(amount)}
      facts={[
        [t('stock.rodizo_withdraw_success.account_source'), sourceAccountNo],
        [t('stock.rodizo_transfer_internal_success.beneficiary_account'), receiveAccountNo],
        [t('stock.rodizo_withdraw_success.withdraw_fee'), t('stock.rodizo_withdraw_success.free')],
        [t('stock.rodizo_withdraw_success.total_money'), inDong(totalAmount)],
        advanceFee > 0 && [t('stock.rodizo_withdraw_success.temp_advance_fee'), inDong(advanceFee)],
      ]}
      testIDScreen="STRodizoTransferInternalSuccessScreen"
    />
  );
};
