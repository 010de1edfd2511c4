import {
  buySavings,
  formattedOfferToProductSaving,
  useTierSpecialScheme,
  type SavingProductInfo,
} from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { useFlexibleGift } from '../../logic/useFlexibleGift';
import { FlexibleCard } from '../FlexibleCard';

/** Leads to the amount of a flexible deposit. */
export const FSCard = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { latestOffer, fsRemainingAmount } = useAppSelector(({ fs }) => fs);
  const gift = useFlexibleGift(useTierSpecialScheme());

  const buy = (product: SavingProductInfo | undefined) =>
    product?.pid ? buySavings(product, 'fs') : showError(t('common.something_went_wrong'));

  const buyFlexible = () => {
    logEvent('select_onboarding_item', { product_type: 'sa', savings_term: 'no-term' });
    buy(formattedOfferToProductSaving(latestOffer, fsRemainingAmount));
  };

  return (
    <FlexibleCard
      title={t('common.flexible')}
      rate={latestOffer?.interest_rate}
      onPress={buyFlexible}
      gift={gift}
      onPressGift={() => buy(gift)}
    />
  );
};
