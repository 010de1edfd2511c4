import { ListChecksIcon } from 'phosphor-react-native/src/icons/ListChecks';
import { goBack, navigate } from '@/core/navigation';
import { saveSkipOnboarding } from '@/core/onboarding';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { CloseButton, NavigationBar, WStepPage } from '@/libs/ui';
import { ChoiceCard } from '../../components/ChoiceCard';
import { IconDisc } from '../../components/IconDisc';
import { RecommendationCard } from '../../components/RecommendationCard';

const ID = 'onboarding_experience_screen';

const skip = () => {
  goBack();
  void saveSkipOnboarding();
};

const SkipButton = () => <CloseButton onPress={skip} tapId="skip" testID={`${ID}.skip.touch_area`} />;

const useOpenProducts = () => {
  const logEvent = useLogEvent();
  return () => {
    logEvent('select_onboarding_method', { method: 'self_selected' });
    navigate('OnboardingSelectProductScreen');
  };
};

/** How the customer wants to find a first product. */
export const OnboardingExperienceScreen = () => {
  const { t } = useTranslation();
  const openProducts = useOpenProducts();
  return (
    <WStepPage
      bar={<NavigationBar left={null} right={<SkipButton />} testIDScreen={ID} />}
      title={t('onboarding_experience.title')}
    >
      <ChoiceCard
        picture={<IconDisc icon={ListChecksIcon} />}
        title={t('onboarding_experience.option_1_title')}
        description={t('onboarding_experience.option_1_description')}
        onPress={openProducts}
        testID={`${ID}.self_selected`}
      />
      <RecommendationCard testIDScreen={ID} />
    </WStepPage>
  );
};
