import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { Question } from '../../components/Question';
import { STEP_1 } from '../../logic/questions';

/** What the customer has invested in so far. */
export const OnboardingRecommendationStep1Screen = () => {
  const { t } = useTranslation();
  return (
    <Question
      title={t('onboarding_recommendation.step_1_title')}
      description={t('onboarding_recommendation.step_1_description')}
      options={STEP_1}
      field="user_investing_experience"
      onAnswer={() => navigate('OnboardingRecommendationStep2Screen')}
      testIDScreen="onboarding_recommendation_step_1_screen"
    />
  );
};
