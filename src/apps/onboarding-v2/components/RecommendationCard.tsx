import { SparkleIcon } from 'phosphor-react-native/src/icons/Sparkle';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { ChoiceCard } from './ChoiceCard';
import { IconDisc } from './IconDisc';

const useOpen = () => {
  const logEvent = useLogEvent();
  return () => {
    logEvent('select_onboarding_method', { method: 'recommended' });
    navigate('OnboardingRecommendationStep1Screen');
  };
};

/** Leads to the questions that find a product. */
export const RecommendationCard = ({ testIDScreen }: { testIDScreen: string }) => {
  const { t } = useTranslation();
  const open = useOpen();
  return (
    <ChoiceCard
      picture={<IconDisc icon={SparkleIcon} />}
      title={t('onboarding_experience.option_2_title')}
      description={t('onboarding_experience.option_2_description')}
      onPress={open}
      testID={`${testIDScreen}.recommended`}
    />
  );
};
