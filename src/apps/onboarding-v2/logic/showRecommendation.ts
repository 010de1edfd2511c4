import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { getProductRecommendation } from './recommendation';

/** Shows the product that suits the answers. */
export const showRecommendation = () => {
  const { onboardingV2, stock } = store.getState();
  const answers = onboardingV2.recommendation;
  const product = getProductRecommendation();
  // Funds hold stocks, too, for whoever can't order any.
  const isClosed = product === 'st' && stock.disabledStockFeatures.hideMPOrder;
  navigate('OnboardingProductRecommendationScreen', {
    type: isClosed ? 'mf' : product,
    current_interest: answers.user_current_interest,
    risk_tendency: answers.user_investing_tendency,
    investing_term: answers.user_investing_term,
    investing_experiences: answers.user_investing_experience,
  });
};
