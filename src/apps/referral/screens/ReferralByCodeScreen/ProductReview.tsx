import { useEffect } from 'react';
import { updateProductType, updateSADepositInfo, type SavingProductInfo } from '@/apps/savings/state';
import { navigate } from '@/core/navigation';
import { useSavingPromotionProducts, useSavings } from '@/core/savings';
import { store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { useLatest } from '@/core/utils';
import { Box, Text, WPromotionProductItem } from '@/libs/ui';

const open = (product: SavingProductInfo) => {
  const { pid, type, tag } = product;
  if (type !== 'fs') return navigate('TSSavingInputScreen', { productPid: pid });
  if (tag !== 'promotion_product') {
    return navigate('TSSavingInputScreen', { quickFlow: false, productPid: pid, source: 'invested_button' });
  }
  store.dispatch(updateProductType('fs'));
  store.dispatch(updateSADepositInfo({ productInfo: product }));
  return navigate('OnboardingSADepositScreen');
};

interface ProductReviewProps {
  /** The offers have been earned. */
  active?: boolean;
  touchable?: boolean;
}

/** What a referred customer may buy for a first investment. */
export const ProductReview = ({ active = false, touchable = false }: ProductReviewProps) => {
  const { t } = useTranslation();
  const { referralProducts } = useSavingPromotionProducts();
  const load = useLatest(useSavings().loadProductList);
  useEffect(() => void load.current(), [load]);
  return (
    <Box gap={12} marginTop={32}>
      <Text bold size={16} lineHeight={24}>
        {t('product_review.promotion_for_first_investment')}
      </Text>
      {referralProducts.map((product) => (
        <WPromotionProductItem
          key={product.pid}
          data={product}
          noTags
          disabled={!active}
          onPress={touchable ? open : undefined}
        />
      ))}
    </Box>
  );
};
