import { useTranslation } from '@/core/texts';
import { WLink } from '@/libs/ui';
import { takeNextStep } from '../logic/firstRun';

/** Goes on without a friend's code. */
export const SkipLink = ({ testIDScreen }: { testIDScreen: string }) => {
  const { t } = useTranslation();
  return <WLink label={t('common.skip')} testID={`${testIDScreen}.skip.touch_area`} onPress={takeNextStep} />;
};
