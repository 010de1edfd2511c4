import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { FirstAmount } from '../../components/FirstAmount';

/** How much of a fund the customer buys first. */
export const OnboardingMFSuggestionScreen = () => {
  const { t } = useTranslation();
  const { id } = useRouteParams('OnboardingMFSuggestionScreen');
  return (
    <FirstAmount
      product="mf"
      title={t('onboarding_mf_suggestion.title')}
      otherLabel={t('onboarding_mf_suggestion.input_another_amount')}
      onPressOther={() => navigate('MFBuyInputScreen', { id })}
      onContinue={(amount) => navigate('MFBuyConfirmScreen', { id, amount })}
      testIDScreen="onboarding_mf_suggestion_screen"
    />
  );
};
