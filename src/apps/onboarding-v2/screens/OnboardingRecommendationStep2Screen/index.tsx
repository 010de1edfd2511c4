import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { Question } from '../../components/Question';
import { STEP_2 } from '../../logic/questions';

/** What the customer wants now. */
export const OnboardingRecommendationStep2Screen = () => {
  const { t } = useTranslation();
  return (
    <Question
      title={t('onboarding_recommendation.step_2_title')}
      options={STEP_2}
      field="user_current_interest"
      onAnswer={(interest) =>
        navigate(
          interest === 'fixed_income'
            ? 'OnboardingRecommendationStep3SavingScreen'
            : 'OnboardingRecommendationStep3InvestScreen',
        )
      }
      testIDScreen="onboarding_recommendation_step_2_screen"
    />
  );
};
