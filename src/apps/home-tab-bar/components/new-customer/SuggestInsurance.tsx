import { useOpenInsurancePlan, useInsuranceProducts } from '@/core/insurance';
import { useTranslation } from '@/core/texts';
import { Box, Carousel, ProductCard, SCREEN_PADDING_HORIZONTAL } from '@/libs/ui';
import { SectionTitle } from '../SectionTitle';

/** A page turns by itself after so many ms. */
const STAYS = 10_000;

/** What a new customer who wants insurance can buy, one plan a page. */
export const SuggestInsurance = () => {
  const { t } = useTranslation();
  const { products } = useInsuranceProducts();
  const openInsurancePlan = useOpenInsurancePlan();
  return (
    <Box>
      <SectionTitle title={t('suggest_is_products.title')} />
      <Carousel loop={false} autoplay autoplayInterval={STAYS} testIDScreen="home_screen.insurance">
        {products.map(({ id, offer, card }) => (
          <Box key={id} paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingTop={4} paddingBottom={12}>
            <ProductCard {...card} onPress={() => openInsurancePlan(offer)} />
          </Box>
        ))}
      </Carousel>
    </Box>
  );
};
