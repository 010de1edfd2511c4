import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, ScrollView, WListState } from '@/libs/ui';
import { Heading } from '../../components/Heading';
import { SAHeader } from '../../components/SAHeader';
import { OtherProductItem, ProductItem } from './ProductItem';
import { useTermProducts } from './useTermProducts';

const ID = 'onboarding_term_selection_screen';

/** Which term the customer buys. */
export const OnBoardingTermSelectionScreen = () => {
  const { t } = useTranslation();
  const { hasPromotions, promotions, others, state, retry, choose } = useTermProducts();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <SAHeader type="ts" step="product" />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        {hasPromotions ? <Heading text={t('onboarding_sa_term.promotion_for_first_investment')} /> : null}
        {promotions.map((product) => (
          <ProductItem key={product.pid} product={product} onPress={choose} />
        ))}
        <Heading
          text={t(hasPromotions ? 'onboarding_sa_term.other_saving_products' : 'onboarding_sa_term.title')}
        />
        {others.map((product) => (
          <OtherProductItem key={product.pid} product={product} onPress={choose} />
        ))}
        {others.length ? null : <WListState state={state} onRetry={retry} testIDScreen={ID} />}
      </ScrollView>
    </Box>
  );
};
