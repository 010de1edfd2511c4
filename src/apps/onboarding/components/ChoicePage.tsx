import { useTranslation } from '@/core/texts';
import { WStepPage, WSubmitButton, type WStepPageProps } from '@/libs/ui';

interface ChoicePageProps extends Omit<WStepPageProps, 'footer'> {
  hasChosen: boolean;
  onContinue: () => void;
  testIDScreen: string;
}

/** A step that goes on once something is chosen. */
export const ChoicePage = ({ hasChosen, onContinue, testIDScreen, ...page }: ChoicePageProps) => {
  const { t } = useTranslation();
  return (
    <WStepPage
      {...page}
      footer={
        <WSubmitButton
          label={t('common.continue')}
          accessibilityLabel="continue"
          disabled={!hasChosen}
          testIDScreen={testIDScreen}
          onPress={onContinue}
        />
      }
    />
  );
};
