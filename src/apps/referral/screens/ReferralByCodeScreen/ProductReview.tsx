import { useEffect } from 'react';
import { buyPromotionProduct, useSavingPromotionProducts, useSavings } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { useLatest } from '@/core/utils';
import { Box, Text, WPromotionProductItem } from '@/libs/ui';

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
  if (!referralProducts.length) return null;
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
          unnamed="product_review.saving"
          disabled={!active}
          onPress={touchable ? buyPromotionProduct : undefined}
        />
      ))}
    </Box>
  );
};
