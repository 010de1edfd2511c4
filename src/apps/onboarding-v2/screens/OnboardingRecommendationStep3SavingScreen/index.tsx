import { useTranslation } from '@/core/texts';
import { Question } from '../../components/Question';
import { STEP_3_SAVING } from '../../logic/questions';
import { showRecommendation } from '../../logic/showRecommendation';

/** How long the customer can do without the money. */
export const OnboardingRecommendationStep3SavingScreen = () => {
  const { t } = useTranslation();
  return (
    <Question
      title={t('onboarding_recommendation.step_3_saving_title')}
      options={STEP_3_SAVING}
      field="user_investing_term"
      isLast
      onAnswer={showRecommendation}
      testIDScreen="onboarding_recommendation_step_3_saving_screen"
    />
  );
};
