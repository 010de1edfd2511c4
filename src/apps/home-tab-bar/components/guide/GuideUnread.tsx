import { useTranslation } from '@/core/texts';
import { WUnread } from '@/libs/ui';
import { GuideStep } from './GuideStep';

/** In place of the choice while nobody knows whether there is an order already. */
export const GuideUnread = ({ title, onRetry }: { title: string; onRetry: () => void }) => {
  const { t } = useTranslation();
  return (
    <GuideStep title={title}>
      <WUnread
        what={t('portfolio.orders')}
        onRetry={onRetry}
        marginLeft={32}
        testIDScreen="home_guide_card"
      />
    </GuideStep>
  );
};
