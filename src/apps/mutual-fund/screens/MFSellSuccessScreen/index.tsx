import { inUnits } from '@/core/funds';
import { returnTo, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { WTransactionSuccessTemplate } from '@/libs/ui';

/** A sale that is placed, with us or at the fund partner. */
export const MFSellSuccessScreen = () => {
  const { t } = useTranslation();
  const {
    assetCode = '',
    orderCode = '',
    createdAt = '',
    receivingSource = '',
    units = 0,
    hideDescription = false,
  } = useRouteParams('MFSellSuccessScreen') ?? {};
  const isToBank = receivingSource === 'bank_transfer';
  return (
    <WTransactionSuccessTemplate
      headline={t('mf_sell_success.headline')}
      amountText={inUnits(units)}
      descriptionI18nKey={
        hideDescription
          ? undefined
          : isToBank
            ? 'mf_sell_success.description_bank_transfer'
            : 'mf_sell_success.description_flexible_savings'
      }
      productName={assetCode}
      transactionId={orderCode}
      createdAt={createdAt}
      source={isToBank ? t('common.bank_account') : t('common.flexible_saving')}
      handleClose={() => returnTo('MFAccountListingScreen')}
      testIDScreen="mf_sell_success_screen"
    />
  );
};
