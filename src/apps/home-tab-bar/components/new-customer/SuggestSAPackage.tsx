import { DocumentPath, useQueryDocument } from '@/core/cloud';
import {
  buyPromotionProduct,
  useSavingPromotionProducts,
  useSavings,
  useTierSpecialScheme,
} from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { PromotionBanner, WPromotionProductItem } from '@/libs/ui';
import { useGuideLoad } from '../../logic/guide/steps';
import { Suggestions } from './Suggestions';

interface Banner {
  promotion: { banner?: { enabled?: boolean } };
}

/** What the customer's first savings can earn. */
export const SuggestSAPackage = () => {
  const { t } = useTranslation();
  const { loadProductList, loading } = useSavings();
  const { canShowScheme, refetch } = useTierSpecialScheme();
  useGuideLoad(() => Promise.all([loadProductList(), refetch()]), loading);
  const { productsToShow, challengeProducts, isAwaited } = useSavingPromotionProducts();
  const answer = useAppSelector(({ user }) => user?.completed_challenge);
  const onboarding = useQueryDocument<Banner>(DocumentPath.config_onboarding);
  const canAnswer =
    answer === null && (onboarding.isAwaited || onboarding.data.promotion?.banner?.enabled === true);
  if (!productsToShow.length && !canAnswer) return null;
  return (
    <Suggestions title={t('suggest_sa_package.promotion_for_first_investment')}>
      <PromotionBanner
        products={challengeProducts}
        isLoading={isAwaited}
        hasReferral={canShowScheme}
        from="HomeScreen"
      />
      {productsToShow.map((product) => (
        <WPromotionProductItem
          key={product.pid}
          data={product}
          onPress={buyPromotionProduct}
          referralApplied={canShowScheme}
          completedChallenge={answer === true}
        />
      ))}
    </Suggestions>
  );
};
