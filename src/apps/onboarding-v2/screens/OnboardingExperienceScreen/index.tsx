import { ListChecksIcon } from 'phosphor-react-native/src/icons/ListChecks';
import { SparkleIcon } from 'phosphor-react-native/src/icons/Sparkle';
import { goBack, navigate } from '@/core/navigation';
import { saveSkipOnboarding } from '@/core/onboarding';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Center, CloseButton, NavigationBar, WStepPage } from '@/libs/ui';
import { ChoiceCard } from '../../components/ChoiceCard';
import type { ChoiceMethod } from '../../logic/useToOnboardingProduct';

const ID = 'onboarding_experience_screen';

const skip = () => {
  goBack();
  void saveSkipOnboarding();
};

const SkipButton = () => (
  <CloseButton onPress={skip} accessibilityLabel="skip" testID={`${ID}.skip.touch_area`} />
);

const Picture = ({ icon: Icon }: { icon: typeof SparkleIcon }) => (
  <Center width={48} height={48} borderRadius={24} backgroundColor={themeColors.primary10}>
    <Icon size={24} color={themeColors.primary100} />
  </Center>
);

/** How the customer wants to find a first product. */
export const OnboardingExperienceScreen = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();

  const open = (method: ChoiceMethod) => {
    logEvent('select_onboarding_method', { method });
    navigate(
      method === 'self_selected' ? 'OnboardingSelectProductScreen' : 'OnboardingRecommendationStep1Screen',
    );
  };

  return (
    <WStepPage
      bar={<NavigationBar left={null} right={<SkipButton />} testIDScreen={ID} />}
      title={t('onboarding_experience.title')}
    >
      <ChoiceCard
        picture={<Picture icon={ListChecksIcon} />}
        title={t('onboarding_experience.option_1_title')}
        description={t('onboarding_experience.option_1_description')}
        onPress={() => open('self_selected')}
        testID={`${ID}.self_selected`}
      />
      <ChoiceCard
        picture={<Picture icon={SparkleIcon} />}
        title={t('onboarding_experience.option_2_title')}
        description={t('onboarding_experience.option_2_description')}
        onPress={() => open('recommended')}
        testID={`${ID}.recommended`}
      />
    </WStepPage>
  );
};
