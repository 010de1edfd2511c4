import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { WTransactionSuccessTemplate } from '@/libs/ui';

/** The withdrawal is on its way. */
export const ZLPWithdrawalSuccess = () => {
  const { t, tx } = useTranslation();
  const { code, productName, createdAt, amount } = useRouteParams('ZLPWithdrawalSuccess');
  return (
    <WTransactionSuccessTemplate
      headline={t('zlp_withdrawal_success.title')}
      amountText={inDong(amount)}
      descriptionI18nKey="zlp_withdrawal_success.note"
      productName={tx(`zlp_withdrawal_success.${productName}`)}
      transactionId={code.toUpperCase()}
      createdAt={createdAt}
      handleClose={() => navigate('ZLPHomeScreen')}
      accessibilityLabel="zlp_withdrawal_success_close"
      testIDScreen="zlp_withdrawal_success"
    />
  );
};
