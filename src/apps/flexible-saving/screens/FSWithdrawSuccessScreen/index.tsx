import { goBack, useRouteParams } from '@/core/navigation';
import { useAutoApprovedLimit } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { WTransactionSuccessTemplate } from '@/libs/ui';

/** The withdrawal is on its way. */
export const FSWithdrawSuccessScreen = () => {
  const { receiveAmount = 0, createdAt, transactionId } = useRouteParams('FSWithdrawSuccessScreen');
  const { t } = useTranslation();
  const { limit } = useAutoApprovedLimit('fs');
  return (
    <WTransactionSuccessTemplate
      headline={t('fs_withdraw_success.headline')}
      amountText={inDong(receiveAmount)}
      descriptionI18nKey={
        receiveAmount > limit
          ? 'fs_withdraw_success.description'
          : 'fs_withdraw_success.quickly_approved_description'
      }
      isShowNote
      productName={t('common.flexible_saving')}
      transactionId={transactionId}
      createdAt={createdAt}
      handleClose={goBack}
      accessibilityLabel="fs_withdraw_success_close"
      testIDScreen="fs_withdraw_success_screen"
    />
  );
};
