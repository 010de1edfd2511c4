import { returnTo, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { WTransactionSuccessTemplate } from '@/libs/ui';

/** An order that is paid already. */
export const MFBuySuccessScreen = () => {
  const { t } = useTranslation();
  const { mfCode, amount, createdAt, orderCode, source } = useRouteParams('MFBuySuccessScreen');
  return (
    <WTransactionSuccessTemplate
      type="deposit"
      headline={t('mf_buy_success.headline')}
      amountText={inDong(amount)}
      descriptionI18nKey="mf_buy_success.description"
      productName={mfCode}
      transactionId={orderCode}
      createdAt={createdAt}
      source={source === 'fs' ? t('common.flexible_saving') : t('common.reward')}
      handleClose={() => returnTo('MFAccountListingScreen')}
      testIDScreen="mf_buy_success_screen"
    />
  );
};
