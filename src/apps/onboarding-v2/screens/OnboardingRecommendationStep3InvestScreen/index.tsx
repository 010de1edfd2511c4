import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Question } from '../../components/Question';
import { STEP_3_INVEST } from '../../logic/questions';
import { showRecommendation } from '../../logic/showRecommendation';

/** How much risk the customer takes. Whoever wants a mix is asked for how long, too. */
export const OnboardingRecommendationStep3InvestScreen = () => {
  const { t } = useTranslation();
  const wantsMix = useAppSelector(
    ({ onboardingV2 }) => onboardingV2.recommendation.user_current_interest === 'mixed',
  );
  return (
    <Question
      title={t('onboarding_recommendation.step_3_invest_title')}
      options={STEP_3_INVEST}
      field="user_investing_tendency"
      isLast={!wantsMix}
      onAnswer={() =>
        wantsMix ? navigate('OnboardingRecommendationStep3SavingScreen') : showRecommendation()
      }
      testIDScreen="onboarding_recommendation_step_3_invest_screen"
    />
  );
};
