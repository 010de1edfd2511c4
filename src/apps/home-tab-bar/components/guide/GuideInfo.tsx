import { useTranslation } from '@/core/texts';
import { WButton } from '@/libs/ui';
import { GuideStep } from './GuideStep';

interface GuideInfoProps {
  checked?: boolean;
  title: string;
  description: string;
  /** Without it there is no button. */
  onPress?: () => void;
}

/** The step in which the customer chooses an insurance. */
export const GuideInfo = ({ checked, title, description, onPress }: GuideInfoProps) => {
  const { t } = useTranslation();
  return (
    <GuideStep
      isDone={checked}
      title={title}
      description={description}
      action={
        onPress ? (
          <WButton
            label={t('home_guide_card.choose')}
            onPress={onPress}
            testID="home_guide_card.choose.touch_area"
          />
        ) : null
      }
    />
  );
};
