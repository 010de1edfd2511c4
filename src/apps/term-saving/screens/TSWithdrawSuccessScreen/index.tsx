import { useRouteParams } from '@/core/navigation';
import { useAutoApprovedLimit } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { WTransactionSuccessTemplate } from '@/libs/ui';
import { leaveToHome } from '../../logic/steps';

/** The withdrawal is on its way. */
export const TSWithdrawSuccessScreen = () => {
  const {
    createdAt,
    receiveAmount = 0,
    source,
    transactionId,
    productName,
  } = useRouteParams('TSWithdrawSuccessScreen');
  const { t, tx } = useTranslation();
  const { limit } = useAutoApprovedLimit('ts');
  const isToBank = source === 'bank_transfer';
  const bankDescription =
    receiveAmount > limit
      ? 'ts_withdraw_confirm_screen.bank_description'
      : 'ts_withdraw_confirm_screen.bank_quickly_approve_description';
  return (
    <WTransactionSuccessTemplate
      headline={t(
        isToBank
          ? 'ts_withdraw_confirm_screen.bank_headline'
          : 'ts_withdraw_confirm_screen.flexible_headline',
      )}
      amountText={inDong(receiveAmount)}
      descriptionI18nKey={isToBank ? bankDescription : 'ts_withdraw_confirm_screen.flexible_description'}
      isShowNote={isToBank}
      productName={tx(productName || 'common.term_saving')}
      transactionId={transactionId}
      createdAt={createdAt}
      source={t(isToBank ? 'common.bank_account' : 'common.flexible_saving')}
      handleClose={leaveToHome}
      accessibilityLabel="ts_withdraw_success_close"
      testIDScreen="ts_withdraw_success_screen"
    />
  );
};
