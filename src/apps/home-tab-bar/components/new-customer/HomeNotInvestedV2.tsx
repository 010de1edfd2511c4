import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Box, Later, SCREEN_PADDING_HORIZONTAL, WButton } from '@/libs/ui';
import { useProductCards } from '../../logic/productCards';
import { AIZaloWidget } from '../balance/AIZaloWidget';
import { AdsBannerSlide } from '../banners/AdsBannerSlide';
import { GuideCard } from '../guide/GuideCard';
import { AIBanner, UnlessContractOwed } from '../reminders';
import { SectionTitle } from '../SectionTitle';
import { CommunityBanner } from './CommunityBanner';
import { GiftCreateFlowEntryPoint } from './GiftCreateFlowEntryPoint';
import { LoadingLayer } from './LoadingLayer';
import { ProductCard } from './ProductCard';
import { SuggestInsurance } from './SuggestInsurance';
import { SuggestMF } from './SuggestMF';
import { SuggestSAPackage } from './SuggestSAPackage';
import { SuggestStock } from './SuggestStock';
import { TrustSection } from './TrustSection';

export interface HomeNotInvestedV2Props {
  /** Leaves the partner savings account out. */
  isHideKafiProduct: boolean;
}

const Products = ({ isHideKafiProduct }: HomeNotInvestedV2Props) => {
  const { t } = useTranslation();
  const cards = useProductCards(isHideKafiProduct);
  if (!cards.length) return null;
  return (
    <Box>
      <SectionTitle title={t('home.not_invested_mavelo_products_title')} />
      <Box gap={12}>
        {cards.map((item) => (
          <ProductCard key={item.type} item={item} />
        ))}
      </Box>
      <WButton
        variation="tertiary"
        marginTop={12}
        label={t('home.not_invested_compare_products_button_label')}
        onPress={() => navigate('ProductComparisonScreen')}
        testID="home_screen.compare_products.touch_area"
      />
      <WButton
        variation="tertiary"
        label={t('home.not_invested_find_product_button_label')}
        onPress={() => navigate('OnboardingExperienceScreen')}
        testID="home_screen.find_product.touch_area"
      />
    </Box>
  );
};

const SUGGESTIONS = { sa: SuggestSAPackage, mf: SuggestMF, st: SuggestStock, is: SuggestInsurance };

/** The body of the home for a customer who has not invested yet. */
export const HomeNotInvestedV2 = (props: HomeNotInvestedV2Props) => {
  const Suggestion = SUGGESTIONS[useAppSelector((state) => state.home.product)];
  return (
    <Box gap={32}>
      <UnlessContractOwed>
        <GuideCard />
      </UnlessContractOwed>
      <Suggestion />
      <Products {...props} />
      <Later>
        <GiftCreateFlowEntryPoint testIDScreen="home_screen" />
        <AIBanner />
        <AdsBannerSlide />
        <TrustSection />
        <AIZaloWidget marginHorizontal={SCREEN_PADDING_HORIZONTAL} />
        <CommunityBanner />
      </Later>
      <LoadingLayer />
    </Box>
  );
};
